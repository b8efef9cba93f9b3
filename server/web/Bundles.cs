namespace Server;

/// <summary>Files that games fetch when theirs are other ones: a list, and what it names. The content's build packs them.</summary>
internal static class Bundles
{
    public const string Root = "/res";

    /// <summary>The list of a server that has nothing to offer.</summary>
    public const string None = "ID@ElementName@FileName@Version@Extension@FileBytes@Hash\n";

    /// <summary>Null for a page that is no bundle, and for one that isn't there.</summary>
    /// <param name="page">The root is followed by a channel and a system, which make no difference here.</param>
    public static string? PathOf(string folder, string page)
    {
        if (!page.StartsWith(Root + "/", StringComparison.Ordinal) || page.Split('/', 5) is not [_, _, _, _, var name])
            return null;

        string inside = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        string path = Path.GetFullPath(name, inside);
        return path.StartsWith(inside, StringComparison.Ordinal) && File.Exists(path) ? path : null;
    }
}
