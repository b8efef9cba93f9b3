namespace Engine;

/// <summary>The direction in which a layout places its children before it starts a new line.</summary>
public enum LayoutAxis
{
    Horizontal,
    Vertical,
}
