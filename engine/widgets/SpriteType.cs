namespace Engine;

public enum SpriteType
{
    /// <summary>Stretched over the whole widget.</summary>
    Simple,

    /// <summary>Corners keep their size, edges and middle are stretched.</summary>
    Sliced,

    /// <summary>Repeated in its natural size.</summary>
    Tiled,

    /// <summary>As much of it as <see cref="Sprite.FillAmount"/> says.</summary>
    Filled,
}
