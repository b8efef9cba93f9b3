namespace Client.Platform;

/// <summary>The game's way to the publisher's account service.</summary>
public sealed class NManagerChannel
{
    private int m_lastPayTimestamp;

    public static NManagerChannel Instance { get; } = new();

    public static NChannel ChannelImpl { get; set; } = new NSoutheastSDKChannel();

    public string Ext => ChannelImpl.Ext;

    public string UserId => ChannelImpl.UserId;

    public string OrderId => ChannelImpl.OrderId;

    public static string ChannelId() => NManagerPlatform.Instance.ChannelId();

    public bool IsLogined() => ChannelImpl.IsLogined;

    /// <summary>Scripts may refuse a purchase, which then just doesn't happen, and learn when one is over.</summary>
    public void Pay(string productId, Callback<int> paid)
    {
        int now = NGlobal.MGame.ServerTime();
        var scripts = LuaScriptMgr.Instance;
        scripts?.CallLuaFunction("LoadClass", "Game.CSharp.NChannelBuy");
        if (scripts != null && !scripts.CallLuaFunction<bool>("ChannelBuyBefore", now, m_lastPayTimestamp, ChannelId()))
            return;

        ChannelImpl.Pay(productId, result =>
        {
            scripts?.CallLuaFunction("ChannelBuyAfter");
            paid(result);
        });
        m_lastPayTimestamp = now;
    }

    public void PayOver(int result) => ChannelImpl.PayOver(result);

    public void Login(Callback<bool>? callback) => ChannelImpl.Login(callback);

    public void Logout()
    {
        ChannelImpl.Logout();
        NGlobal.LoginUID = "";
    }

    public void BindingAccount(Callback<bool, string> callback) => ChannelImpl.BindingAccount(callback);

    public void UserExternalCall(string msg) => ChannelImpl.UserExternalCall(msg);
}
