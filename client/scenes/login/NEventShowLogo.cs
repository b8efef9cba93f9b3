namespace Client.Scene;

/// <summary>Shows the picture of the player's host, once there is one among the downloads.</summary>
public sealed class NEventShowLogo : Component
{
    private const int Tries = 4;
    private const float Pause = 0.5f;

    private string filmname = "";
    private bool isFirst;
    private int tryCount;

    [Authored] public Picture Logo { get; set; } = null!;

    protected override void Awake()
    {
        Logo.Node.SetActive(false);
        filmname = Path.Combine(NManagerPlatform.DataFolder, "Video", "NR0.png");
    }

    protected override void Update()
    {
        if (isFirst || NManagerPlatform.Instance.GetInfluencer().Length == 0 || !NGlobal.SysConfig.GetBoolValue("isPlayHostVideo") || !File.Exists(filmname))
            return;

        isFirst = true;
        LoadImage(filmname);
    }

    /// <summary>Tries again for a while if the picture can't be read, as it may still be on its way.</summary>
    private async void LoadImage(string path)
    {
        while (tryCount++ < Tries && this.Alive())
        {
            if (await Read(path) is { } texture)
            {
                if (Logo.Alive())
                {
                    Logo.Texture = texture;
                    Logo.Node.SetActive(true);
                }

                return;
            }

            await Wait.Real(Pause, Node);
        }
    }

    private static async Task<Texture?> Read(string path)
    {
        try
        {
            var texture = Texture.Read(path, await File.ReadAllBytesAsync(path));
            return texture == Texture.Missing ? null : texture;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error.Message);
            return null;
        }
    }
}
