using System.Text;

namespace Client.Platform;

/// <summary>A computer: what a phone would know is kept among the player's settings.</summary>
public sealed class NEditorPlatform : NPlatform
{
    public string Channel { get; set; } = "999999";

    public string ChannelId() => Channel;

    public string ChannelName() => Channel;

    public string GetUUId() => Identity("uuid");

    public void ClearUUId() => Preferences.Delete("uuid");

    public string GetDeviceId() => Identity("deviceId");

    public string GetLocalUserInfo() => Preferences.GetText("lastlogin");

    public void SetLocalUserInfo(string data) => Preferences.Set("lastlogin", data);

    public string MD5(byte[] inputBytes) => Convert.ToHexString(System.Security.Cryptography.MD5.HashData(inputBytes));

    public string MD5(string inputString) => MD5(Encoding.ASCII.GetBytes(inputString));

    /// <summary>Guests sign in by it, so nobody may be able to guess it.</summary>
    private static string Identity(string name)
    {
        if (!Preferences.Has(name))
        {
            Preferences.Set(name, Guid.NewGuid().ToString("N"));
            Preferences.Save();
        }

        return Preferences.GetText(name);
    }
}
