namespace Engine;

public enum PictureMode
{
    Normal,
    FlipHorizontal,
    FlipVertical,
    FlipBoth,

    /// <summary>A hexagon: the upper left and the lower right corner are cut off, as for pieces of a thing.</summary>
    Fragment,
}
