/*
 * Chooses the reaction to a refused request's code. To checks the cases that depend on the current
 * scene first, then the table, then a range of codes that share a key pattern, and at last looks
 * for a text named after the code. The small methods below are follow-ups that the reactions
 * carry; they run only when NNetErrorImpl invokes them or the player presses the button.
 */
using static Client.Net.Notice;
using static Protocol.ErrorCode;

namespace Client.Net;

/// <summary>The reactions to those reply codes that need more than their own text.</summary>
internal static class Reactions
{
    private const int UnreadableRecord = 9004;
    private const int FirstStormLand = 170001;
    private const int LastStormLand = 170011;

    /// <summary>
    /// An entry here wins over the code's own text. With Info or Error the follow-up waits for the
    /// button, with Tip or None it runs at once: VIP_SHOP_OVER_TIME closes the shop while its tip
    /// is shown, and NOT_HAVE_LAST_RESPONSE opens the login without a word.
    /// </summary>
    private static readonly Dictionary<ErrorCode, Reaction> Special = new()
    {
        [ITEM_NOT_ENOUGH] = new(Info, "TreasurePartsUpgrade__NoMoreItem"),
        [GAME_LEVEL_OVER_LIMIT_NUM] = new(Info, "2132", ReviewText: "82132"),
        [LEVEL_RANK_LIMITED] = new(Tip, "474"),
        [LEVEL_FIGHT_NUM_LIMITED] = new(Info, "ErrorCode_29", GoHome),
        [HACKER_ERROR] = new(Tip, "2144"),
        [NOT_GET_LOCK] = new(None),
        [ACTIVATION_CODE_ERROR] = new(Tip, "762"),
        [ACTIVATION_HAVE_ACHIEVED] = new(Tip, "763"),
        [ACTIVATION_OVER_TIME] = new(Tip, "764"),
        [GUILD_NOT_EXIST] = new(Info, "2170", () => NGlobal.MGame.ClearGuildId()),
        [COMPETITION_OVER_FREE_TIME] = new(Tip, "2047"),
        [COMPETITION_NOT_COOL_DOWN] = new(Tip, "2046"),
        [COMPETITION_IN_FREE_TIME] = new(Tip, "2045"),
        [COMPETITION_HAVE_BEEN_NUMONE] = new(Tip, "2044"),
        [COMPETITION_USER_BE_LOCK] = new(Tip, "2043"),
        [COMPETITION_COMPETITOR_BE_LOCK] = new(Tip, "2042"),
        [COMPETITION_COMPETITOR_BE_PROTECTED] = new(Tip, "2052"),
        [COMPETITION_START_RANK_CHANGE] = new(Info, "error_ranking_is_change", RenewArena),
        [SHOP_FRESH_NUM_OVER] = new(Info, "2128"),
        [VIP_SHOP_NOT_OPEN] = new(Tip, "806"),
        [VIP_SHOP_OVER_TIME] = new(Tip, "807", CloseVipShop),
        [DEMON_TOWER_NOT_RIGHT] = new(Info, "2146", GoHome),
        [DEMON_TOWER_LEVEL_NOT_OVER] = new(Info, "2146", GoHome),
        [NOT_ENOUGH_ACTOR] = new(Tip, "369"),
        [GOD_GOLD_NOT_ENOUGH] = new(Tip, "2062"),
        [VIP_LESS] = new(Tip, "527", ReviewText: "80527"),
        [LIMIT_TIME_ACTIVITY_NOT_EXIST] = new(Tip, "supper_error_null_id"),
        [LIMIT_TIME_ACTIVITY_CAN_NOT_FREE] = new(Tip, "supper_error_free"),
        [LIMIT_TIME_ACTIVITY_CAN_NOT_GET_STEP_REWARD] = new(Tip, "supper_error_step_rewaard"),
        [LIMIT_TIME_ACTIVITY_STEP_REWARD_HAS_GAIN] = new(Tip, "supper_error_has_gain"),
        [EVENT_NOT_UP_TO_THE_STANDARD] = new(Tip, "StormLand_ErrorCode_753"),
        [EVENT_HAVE_GET_REWARD] = new(Tip, "activity_HaveGotRewards"),
        [ROOM_NOT_EXIST] = new(Tip, "ErrorCode_800", LeaveTeam),
        [GAME_NOT_START] = new(Tip, "767"),
        [VERSION_ERROR] = new(Info, "version_update", UpdateScene),
        [DEVICE_TOKEN_NOT_CORRECT] = new(Info, "451", LoginScene),
        [USER_FORBIDDEN] = new(Info, "450", LoginScene),
        [BUY_HEART_NOT_BUY_MORE] = new(Tip, "526"),
        [BUY_COURAGE_POINT_NOT_BUY_MORE] = new(Tip, "526"),
        [UPDATE_HOT_UPDATE_RESOURCE] = new(Error, "resource_need_update", UpdateScene),
        [MAINTENACE_COMPELETED] = new(Error, "maintenace_finish", UpdateScene),
        [DATECHANGE] = new(Info, "473", UpdateScene),
        [NOT_HAVE_LAST_RESPONSE] = new(None, Then: LoginScene),
        [(ErrorCode)UnreadableRecord] = new(Error, "ErrorCode_9004", LoginScene),
        [SERVER_MAINTENACE] = new(Error, "maintenace_ing", LoginScene),
    };

