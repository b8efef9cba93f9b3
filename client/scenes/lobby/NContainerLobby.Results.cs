using System.Collections;

namespace Client.Scene;

/// <summary>What follows a battle.</summary>
public partial class NContainerLobby
{
    /// <summary>The masters have invited the player, who hasn't heard of it yet, or has.</summary>
    public const int InvitedToMasters = 2, ToldOfMasters = 3;

    private const int VipShopOpens = 808;

    /// <summary>Kinds of packs that the scripts ask for.</summary>
    private const int Offered = 1, AfterBattle = 2;

    private const float CardTime = 2;
    private const float Settling = 1;

    /// <summary>The player is being shown something won or got.</summary>
    public bool TellsResult => AnyRunView(static view => LobbyPanels.Of(view) is { IsResult: true });

    /// <summary>Another panel is on its way, or an answer of the server that may open one.</summary>
    public bool AwaitsPanel => IsOpening || IsWaitting();

    /// <summary>The loading screen is full: shows what the battle before has brought, and lets the player in.</summary>
    public async Task EventLoadingFinish()
    {
        await Wait.Until(() => m_startFinish, Node);
        try
        {
            ShowWhatIsNew();
            // The player comes back to the page of what he has played, not to the island behind it.
            await Wait.Until(() => !IsOpening, Node);
        }
        finally
        {
            // An offer that fails mustn't keep the player out.
            LetIn();
        }
    }

    private void ShowWhatIsNew()
    {
        var game = NGlobal.MGame;
        if (!game.IsResetSenvenStar)
            RequestShowSenvenStar();
        else if (game.SelectLevelType is not (LevelType.ELTypePVP or LevelType.ELTypeOrdinary or LevelType.ELTypeGodRoad or LevelType.ELTYPE_DEMON))
            RequestShowPackagePush();
        LevelKinds.Chosen.Arrive(NGlobal.MScene.CurrentSceneData<LevelEndData>(NManagerScene.SceneData));
        NEventLevelUp.TriggerLevelUp();
        Forget(TakeLatePurchases());
        Forget(TellOfVipShop());
        Forget(ForgetWay());
    }

    /// <summary>The way back is for the page that the battle leads to. After one that was given up there may be none, and the player begins at home again.</summary>
    private async Task ForgetWay()
    {
        await Wait.Until(IsIdle, Node);
        NGlobal.MGame.WayToBattle = [];
    }

    /// <summary>What was paid for before the game was closed comes when the player is at home and nothing else is to be seen.</summary>
    private async Task TakeLatePurchases()
    {
        if (!NGlobal.MGame.ProductPackage.MayBeLate)
            return;

        await Wait.Until(IsIdle, Node);
        // Lessons and offers begin a moment after the player has come home.
        await Wait.Real(Settling, Node);
        await Wait.Until(IsIdle, Node);
        NGlobal.MGame.ProductPackage.TakeLate();
    }

    /// <summary>Mostly a battle opens it. Its stars are seen first.</summary>
    private async Task TellOfVipShop()
    {
        var shop = NGlobal.MGame.VipShopPackage;
        await Wait.Until(() => shop.IsNews && IsIdle(), Node);
        shop.IsNews = false;
        Views.Ask(NManagerLanguage.TextByKeyAndValue(VipShopOpens), EMessageType.EMT_ONEBTN);
    }

    private bool IsIdle() => LoadFinish && TopViewName() == HomeView && !AwaitsPanel && !IsMessageOpen() && !IntroIsOpen();

    private void LetIn()
    {
        NForestRoot.Broadcast("_junglingPoint", NGlobal.MGame.isRemainsShow);
        LoadFinish = true;
        CloseLoading();
    }

    /// <summary>A fair match that the player has dropped out of may still run.</summary>
    public override void CloseLoading()
    {
        base.CloseLoading();
        if (NGlobal.MGame.NeedCheckFairBattleExist && NGlobal.SysConfig.GetBoolValue("IsFPVPOffLine") && NGlobal.FunctionList.IsOpen(EFunctionType.OnLine))
        {
            NGlobal.MGame.NeedCheckFairBattleExist = false;
            NRequest.CheckPlayerFairBattleExist();
        }
    }

