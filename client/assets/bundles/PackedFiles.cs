namespace Client.Assets;

/// <summary>The files of the state of the content that the game was started with, whatever is built meanwhile, and behind them those that no state brings.</summary>
public sealed class PackedFiles(ContentPack content, IFiles others) : IFiles
{
    public Stream? Open(string address) =>
        (content.Read(address) ?? content.Read(ContentPack.Bundles + NManagerAssets.GetAddressKey(address) + ContentPack.BundleEnding)) is { } bytes
            ? new MemoryStream(bytes)
            : others.Open(address);

    public IEnumerable<string> List(string folder) => others.List(folder).Union(content.Names
        .Where(name => name.StartsWith($"{ContentPack.Bundles}{folder}/", StringComparison.Ordinal))
        .Select(static name => Path.ChangeExtension(name[ContentPack.Bundles.Length..], null)));
}
