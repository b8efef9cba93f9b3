namespace Client.Platform;

/// <summary>The game's way to the publisher's account service.</summary>
public sealed partial class NManagerChannel
{
    /// <summary>What there is to tell of a player.</summary>
    public const int HasComeIn = 1, IsNew = 2, HasNewLevel = 3;

    private int m_lastPayTimestamp;

    public static NManagerChannel Instance { get; } = new();

    public static NChannel ChannelImpl { get; set; } = new NSoutheastSDKChannel();

    public string Ext => ChannelImpl.Ext;

    public string UserId => ChannelImpl.UserId;

    public bool IsGuest => NGlobal.GuestLogin;

    /// <summary>For scripts that begin with it; it is there from the start.</summary>
    public static void Initialize() { }

    public static string ChannelId()
    {
        string id = NManagerPlatform.Instance.ChannelId();
        if (id.Length == 0)
            Log.Error("channelId == empty!!!");
        return id;
    }

    public static string ChannelName() => NManagerPlatform.Instance.ChannelName();

    public string OrderId() => ChannelImpl.OrderId;

    public bool IsLogined() => ChannelImpl.IsLogined;

    /// <summary>Scripts may refuse a purchase, which then just doesn't happen, and learn when one is over.</summary>
    public void Pay(string productId, Callback<int> paid) => Pay(end => ChannelImpl.Pay(productId, end), paid);

    /// <summary>The same at an outside account service, where the player chooses.</summary>
    public void Pay(Callback<int> paid) => Pay(ChannelImpl.Pay, paid);

    public void IAPExternalCall(string msg) => ChannelImpl.IAPExternalCall(msg);

    public void PayOver(int result) => ChannelImpl.HandlePay(result);

    public void Login(Callback<bool>? callback) => ChannelImpl.Login(callback);

    public void Logout()
    {
        ChannelImpl.Logout();
        NGlobal.LoginUID = "";
    }

    public void AccountSwitch() => ChannelImpl.AccountSwitch();

    /// <summary>The player wants back from where there is nothing to go back to.</summary>
    public void Exit() => NManagerPlatform.Instance.KeyBack();

    public void SubmitLoginGameRole(int dataType) => ChannelImpl.SubmitLoginGameRole(dataType);

    /// <summary>A name for a purchase that no other has.</summary>
    public string CreateOrderId() => $"{ChannelId()}-{NGlobal.MGame.ZoneID}-{NGlobal.MGame.playerInfo.UserId}-{Guid.NewGuid()}";

    public void BindingAccount(Callback<bool, string> callback) => ChannelImpl.BindingAccount(callback);

    /// <param name="data">Holds what the player is asked to allow.</param>
    public void BindingAccount2(NIntent data, Callback<bool, string> callback)
    {
        if (NFacebook.Permissions(data) is { Length: > 0 } permissions)
            ChannelImpl.BindingAccount(callback, permissions);
        else
            callback(false, "");
    }

    public void UserExternalCall(string msg) => ChannelImpl.UserExternalCall(msg);

    public void UserExternalCallInGame(string msg) => ChannelImpl.UserExternalCallInGame(msg);

    private void Pay(Action<Callback<int>> pay, Callback<int> paid)
    {
        int now = NGlobal.MGame.ServerTime();
        var scripts = LuaScriptMgr.Instance;
        scripts?.CallLuaFunction("LoadClass", "Game.CSharp.NChannelBuy");
        if (scripts != null && !scripts.CallLuaFunction<bool>("ChannelBuyBefore", now, m_lastPayTimestamp, ChannelId()))
            return;

        pay(result =>
        {
            scripts?.CallLuaFunction("ChannelBuyAfter");
            paid(result);
        });
        m_lastPayTimestamp = now;
    }
}
