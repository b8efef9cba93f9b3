/*
 * Answers taps on the map's places and buttons. A tap replaces a view, calls the lobby's
 * container, runs a script function by its name or sends a request, and some taps are also
 * reported through Tell. Most handlers reach the container through Lobby, and without one that
 * step is skipped.
 */
namespace Client.Scene;

/// <summary>What the places and buttons of the map do. Behind most of them are scripts.</summary>
public sealed partial class UILobbyMap
{
    /// <summary>Asks for the packs because the player wants to see them, so their panel opens.</summary>
    private const int LookAtPacks = 3;

    /// <summary>
    /// Key of the text that Views.Tip shows.
    /// </summary>
    private const int NotYetThere = 98;

    /// <summary>
    /// Looked up at each use and not kept, so a callback that runs later gets the container of that
    /// moment, or null.
    /// </summary>
    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    public void OpenLevelMap()
    {
        Lobby?.OpenLevelMap(true);
        Tell("LevelMap");
    }

    /// <summary>
    /// Only sends the request and reports the tap; no view is opened from here.
    /// </summary>
    public void OpenUIMail()
    {
        NRequest.ShowMailReq();
        Tell("Mail");
    }

    public void OpenSignInPanel()
    {
        // The view is opened by the request's callback, so the awards are asked for first. The
        // report below doesn't wait for that.
        NRequest.RequestSyncRankingAwards((int)RankingType.SUM_REGISTER, () => Lobby?.ReplaceView("UISignIn"));
        Tell("Sign");
    }

    public void OpenFriends() => Views.Replace("UILuaFriendsPanel");

    public void OpenLottoGame()
    {
        // Has to be set before the view is replaced, or the lottery could open with the kind that
        // was chosen last.
        NGlobal.MGame.LottoPackage.LottoType = LottoType.LottoGold;
        Views.Replace("UILottoGame");
        Tell("Lotto");
    }

    public void OpenLobbyMainPVPPanel() => Views.Replace("UILuaLobbyMainPVPPanel");

    public void OpenOnLine() => NToLuaInterface.OpenOnLine(static () => { }, IsOpenBecome: false);

    public void OpenTrial()
    {
        Lobby?.OpenTrialMap();
        Tell("Trial");
    }

    public void OpenJunglingMap() => Lobby?.OpenJunglingMap();

    public void OpenGodRoad()
    {
        Lobby?.OpenGodRoad();
        Tell("GoldRoad");
    }

    public void OpenBecome()
    {
        Lobby?.OpenBecomeMap(nPDirect: false);
        Tell("Become");
    }

    public void OpenCloisterPanel() => Lobby?.OpenCloisterMap();

    public void OpenUIRankingList()
    {
        Lobby?.CallScript("OpenRankPanel", 1);
        Tell("Rank");
    }

    public void OpenUIShop()
    {
        Lobby?.CallScript("OpenShopPanel", (int)ShopPageType.COMMON_SHOP);
        Tell("Shop");
    }

    public void OpenUIVipShop()
    {
        // The common shop and this one share a script function; the argument alone picks the page.
        Lobby?.CallScript("OpenShopPanel", (int)ShopPageType.VIP_SHOP);
        Tell("Vip_shop");
    }

    public void OpenMainActivityPanel()
    {
        Lobby?.CallScript("OpenMainActivityPanel");
        Tell("MainActivity");
        // A second report, beside the one that Tell has made, for taps on this place only.
        NManagerAnalytics.Instance.EventAppsFlyer("Event_ClickTimes");
    }

    public void OpenAddUpPurchasesGetHeroPanel()
    {
        Lobby?.CallScript("OpenAddUpPurchasesGetHero");
        Tell("AddUpPurchases");
    }

    public void OpenPataPanel()
    {
        Lobby?.CallScript("OpenDemonTowerPanel");
        Tell("Pata");
    }

    public void OpenGuildPanel()
    {
        Lobby?.CallScript("OpenGuildPanel");
        Tell("Guild");
    }

    public void OpenFirstPurchasesPanel() => Lobby?.CallScript("OpenFirstPurchases");

    public void OpenTimerGetSupperHeroPanel() => Lobby?.CallScript("OpenTimerGetSupperHero");

    public void OpenTimerGetSupperHeroPanel2() => Lobby?.CallScript("OpenTimerGetSupperHero2");

    public void OpenUIGrowingFundsPanel() => Lobby?.CallScript("OpenUIGrowingFundsPanel");

    public void OpenAutoJungling() => Lobby?.CallScript("OpenTessopRemainsPanel");

