using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Content;

/// <summary>The files that installed games and servers can take over without a new program, and a number by which they tell whether they have the same.</summary>
public sealed class ContentState
{
    private const string Number = "Text/HotUpdateVersion";

    private readonly string _built;
    private readonly SortedDictionary<string, string> _bundles = new(StringComparer.Ordinal);
    private readonly SortedDictionary<string, string> _rules = new(StringComparer.Ordinal);

    /// <param name="content">Where people write.</param>
    /// <param name="built">Where the other jobs have put what they made.</param>
    public ContentState(string content, string built)
    {
        _built = built;
        Take(Path.Combine(content, "ui"), "", "*.ui");
        Take(content, "Lua", "*.lua");
        Take(built, "Lua", "*.bytes");
        Take(built, "Text", "*.bytes");
        Take(built, "UITexture", "*.png");
        Take(built, "Sprites", "*");
        foreach (var file in Directory.GetFiles(built, "*.json").Concat(Directory.GetFiles(Path.Combine(built, "notice"))))
            _rules.Add(Path.GetRelativePath(built, file).Replace('\\', '/'), file);
    }

    /// <summary>What games fetch: tables, texts, scripts, templates and pictures by their addresses.</summary>
    public IReadOnlyDictionary<string, string> Bundles => _bundles;

    /// <summary>What only the server reads.</summary>
    public IReadOnlyDictionary<string, string> Rules => _rules;

    /// <summary>Writes the number among the texts, where every request takes it from. Any other file makes it another one.</summary>
    public void WriteNumber()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var (name, file) in _bundles.Concat(_rules).Where(static file => file.Key != Number))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(name));
            hash.AppendData(SHA256.HashData(File.ReadAllBytes(file)));
        }

        int number = BinaryPrimitives.ReadInt32LittleEndian(hash.GetHashAndReset()) & int.MaxValue;
        string path = Path.Combine(_built, Number + ".bytes");
        string text = $"version:{number},0,0\n";
        if (!File.Exists(path) || File.ReadAllText(path) != text)
            File.WriteAllText(path, text);
        _bundles[Number] = path;
    }

    private void Take(string root, string below, string pattern)
    {
        var folder = Path.Combine(root, below);
        if (!Directory.Exists(folder))
            return;

        foreach (var file in Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories))
            _bundles.Add(Path.ChangeExtension(Path.GetRelativePath(root, file), null).Replace('\\', '/'), file);
    }
}