    /// <summary>Invites the player once to the masters' ladder.</summary>
    private void OpenMasterPvpInvitationStatusPanel()
    {
        if (NGlobal.MGame.CanMasterPvpInvitationStatus != InvitedToMasters)
            return;

        CallScript("OpenMasterPvpInvitationStatus", 1);
        NGlobal.MGame.CanMasterPvpInvitationStatus = ToldOfMasters;
    }

    public void RequestShowSenvenStar() => LuaScriptMgr.Instance?.CallLuaFunction("RequestSenvenStar");

    public void RequestShowPackagePush()
    {
        var game = NGlobal.MGame;
        if (game.ClientConfigState((int)ClientConfigType.APP_REVIEW))
            OpenMasterPvpInvitationStatusPanel();
        else if (NGlobal.FunctionList.IsOpen(EFunctionType.Ribbon))
            RequestPacks(game.RibbonPackage.openIndex == 0 ? Offered : AfterBattle);
    }

    public void RequestPacks(int kind = AfterBattle) => LuaScriptMgr.Instance?.CallLuaFunction("RequestRibbonPackage", kind);

    public void ShowProfit(LevelEndData enddata) => ReplaceView("UIProfit", NIntent.With(("ProfitData", enddata)));

    /// <summary>Leaves the result of a battle for the place where the next one is chosen.</summary>
    /// <param name="isResult">The battle was won.</param>
    public void ShowNextPanel(bool online, bool isResult)
    {
        if (NGlobal.MGame.BecomePackage.TakeBox() is { } box)
        {
            NForestRoot.Broadcast("_getBoxRewards", true);
            OpenRewardInfo(box, ERewardTip.Box, () => ShowNextPanel(online, isResult));
            return;
        }

        // At home the choice is forgotten.
        var kind = LevelKinds.Chosen;
        if (kind.Type == LevelType.ELTypeCrossServerPvp && TurnsCard())
            return;

        DestroyView();
        if (online)
            NRequest.MBecomeDailyRewardsStatue(() => ReplaceView("UIOnLine"));
        else
            kind.Return();
        OfferFirstPurchase(kind);
    }

    /// <summary>A card that the player has left unturned is turned for him, and seen for a moment.</summary>
    private bool TurnsCard()
    {
        var game = NGlobal.MGame;
        if (game.AutoFlopIndex > 0)
        {
            NForestRoot.Broadcast("_closeProfit");
            game.AutoFlopIndex = 0;
            if (game.IsAutoFlop)
                StartRoutine(WaitAutoFlop());
        }

        return game.IsAutoFlop;
    }

    private IEnumerator WaitAutoFlop()
    {
        using (new TouchLock())
            yield return CardTime;

        NGlobal.MGame.IsAutoFlop = false;
        ShowNextPanel(online: false, isResult: true);
    }

    /// <summary>One level of the campaign leads to what the first purchase brings, while that is still to be had.</summary>
    private void OfferFirstPurchase(LevelKind kind)
    {
        var game = NGlobal.MGame;
        if (kind.Type is not (LevelType.ELTypeOrdinary or LevelType.ELTypeElite or LevelType.ELTypeNightmare) || !game.ActivityPackage.IsFirstPurchaseIsShow
            || game.SelectLevelID != NGlobal.SysConfig.GetIntConfigValue("Pve_Finish_ID"))
            return;

        CallScript("OpenFirstPurchases");
        NManagerAnalytics.Instance.OpenEvent($"FinishLevel{game.SelectLevelID}_AutoOpenFirstPurchases");
    }

    /// <summary>Leaves the result of a battle for another try.</summary>
    public void RewarkLevelMap()
    {
        var game = NGlobal.MGame;
        if (!game.IsPve())
            return;

        game.LevelDataPackageByType(game.SelectLevelType)?.oldLevel.Reset();
        ShowNextPanel(false, false);
        OpenLevelInfo(game.SelectLevelID);
    }

    public void OpenLevelInfo(int level) =>
        ReplaceView("UILevelInfo", NIntent.With(("LevelInfoId", level.AsText()), ("NetLevelData", NGlobal.MGame.LevelDataByLevelId(level))));
}