    public void OpenLuaAncientPanel() => Lobby?.CallScript("OpenAncientPanel");

    public void OpenLuaAPvpPanel() => Lobby?.CallScript("OpenAPvpPanel");

    public void OpenWishingWellPanel() => Lobby?.CallScript("OpenWishingWellPanel");

    public void OpenCrossServerPVPPanel() => Lobby?.CallScript("OpenCrossServerPVPPanel");

    public void OpenWishingBoxPanel() => Lobby?.CallScript("OpenWishingBoxPanel");

    public void OpenRunePanel() => Lobby?.CallScript("OpenMainRunePanel");

    public void OpenRecharge() => Lobby?.CallScript("OpenVipPanel");

    public void OpenVipPrivileges() => Lobby?.CallScript("OpenVipPanelByLobby");

    /// <summary>
    /// The panel waits for the request's callback. Lobby is read inside it, so a container that has
    /// gone in the meantime is simply skipped.
    /// </summary>
    public void OpenVipWelfarePanel() => NRequest.RequestVipPanel(static () => Lobby?.CallScript("OpenVipWelfarePanel", false));

    public void OpenHeroRibbonPanel() => Lobby?.CallScript("OpenHeroRibbon");

    public void OpenLimitRibbonPackagePanel() => Lobby?.CallScript("OpenLimitRibbonPackagePanel");

    public void OnClickOpenRibbonPanel()
    {
        // While this setting is on, the tap has no effect.
        if (!NGlobal.MGame.ClientConfigState((int)ClientConfigType.APP_REVIEW))
            Lobby?.CallScript("RequestRibbonPackage", LookAtPacks);
    }

    public void OpenTreasure() => Lobby?.CallScript("OpenTreasure");

    /// <summary>From here on for features that this build doesn't have; its scripts say so.</summary>
    public void OpenHeroFinderPanel() => Lobby?.CallScript("OpenHeroFinderPanel");

    public void OpenCodeplexPanel() => Lobby?.CallScript("OpenCodeplexPanel");

    public void OpenStormLandPanel() => Lobby?.CallScript("OpenStormLandPanel");

    public void OpenIntegralActivityPanel() => Lobby?.CallScript("OpenIntegralActivityPanel");

    public void OpenReservePanel() => Lobby?.CallScript("OpenReservePanel");

    public void OpenReserve2Panel() => Lobby?.CallScript("OpenReserve2Panel");

    public void OpenReserve3Panel() => Lobby?.CallScript("OpenReserve3Panel");

    /// <summary>Features that share a place on the map.</summary>
    public void OpenMergePanel() => Lobby?.ReplaceView("UILobbyMergePanel");

    public void OpenHelpAndSupport() => NGlobal.ShowFAQs();

    /// <summary>
    /// Sends the bare key. OpenPanel uses it as well, so the tree is brought up to date at each
    /// opening of the map.
    /// </summary>
    public void RefreshTree() => Push("_ChristmasTree");

    /// <summary>For a place with nothing behind it yet.</summary>
    public void TempEvent() => Views.Tip(NotYetThere);

    public void OpenAdvertisingVideo() => NShowRewardedVideo.Instance.Show();

    /// <summary>Invites the player again, who may have put the masters' ladder off.</summary>
    public void OpenMasterPvpInvitationStatusPanelByLobby()
    {
        // Checked again at the tap, because the button's visibility was pushed when the map opened
        // and the state may have moved on since.
        if (!IsLobbyInvitationStatusBtnShow())
            return;

        Lobby?.CallScript("OpenMasterPvpInvitationStatus", 2);
        // ToldOfMasters is one of the two states that show the button, so the player can tap it
        // again later. The push after it makes the event points look at the new state.
        NGlobal.MGame.CanMasterPvpInvitationStatus = NContainerLobby.ToldOfMasters;
        Push("_eventPoint");
    }

    /// <summary>
    /// Callers run this whether or not a container was there to open anything, so it counts taps
    /// and not opened panels.
    /// </summary>
    private static void Tell(string opened) => NManagerAnalytics.Instance.OpenEvent(opened);

    /// <summary>
    /// Both the button's visibility in OpenPanel and the answer to its tap rest on this test, which
    /// keeps the two in agreement. A new state that should show the button has to be added here.
    /// </summary>
    private static bool IsLobbyInvitationStatusBtnShow() =>
        NGlobal.MGame.CanMasterPvpInvitationStatus is NContainerLobby.InvitedToMasters or NContainerLobby.ToldOfMasters;
}
