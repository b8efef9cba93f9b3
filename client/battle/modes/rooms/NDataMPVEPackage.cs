using System.Globalization;

namespace Client.Battle;

/// <summary>The room in which players meet before they fight together.</summary>
public sealed class NDataMPVEPackage : NDataPackage
{
    private const float LongestWait = 3;

    /// <summary>Asks for the client's public address, and goes on whether there is an answer or not.</summary>
    public void GetMyIp(Callback callback) => NManagerPlatform.Instance.LoadWWWByTime(NGameConfig.MyIpUrl, (failed, text) =>
    {
        if (!failed)
        {
            NGlobal.MGame.GamePackage.MyIp = IsAddress(text) ? text : "0.0.0.0";
            NManagerNet.Instance.UpdateCommonData();
        }

        callback();
    }, LongestWait);

    private static bool IsAddress(string text) =>
        text.Split('.') is { Length: 4 } numbers && Array.TrueForAll(numbers, n => byte.TryParse(n, NumberStyles.None, CultureInfo.InvariantCulture, out _));
}
