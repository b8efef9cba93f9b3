namespace Client.Assets;

/// <summary>An asset that is being loaded, or is there.</summary>
public sealed class AssetHandle
{
    private const string TemplateEnding = ".ui";

    private static readonly string[] TextFolders = ["Text/", "Lua/"];

    private Action<AssetHandle>? _completed;

    internal AssetHandle(string key) => Task = Load(key);

    /// <summary>Ends with the asset, or with nothing if there is none.</summary>
    public Task<object?> Task { get; }

    public object? Result { get; private set; }

    public float PercentComplete => Task.IsCompleted ? 1 : 0;

    /// <summary>Listeners are called once, in the order in which they were added.</summary>
    public event Action<AssetHandle> Completed
    {
        add
        {
            if (Task.IsCompleted)
                value(this);
            else
                _completed += value;
        }
        remove => _completed -= value;
    }

    /// <summary>Null for one that is missing or can't be read.</summary>
    internal static Texture? Picture(string key) => Texture.Load(key) is var picture && picture != Texture.Missing ? picture : null;

    /// <summary>Never ends within the call, so whoever asks has the handle before its listeners are called.</summary>
    private async Task<object?> Load(string key)
    {
        await Wait.Frame();
        try
        {
            Result = Find(key);
        }
        catch (Exception e)
        {
            // Whoever waits would wait for ever, and nobody could ask again.
            Log.Error($"{key}: {e}");
        }

        _completed?.Invoke(this);
        return Result;
    }

    /// <summary>
    /// A template is the address that instances are made from; pictures and sounds are themselves. A file is found under any
    /// ending, so its beginning tells what it is.
    /// </summary>
    private static object? Find(string key)
    {
        using var file = Files.Open(key + TemplateEnding) ?? Files.Open(key);
        if (file is null)
            return null;

        Span<byte> start = stackalloc byte[4];
        file.ReadAtLeast(start, start.Length, throwOnEndOfStream: false);
        if (start[0] == 0x89)
            return Picture(key);
        if (start.SequenceEqual("RIFF"u8))
            return AudioClip.Load(key);
        if (start.SequenceEqual("glTF"u8))
            return ModelAsset.Load(key);
        if (TextFolders.Any(folder => NManagerAssets.WithoutLanguage(key).StartsWith(folder, StringComparison.Ordinal)))
            return Files.Read(key);

        Templates.Prepare(key);
        return new NodeTemplate(key);
    }
}

/// <summary>What nodes are made from.</summary>
public sealed record NodeTemplate(string Address)
{
    /// <summary>A new instance at the top of the current scene.</summary>
    public Node? Create() => Templates.Create(Address);
}
