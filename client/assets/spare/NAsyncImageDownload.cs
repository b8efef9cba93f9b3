namespace Client.Assets;

/// <summary>Shows pictures from the web, for scripts. Each is fetched once.</summary>
public sealed class NAsyncImageDownload
{
    private readonly Dictionary<string, Texture> localTexture = [];

    public static NAsyncImageDownload Instance { get; } = new();

    public static NAsyncImageDownload GetInstance() => Instance;

    /// <summary>Forgets the pictures, so that they are fetched again.</summary>
    public bool Init()
    {
        localTexture.Clear();
        return true;
    }

    /// <summary>What can't be had or is no picture leaves the widget as it is, and is asked for again next time.</summary>
    public void SetAsyncImage(string url, Picture image)
    {
        if (localTexture.ContainsKey(url))
            LoadLocalImage(url, image);
        else
            DownloadImage(url, image);
    }

    public async void DownloadImage(string url, Picture image)
    {
        if (await NManagerPlatform.LoadFile(url) is not { } file || Texture.Read(url, file) is var texture && texture == Texture.Missing)
            return;

        // Somebody else may have asked for the same meanwhile; the first that came is kept.
        localTexture.TryAdd(url, texture);
        if (image.Alive())
            image.Texture = texture;
    }

    public void LoadLocalImage(string url, Picture image)
    {
        if (image.Alive() && localTexture.TryGetValue(url, out var texture))
            image.Texture = texture;
    }
}
