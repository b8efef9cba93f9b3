namespace Engine;

/// <summary>Changes the finished picture of the camera on the same node; several work in the order in which they were enabled.</summary>
public abstract class ImageEffect : Component
{
    private Camera? _camera;

    /// <summary>Draws the source into the target, which is the window when null.</summary>
    public abstract void Apply(ICanvas canvas, Texture source, Texture? target);

    protected internal override void OnEnable()
    {
        _camera = Get<Camera>();
        _camera?.Effects.Add(this);
    }

    protected internal override void OnDisable()
    {
        _camera?.Effects.Remove(this);
        _camera = null;
    }
}
