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
    public async void SetAsyncImage(string url, Picture image)
    {
        if (!localTexture.TryGetValue(url, out var texture))
        {
            if (await NManagerPlatform.LoadFile(url) is not { } file || (texture = Texture.Read(url, file)) == Texture.Missing)
                return;

            localTexture[url] = texture;
        }

        if (image.Alive())
            image.Texture = texture;
    }
}
