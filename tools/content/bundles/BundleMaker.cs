using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Protocol;

namespace Content;

/// <summary>
/// Packs a state of the content into one file, from which games and servers read it. What games fetch from there has a list, which they
/// compare with the one that they were built with.
/// </summary>
public static class BundleMaker
{
    private const int VersionDigits = 12;

    public static Job Job(ContentState state) => new(ContentPack.Folder, state.Bundles.Values.Concat(state.Rules.Values), output =>
    {
        using var packed = new MemoryStream();
        using (var pack = new ZipArchive(packed, ZipArchiveMode.Create, leaveOpen: true))
            Fill(pack, state);
        output.Write(ContentPack.FileName, packed.GetBuffer().AsSpan(0, (int)packed.Length));
    });

    private static void Fill(ZipArchive pack, ContentState state)
    {
        var list = new StringBuilder("ID@ElementName@FileName@Version@Extension@FileBytes@Hash\n");
        foreach (var (name, file) in state.Bundles)
        {
            var bytes = File.ReadAllBytes(file);
            var hash = Convert.ToHexString(SHA256.HashData(bytes));
            Add(ContentPack.Bundles + name + ContentPack.BundleEnding, bytes);
            list.Append($"-1@@{name}@{hash[..VersionDigits]}@{ContentPack.BundleEnding}@{bytes.Length}@{hash}\n");
        }

        Add(ContentPack.Bundles + ContentPack.BundleList, Encoding.UTF8.GetBytes(list.ToString()));
        foreach (var (name, file) in state.Rules)
            Add(name, File.ReadAllBytes(file));

        // Most are pictures, which don't get any smaller.
        void Add(string name, byte[] bytes)
        {
            using var place = pack.CreateEntry(name, CompressionLevel.NoCompression).Open();
            place.Write(bytes);
        }
    }
}