    private static bool InBattle => NGlobal.MScene.TopSceneName() == "Level";

    public static Reaction To(int code)
    {
        // This code has no table entry, since its text and follow-up depend on the scene on top.
        if (code == (int)GUILD_MEMBER_NOT_EXIST)
            return ToLostGuild();
        // A battle hears of its end by itself. What it has told meanwhile came too late, and that is no news.
        if (code == (int)ROOM_NOT_EXIST && InBattle)
            return new(None);
        // The entry for ROOM_NOT_EXIST is reached only outside a battle, because the check above
        // has already answered inside one.
        if (Special.TryGetValue((ErrorCode)code, out var reaction))
            return reaction;
        // Both ends belong to the range: 170001 and 170011 give StormLand_ErrorCode_170001 and
        // StormLand_ErrorCode_170011, while 170012 goes on to the lookup below.
        if (code is >= FirstStormLand and <= LastStormLand)
            return new(Tip, $"StormLand_ErrorCode_{code}");

        string own = $"ErrorCode_{code}";
        string text = NManagerLanguage.TextByKeyAndValue(own);
        // An empty text, or the key itself coming back, counts as no text, and the general error
        // box is used. Otherwise the key is passed on, not the text found here, because Show looks
        // it up again to put the code in.
        return text.Length > 0 && text != own ? new(Tip, own) : new(Error, "error_code_unkown");
    }

    /// <summary>
    /// In the lobby or login scene the guild data is cleared after the button; in a battle the
    /// lobby is opened as well. Under any other scene nothing is shown and nothing is cleared.
    /// </summary>
    private static Reaction ToLostGuild() => NGlobal.MScene.TopSceneName() switch
    {
        "SLobby" or "SLogin" => new(Info, "guild_member_not_exist", LeaveGuild),
        "Level" => new(Info, "guild_member_not_exist_game", () =>
        {
            // The guild data is cleared before the lobby is opened, so that the lobby doesn't
            // start with the lost guild.
            LeaveGuild();
            NGlobal.MScene.OpenLobbyScene();
        }),
        _ => new(None),
    };

    /// <summary>
    /// An existing lobby goes back to its home page; without one, the lobby is opened only from a
    /// battle. From any other scene this does nothing.
    /// </summary>
    private static void GoHome()
    {
        if (NContainerLobby.Instance is { } lobby)
            lobby.ReturnHomePage();
        else if (InBattle)
            NGlobal.MScene.OpenLobbyScene();
    }

    /// <summary>There is no room any more for which a team could be chosen.</summary>
    private static void LeaveTeam()
    {
        // Goes back only while the team choice is the top view, so another view that the player
        // has opened meanwhile stays.
        if (NContainerLobby.Instance is { } lobby && lobby.TopViewName() == nameof(UISelectActor))
            lobby.ViewByNameSyn(nameof(UISelectActor))?.KeyBack();
    }

    /// <summary>Each arena has a ranking of its own, and they all refuse alike.</summary>
    private static void RenewArena()
    {
        // Without a lobby the name is null, which also falls to the default and asks for the
        // ordinary arena again.
        switch (NContainerLobby.Instance?.TopViewName())
        {
            case nameof(UILuaAPVPPanel):
                NRequest.RefreshAPvpRequest();
                break;
            case nameof(UILuaCrossServerPVPPanel):
                NRequest.RequestMasterGame(refresh: false);
                break;
            default:
                NRequest.RefrashCompetitionRequest();
                break;
        }
    }

    private static void CloseVipShop() => NGlobal.MGame.VipShopPackage.Close();

    /// <summary>
    /// Besides the guild id, both packages have to drop their guild boss permissions, which would
    /// otherwise outlive the membership.
    /// </summary>
    private static void LeaveGuild()
    {
        NGlobal.MGame.CardInfoPackage.AllCanNotJoinGuildBoss();
        NGlobal.MGame.ShenShouPackage.AllCanNotJoinGuildBoss();
        NGlobal.MGame.ClearGuildId();
    }

    private static void UpdateScene() => NGlobal.MScene.OpenUpdateScene();

    private static void LoginScene() => NGlobal.MScene.OpenLoginScene();
}
