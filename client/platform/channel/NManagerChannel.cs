namespace Client.Platform;

/// <summary>The game's way to the publisher's account service.</summary>
public sealed class NManagerChannel
{
    public static NManagerChannel Instance { get; } = new();

    public static NChannel ChannelImpl { get; set; } = new NSoutheastSDKChannel();

    public string Ext => ChannelImpl.Ext;

    public string UserId => ChannelImpl.UserId;

    public static string ChannelId() => NManagerPlatform.Instance.ChannelId();

    public bool IsLogined() => ChannelImpl.IsLogined;

    public void Login(Callback<bool>? callback) => ChannelImpl.Login(callback);

    public void UserExternalCall(string msg) => ChannelImpl.UserExternalCall(msg);
}
