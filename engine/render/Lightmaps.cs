namespace Engine;

/// <summary>The scene's baked light; renderers choose a picture by its index.</summary>
public sealed class Lightmaps
{
    private Texture[]? _set;

    /// <summary>Null for a scene without baked light.</summary>
    public static Texture[]? Set
    {
        get => Loop.Current.Part<Lightmaps>()._set;
        set => Loop.Current.Part<Lightmaps>()._set = value;
    }
}
