namespace Engine;

/// <summary>The fonts by the names that texts use.</summary>
public static class Fonts
{
    /// <summary>Addresses of the files that help out where a font lacks a character, in this order.</summary>
    public static IReadOnlyList<string> Fallbacks { get; } = ["Font/other", "Font/arabic", "Font/hebrew", "Font/thai", "Font/chinese", "Font/smileys"];

    private static FontBook Book => Loop.Current.Part<FontBook>();

    public static Font Text => Find("text");

    /// <summary>The font of this name; a new one takes the file of the same name.</summary>
    public static Font Find(string name)
    {
        if (!Book.ByName.TryGetValue(name, out var font))
            Book.ByName[name] = font = new($"Font/{name}");
        return font;
    }

    internal static Typeface? Face(string address)
    {
        if (!Book.Faces.TryGetValue(address, out var face))
            Book.Faces[address] = face = Typeface.Load(address);
        return face;
    }

    private sealed class FontBook
    {
        /// <summary>Numbers look best in the letters of titles.</summary>
        public Dictionary<string, Font> ByName { get; } = new() { ["digits"] = new("Font/title") };

        /// <summary>By address; null for files that aren't there or can't be read.</summary>
        public Dictionary<string, Typeface?> Faces { get; } = [];
    }
}
