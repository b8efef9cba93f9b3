namespace Engine;

/// <summary>All pictures of the interface by name, whatever page they lie on.</summary>
public static class Sprites
{
    /// <summary>Shows a box with the name where a sprite is missing; otherwise nothing shows.</summary>
    public static bool ShowMissing { get; set; }

    public static SpriteAtlas Atlas => Loop.Current.Part<SpriteAtlas>();

    /// <param name="felt">What it lies on; most sprites look the same everywhere.</param>
    public static SpriteArt? Find(string name, string felt = "") => Atlas.Find(name, felt);
}
