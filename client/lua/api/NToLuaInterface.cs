namespace Client.Lua;

/// <summary>What the scripts may ask of the game. Each operation ends in the callback that it was given.</summary>
public static partial class NToLuaInterface
{
    private const float AccountSeconds = 6;

    /// <summary>The channel that wants to hear of newcomers before anything else.</summary>
    private const string CountingNewcomers = "000442";

    /// <summary>
    /// Signs in at the channel, then asks the publisher which of its accounts the player has.
    /// The callback learns whether the sign-in worked, and the publisher's answer.
    /// </summary>
    public static void ChannelLogin(Callback<bool, string> callback) => NManagerChannel.Instance.Login(success =>
    {
        string account = NGlobal.LoginUID = NManagerChannel.Instance.UserId;
        string digest = NManagerPlatform.Instance.MD5(account + NGameConfig.AccountSalt);
        NManagerPlatform.Instance.LoadWWWByTime(
            $"{NGameConfig.AccountServer}/globalservice/account/accountList?zorqId={Uri.EscapeDataString(account)}&md5Str={digest}",
            (_, accounts) => callback(success, accounts), AccountSeconds);
        if (NViewContainerBase.Instance is { } container && container.IsRunView("UILoginGame"))
        {
            container.ReplaceView("UILoginGame", NIntent.With(("refresh", true)));
        }
    });

    /// <summary>Lets a guest keep the progress under an account. The callback learns whether the server has bound it.</summary>
    public static void BindingAcount(Callback<bool> callback) => NManagerChannel.Instance.BindingAccount(Bind(callback));

    /// <summary>The same, and asks the player to allow what "permission" lists.</summary>
    public static void BindingAcount2(object? intent, Callback<bool> callback) =>
        NManagerChannel.Instance.BindingAccount2(intent as NIntent ?? new(), Bind(callback));

    public static void RequestZorqLogin(string zorqId, string ext, Callback callback) => NRequest.RequestZorqLogin(zorqId, ext, callback);

    /// <summary>Lets the player choose a team and go into battle with it.</summary>
    public static void RequestPlayerTeam(int playerteam, bool isRoomer) => NRequest.RequestPlayerTeam(playerteam, isRoomer);

    /// <summary>Whether a guest may take an account, and the name that it has.</summary>
    public static void RequestCheckBindingAccount(string zorqId, string ext, string guestId, Callback<bool, string> callback) =>
        NRequest.CheckBindingAccount(zorqId, ext, guestId, callback);

    public static void RequestBindingFBAccount(string zorqId, string ext, string guestId, Callback<bool> callback) =>
        NRequest.BindingFBAccount(zorqId, ext, guestId, callback);

    /// <summary>With the first name, the player is new to those who count players.</summary>
    public static void UpdateNickName(string name, Callback<bool> callback)
    {
        bool first = NGlobal.MGame.playerInfo.NickNameCount == 0;
        NRequest.UpdateNickName(name, success =>
        {
            if (first && NManagerChannel.ChannelId() == CountingNewcomers)
                NManagerChannel.Instance.SubmitLoginGameRole(NManagerChannel.IsNew);
            if (first)
                NManagerChannel.Instance.SubmitLoginGameRole(NManagerChannel.HasComeIn);
            callback(success);
        });
    }

    private static Callback<bool, string> Bind(Callback<bool> callback) => (success, _) =>
    {
        if (success)
            NRequest.RequestBindingAccount(callback);
        else
            callback(false);
    };
}
