using System.Globalization;

namespace Client.Features;

/// <summary>The client's public address, which the servers want to see.</summary>
public sealed partial class NDataMPVEPackage
{
    private const float LongestWait = 3;

    /// <summary>Asks for it, and goes on whether there is an answer or not.</summary>
    public void GetMyIp(Callback callback) => Ask((failed, text) =>
    {
        if (!failed)
            Keep(IsAddress(text) ? text : "0.0.0.0");
        callback();
    });

    /// <summary>The same for somebody who wants to know whether it failed.</summary>
    public void GetMyIpEx(Callback<bool> callback) => Ask((failed, text) =>
    {
        if (!failed)
            Keep(text);
        callback(failed);
    });

    private static void Ask(Action<bool, string> answered) =>
        NManagerPlatform.Instance.LoadWWWByTime(NGameConfig.MyIpUrl, (failed, text) => answered(failed, text), LongestWait);

    private static void Keep(string address)
    {
        NGlobal.MGame.GamePackage.MyIp = address;
        NManagerNet.Instance.UpdateCommonData();
    }

    private static bool IsAddress(string text) =>
        text.Split('.') is { Length: 4 } numbers && Array.TrueForAll(numbers, n => byte.TryParse(n, NumberStyles.None, CultureInfo.InvariantCulture, out _));
}
