namespace Engine;

/// <summary>The fonts by the names that texts use.</summary>
public static class Fonts
{
    private static readonly Dictionary<string, Typeface?> Faces = [];

    /// <summary>Addresses of the files that help out where a font lacks a character, in this order.</summary>
    public static IReadOnlyList<string> Fallbacks { get; } = ["Font/other", "Font/chinese"];

    private static FontBook Book => Loop.Current.Part<FontBook>();

    public static Font Text => Find("text");

    /// <summary>The font of this name; a new one takes the file of the same name.</summary>
    public static Font Find(string name)
    {
        if (!Book.ByName.TryGetValue(name, out var font))
            Book.ByName[name] = font = new(name, $"Font/{name}");
        return font;
    }

    internal static Typeface? Face(string address)
    {
        if (!Faces.TryGetValue(address, out var face))
        {
            face = Typeface.Load(address);
            if (face is null)
                Log.Error($"There is no font '{address}'.");
            else
                Faces[address] = face;
        }

        return face;
    }

    private sealed class FontBook
    {
        /// <summary>Numbers look best in the letters of titles.</summary>
        public Dictionary<string, Font> ByName { get; } = new() { ["digits"] = new("digits", "Font/title") };
    }
}
