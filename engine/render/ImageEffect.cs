namespace Engine;

/// <summary>Changes the finished picture of a camera.</summary>
public abstract class ImageEffect
{
    public bool Enabled { get; set; } = true;

    /// <summary>Draws the source into the target, which is the window when null.</summary>
    public abstract void Apply(ICanvas canvas, Texture source, Texture? target);
}
