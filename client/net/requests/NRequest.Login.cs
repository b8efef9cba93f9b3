namespace Client.Net;

public static partial class NRequest
{
    /// <summary>Signs in by a name, as developers do.</summary>
    public static void RequestUserLogin(string name, Callback callback) => AfterOwnAddress(() =>
        Send(Rpcs.Login, new()
        {
            NickName = name,
            ClientVersion = NGameConfig.Version,
            DeviceOSType = NManagerGame.DeviceType,
            ZorqId = NManagerPlatform.Instance.GetUUId(),
        }, reply =>
        {
            HandleLogin(reply);
            callback();
        }));

    /// <summary>Signs in with what the channel has answered. It calls back also when the server doesn't know the account yet.</summary>
    public static void RequestZorqLogin(string zorqId, string ext, Callback callback)
    {
        bool isGuest = NGlobal.GuestLogin;
        AfterOwnAddress(() =>
            Send(Rpcs.ZorqLogin, new()
            {
                ZorqId = zorqId,
                Ext = ext,
                IsGuest = isGuest,
                LoginItem = CreateLoginItem(),
                Language = (int)NGameConfig.Language,
            }, reply =>
            {
                if (reply.LoginResponse is { } login)
                    HandleLogin(login);
                callback();
            }));
    }

    public static void RequestGuestLogin(string uuid, Callback callback) => AfterOwnAddress(() =>
        Send(Rpcs.GuestLogin, new() { Uuid = uuid, LoginItem = CreateLoginItem() }, reply =>
        {
            NGlobal.MGame.GuestAccount = true;
            HandleLogin(reply);
            callback();
        }));

    /// <summary>Ties the guest's progress to the account that the channel has signed in.</summary>
    public static void RequestBindingAccount(Callback<bool> callback) =>
        Send(Rpcs.BindingAccount, new() { GuesterId = NManagerPlatform.Instance.GetUUId(), ZorqId = NManagerChannel.Instance.UserId }, reply =>
        {
            if (reply.Result)
                NGlobal.GuestLogin = false;
            else
                NFacebook.FBLogOut();
            callback(reply.Result);
        });

    public static void CheckBindingAccount(string zorqId, string ext, string guestId, Callback<bool, string> callback) =>
        Send(Rpcs.CheckBindingAccount, new() { ZorqId = zorqId, Ext = ext, GuestId = guestId }, reply => callback(reply.CanBind, reply.Name));

    public static void BindingFBAccount(string zorqId, string ext, string guestId, Callback<bool> callback) =>
        Send(Rpcs.BindingFBAccount, new() { ZorqId = zorqId, Ext = ext, GuestId = guestId }, reply => callback(reply.Result));

    /// <summary>Asks for a name. The callback learns whether the player has it now.</summary>
    public static void UpdateNickName(string nickName, Callback<bool> callback) =>
        Send(Rpcs.UpdateNickName, new() { NickName = nickName }, reply =>
        {
            bool accepted = reply.ErrorCode == UpdateNickNameErrorCode.UpdateNickName_NONE;
            if (!accepted)
            {
                string? text = reply.ErrorCode switch
                {
                    UpdateNickNameErrorCode.UpdateNickName_IS_REPEAT => "441",
                    UpdateNickNameErrorCode.UpdateNickName_IS_EMPTY => "440",
                    UpdateNickNameErrorCode.UpdateNickName_IS_LARGE => "442",
                    UpdateNickNameErrorCode.UpdateNickName_NOT_LAW => "unlawfulNickName",
                    _ => null,
                };
                // Other codes are told as they are: texts about something else have the same numbers.
                Views.Say(text is null ? reply.ErrorCode.ToString() : NManagerLanguage.TextByKeyAndValue(text));
            }
            else if (reply.PlayerINfo is { } player)
            {
                Take(player);
            }
            else
            {
                NGlobal.MGame.NickName = reply.NickName;
            }

            if (accepted)
                NManagerAnalytics.Instance.EventAppsFlyer("login_Create_Account", limit: true);
            callback(accepted);
            if (accepted)
                NGlobal.MBehavior.UpdateTeamNickName(1);
        });

    public static LoginItem CreateLoginItem() => new()
    {
        DeviceOSType = NManagerGame.DeviceType,
        Version = NPersistence.Version,
        Settting = NGlobal.MGame.AllSetValue(),
        Mac = NManagerPlatform.Instance.GetDeviceId(),
    };

    /// <summary>Takes over who the player is and where the other servers are. Nothing of the player before stays; only the chat may be where it was.</summary>
    public static void HandleLogin(LoginResponse response)
    {
        var game = NGlobal.MGame;
        // What follows looks at the player's level, which would be the last player's otherwise, and celebrate the change.
        Take(response.PlayerInfo ?? new());
        Take(hearts: response.SyncHeart ?? new(), skillPoints: response.SyncSkillPoint ?? new(), courage: response.SyncCouragePoint ?? new());
        game.UserToken = response.Token;
        game.Sign = response.Sign;
        game.OverNightTimestamp = response.OvernightSecs;
        game.CompetionPackage.CompletionTaskComplete = response.IsCompetitionChampion;
        NSyncTimer.ServerTimeZoneSeconds = response.ServerTimeZoneSeconds;

        var place = game.GamePackage;
        (place.GameAddress, place.GamePort) = (response.ZoneGameAddr, response.ZoneGamePort);
        place.RoleCreateTimstamp = response.RoleCreateTimestamp;
        var chat = game.ManagerChatPackage;
        if (response.HasZoneChatAddr)
            chat.ChatAddress = response.ZoneChatAddr;
        if (response.HasZoneChatPort)
            chat.ChatPort = response.ZoneChatPort;

        var net = NManagerNet.Instance;
        net.UpdateCommonData();
        net.InitNetChat(chat.ChatAddress, chat.ChatPort);
        net.InitNetGame(place.GameAddress, place.GamePort);
        NGlobal.MBehavior.Login();
        NGlobal.MIntro?.InitServerData(response.UserGuide);
    }

    /// <summary>The server wants to see the client's public address in the login's header.</summary>
    private static void AfterOwnAddress(Callback login)
    {
        StartWait();
        NGlobal.MGame.MPVEPackage.GetMyIp(login);
    }
}
