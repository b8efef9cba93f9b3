using System.Security.Cryptography;
using System.Text;

namespace Content;

/// <summary>
/// Packs what an installed game can take over without a new program: tables, texts, scripts, templates and pictures. Each
/// file is a bundle of its own, and a list names them all. Games compare it with the list that they were built with.
/// </summary>
public static class BundleMaker
{
    public const string Folder = "Bundles";

    private const string List = "NBundleInfos.bytes";
    private const string Ending = ".assetbundle";
    private const int VersionDigits = 12;

    /// <param name="content">Where people write.</param>
    /// <param name="built">Where the other jobs have put what they made.</param>
    public static Job Job(string content, string built)
    {
        var files = new SortedDictionary<string, string>(StringComparer.Ordinal);
        Take(Path.Combine(content, "ui"), "", "*.ui");
        Take(content, "Lua", "*.lua");
        Take(built, "Lua", "*.bytes");
        Take(built, "Text", "*.bytes");
        Take(built, "UITexture", "*.png");
        Take(built, "Sprites", "*");
        return new Job(Folder, files.Values, output => Pack(files, output));

        void Take(string root, string below, string pattern)
        {
            var folder = Path.Combine(root, below);
            if (!Directory.Exists(folder))
                return;

            foreach (var file in Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories))
                files.Add(Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/'), file);
        }
    }

    private static void Pack(IReadOnlyDictionary<string, string> files, Output output)
    {
        var list = new StringBuilder("ID@ElementName@FileName@Version@Extension@FileBytes@Hash\n");
        foreach (var (name, file) in files)
        {
            var bytes = File.ReadAllBytes(file);
            var hash = Convert.ToHexString(SHA256.HashData(bytes));
            output.Write(name + Ending, bytes);
            list.Append($"-1@@{name}@{hash[..VersionDigits]}@{Ending}@{bytes.Length}@{hash}\n");
        }

        output.Write(List, list.ToString());
    }
}
