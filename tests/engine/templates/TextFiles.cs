/*
 * Serves texts from memory as UTF-8 streams. Creating one makes it the source of Files at once; an
 * address that wasn't written gives null.
 */
using System.Text;

namespace Engine.Tests;

/// <summary>Files that a test writes on the spot.</summary>
internal sealed class TextFiles : IFiles
{
    private readonly Dictionary<string, string> _texts = [];

    public TextFiles() => Files.Source = this;

    public string this[string address]
    {
        set => _texts[address] = value;
    }

    public Stream? Open(string address) =>
        _texts.TryGetValue(address, out var text) ? new MemoryStream(Encoding.UTF8.GetBytes(text)) : null;
}
