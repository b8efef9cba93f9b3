/*
 * Lays web pages over the game and saves screenshots, both by way of the platform. Page positions
 * are given for the standard screen size and scaled to real pixels here.
 */
namespace Client.Platform;

public sealed partial class NManagerPlatform
{
    private bool m_loadWebView;

    /// <summary>Shows a page over the game, one at a time.</summary>
    public void OpenWebView(string url, int x, int y, int width, int height)
    {
        NManagerAnalytics.Instance.EventAppsFlyer("eject_web_view", limit: true);
        if (m_loadWebView)
            return;

        var screen = Screen.Pixels;
        // The smaller ratio keeps the page's proportions and fits both directions. Fractions are
        // cut off: at a scale of 1.5, an x of 101 becomes 151.
        float scale = Math.Min(screen.Width / Screen.StandardWidth, screen.Height / Screen.StandardHeight);
        PlatformImpl.OpenWebView(url, (int)(x * scale), (int)(y * scale), (int)(width * scale), (int)(height * scale), screen.Width, screen.Height);
        m_loadWebView = true;
    }

    public void CloseWebView()
    {
        PlatformImpl.CloseWebView();
        m_loadWebView = false;
    }

    /// <summary>Puts a picture of the game among the player's own.</summary>
    public async Task RecordFrame()
    {
        if (Screenshot.Taker is not { } take)
            return;

        var now = DateTime.Now;
        // The unique name keeps two captures from sharing a temporary file.
        string file = Path.Combine(Path.GetTempPath(), $"screen-{Guid.NewGuid():N}.png");
        await take(file);
        if (!File.Exists(file))
            return;

        SaveToDCIM("MyScreenshots", $"Starvane{now.Day}{now.Hour}{now.Minute}{now.Second}.png", File.ReadAllBytes(file));
        File.Delete(file);
    }
}
