using System.Text;

namespace Server;

/// <summary>Files that games fetch when theirs are other ones: a list, and what it names. The content's build packs them.</summary>
/// <param name="folder">Takes the place of what is packed; null for none.</param>
internal sealed class Bundles(ContentPack content, string? folder)
{
    public const string Root = "/res";

    /// <summary>The list of a folder that has nothing to offer.</summary>
    private const string None = "ID@ElementName@FileName@Version@Extension@FileBytes@Hash\n";

    /// <summary>Null for a page that is no bundle, and for one that isn't there.</summary>
    /// <param name="page">The root is followed by a channel and a system, which make no difference here.</param>
    public byte[]? Read(string page)
    {
        if (!page.StartsWith(Root + "/", StringComparison.Ordinal) || page.Split('/', 5) is not [_, _, _, _, var name])
            return null;
        if (folder is null)
            return content.Read(ContentPack.Bundles + name);

        string inside = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        string path = Path.GetFullPath(name, inside);
        if (path.StartsWith(inside, StringComparison.Ordinal) && File.Exists(path))
            return File.ReadAllBytes(path);
        return name == ContentPack.BundleList ? Encoding.UTF8.GetBytes(None) : null;
    }
}
