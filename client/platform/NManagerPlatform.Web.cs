using System.Globalization;

namespace Client.Platform;

public sealed partial class NManagerPlatform
{
    private const float UsualTime = 3;

    private static readonly HttpClient Web = new() { Timeout = TimeSpan.FromMinutes(1), MaxResponseContentBufferSize = 16 * 1024 * 1024 };

    private string _ext = "";

    /// <summary>Loads a text from the web. The callback gets true and why, if it failed, or false and the text.</summary>
    public void LoadWWW(string url, Callback<bool, string> callback) => LoadWWWByTime(url, callback, UsualTime);

    /// <summary>The name that scripts use.</summary>
    public void WWWLoad(string url, Callback<bool, string> callback) => LoadWWW(url, callback);

    /// <summary>After some seconds of the game's own time without an answer the callback gets true and no text.</summary>
    public async void LoadWWWByTime(string url, Callback<bool, string> callback, float outtime)
    {
        var (failed, text) = await LoadText(url, outtime);
        callback(failed, text);
    }

    /// <summary>A text from the web; if it failed, also for want of time, that and why.</summary>
    internal static async Task<(bool Failed, string Text)> LoadText(string url, float seconds)
    {
        var answer = Ask(url);
        for (double end = Time.Now + seconds; !answer.IsCompleted && Time.Now < end;)
            await Wait.Frame();
        return answer.IsCompleted ? await answer : (true, "");
    }

    /// <summary>Null if it can't be had.</summary>
    internal static async Task<byte[]?> LoadFile(string url)
    {
        try
        {
            return await Web.GetByteArrayAsync(url);
        }
        catch (Exception error) when (IsFailure(error))
        {
            Log.Error($"{url}: {error.Message}");
            return null;
        }
    }

    /// <summary>Goes into the header of every request once the signed-in account's has come.</summary>
    public string GetExt()
    {
        if (_ext.Length == 0 && NManagerChannel.Instance.IsLogined())
            _ext = PlatformImpl.GetExt(string.Format(CultureInfo.InvariantCulture, NGameConfig.CheckExtUrl, Uri.EscapeDataString(NManagerChannel.Instance.UserId), ChannelId()));
        return _ext;
    }

    /// <summary>Lets it be asked for again, for another account.</summary>
    public void ClearExt() => _ext = "";

    private static async Task<(bool Failed, string Text)> Ask(string url)
    {
        try
        {
            return (false, await Web.GetStringAsync(url));
        }
        catch (Exception error) when (IsFailure(error))
        {
            return (true, error.Message);
        }
    }

    private static bool IsFailure(Exception error) =>
        error is HttpRequestException or TaskCanceledException or InvalidOperationException or UriFormatException or NotSupportedException;
}
