using Protocol;

namespace Client.BattleView;

/// <summary>The result of a battle, shown when the player is back in the lobby.</summary>
public sealed partial class NUIPanelProfit : NViewBase
{
    private const string Stars = "_starNum";

    /// <summary>Where coins lie in the box of rewards.</summary>
    private static readonly Double3 Alone = new(8, -162, 0), BelowAllElse = new(214, -294, 0);

    private LevelEndData tempData = null!;

    /// <summary>The lent hero with whom the level was won. Nobody if the player went without.</summary>
    private OwnedCardInfo? _helper;

    [Authored] public Label levelTitle { get; set; } = null!;
    [Authored] public NNumberAnimation numberGold { get; set; } = null!;
    [Authored] public ParticleSystem goldParticle { get; set; } = null!;
    [Authored] public Label playerLevel { get; set; } = null!;
    [Authored] public Label playerExp { get; set; } = null!;
    [Authored] public Label spoils { get; set; } = null!;
    [Authored] public Label tipLabel { get; set; } = null!;

    /// <summary>The places of the stars that a level can bring.</summary>
    [Authored] public Node noStars { get; set; } = null!;
    [Authored] public NEventStarNum stars { get; set; } = null!;

    /// <summary>Gold and experience.</summary>
    [Authored] public Node gains { get; set; } = null!;
    [Authored] public Node m_ResultWin { get; set; } = null!;
    [Authored] public Node m_ResultLost { get; set; } = null!;

    /// <summary>Seen after a victory, and after a defeat.</summary>
    [Authored] public Node rewardShow { get; set; } = null!;
    [Authored] public Node tipShow { get; set; } = null!;
    [Authored] public Label advice { get; set; } = null!;

    /// <summary>Guides players up to a level when they lose in the campaign: takes the team's place with the power that was needed, and what the team has.</summary>
    [Authored] public Node fightNum { get; set; } = null!;
    [Authored] public Label LevelFightNum2 { get; set; } = null!;
    [Authored] public Label PlayerFightNum2 { get; set; } = null!;

    /// <summary>Says why a surprise that was won with others has brought nothing.</summary>
    [Authored] public Node noneDropItemLabel { get; set; } = null!;

    /// <summary>Leads to the gift for a first purchase.</summary>
    [Authored] public Node gotoFirstChargeBtn { get; set; } = null!;

    /// <summary>The chests that a battle with others has opened, and how many they are.</summary>
    [Authored] public Node boxAwardsObj { get; set; } = null!;
    [Authored] public Label boxCount { get; set; } = null!;

    [Authored] public WonCoins coins { get; set; } = null!;

    [Authored] public Node m_closeBtn { get; set; } = null!;
    [Authored] public Node m_againGoBtn { get; set; } = null!;

    private static NContainerLobby? Lobby => NContainerLobby.Instance;
    private static int GuidedUpTo => NGlobal.SysConfig.GetIntConfigValue("growthguidance");
    private static NMapInfo? Level => NGlobal.MapInfoList[NGlobal.MGame.SelectLevelID];

    /// <summary>In the campaign only levels with a great boss have them, elsewhere surprises and trials.</summary>
    private bool HasStars => NGlobal.MGame.IsPve() ? tempData.bossType == BossType.BT_FIERCE : IsOfTheDay;

    /// <summary>Levels of the campaign without a boss tell nothing of stars.</summary>
    private bool TellsStars => HasStars || IsVersus || IsTower || NGlobal.MGame.IsPve() && tempData.bossType == BossType.BT_SIMPLE;

    private static bool IsOfTheDay => IsTrial || NGlobal.MGame.SelectLevelType == LevelType.ELTypeBecome;
    private static bool IsTrial => NGlobal.MGame.SelectLevelType == LevelType.ELTypePractice;

    /// <summary>Whatever isn't fought against players, by the day or from storey to storey.</summary>
    private static bool HasTargets => !IsVersus && !IsTower && !IsOfTheDay;

    public bool Win() => tempData.result;

    public override void OpenPanel(NIntent? panelData)
    {
        base.OpenPanel(panelData);
        if (panelData?.Value<LevelEndData>("ProfitData") is not { } end)
            return;

        tempData = end;
        _helper = end.result ? NGlobal.MGame.HiredPackage.Helper : null;
        NGlobal.MGame.IsEnterHireMode = false;
        Get<Felt>()?.Colour = LevelKinds.Chosen.Felt;
        levelTitle.Text = NGlobal.MGame.GetLevelTitle(NGlobal.MGame.SelectLevelID);
        numberGold.TargetNumber = end.goldAdd;
        playerLevel.Text = NGlobal.MGame.playerInfo.Level.AsText();
        playerExp.Text = $"+{end.accountExpAdd}";
        m_ResultWin.SetActive(end.result);
        m_ResultLost.SetActive(!end.result);
        gains.SetActive(!IsVersus);
        coins.Show(end.coins);
        coins.Node.LocalPosition = end.levelDropItem is { Count: > 0 } || IsVersus ? BelowAllElse : Alone;
        if (end.goldAdd > 0)
            goldParticle.Play();
        noStars.SetActive(HasStars);
        rewardShow.SetActive(!IsVersus && end.result);
        tipShow.SetActive(!IsVersus && !end.result);
        noneDropItemLabel.SetActive(end is { online: true, levelDropItem.Count: 0 } && NGlobal.MGame.SelectLevelType == LevelType.ELTypeBecome);
        PvpShow(end);
        spoils.Text = LevelKinds.Chosen.Spoils(end);
        tipLabel.Text = LevelKinds.Chosen.Remark(end);
        ShowGotoFirstChargeObj(end.result);
        if (end.result)
        {
            NGlobal.MGame.BecomePackage.SetMpveBoxAwards(end.mBecomeTreasureList);
            NGlobal.MGame.BecomePackage.TodayOnlineCount = end.dailyOnlineCount;
        }

        boxAwardsObj.SetActive(end.mBecomeTreasureList.Count > 0);
        if (boxAwardsObj.ActiveSelf)
            Push("_getBoxRewards", false);
        if (HasTargets)
            Push("_targetList");
        boxCount.Text = $"×{end.mBecomeTreasureList.Count}";
        ShowFightNumbers(end);
        SetSelfActor(end);
        ShowTitle(end);
        CreateRewards(end.levelDropItem ?? []);
        StartRoutine(ShowRewardAnimation(HasStars && !IsTrial ? end.resultStar : 0));
        if (NGlobal.MGame.IsPve() || IsOfTheDay)
            NGlobal.MGame.VipShopPackage.IsSendVipMsg();
        if (NGlobal.MGame.IsPve() && TellsStars && !end.result && NGlobal.MGame.isFitHireBattle())
            ShowTipForHire();
    }

    public override void KeyBack() => CloseProfit();

    /// <summary>What a level's first victory leads to is told before the player goes on.</summary>
    public void CloseProfit()
    {
        var game = NGlobal.MGame;
        if (game.IsPve() && Level is { } level)
            game.StarAwardPackage.UpdateChapterStarAward(level.chapter, (int)game.SelectLevelType);
        if (Level is { chapter: <= 1 })
            NManagerAnalytics.Instance.EventAppsFlyer("levelTolobby", ("LevelId", game.SelectLevelID));
        if (tempData.result)
            NGlobal.MIntro?.CanPopOutVideo(game.SelectLevelID);
        game.OfferSmallGame(tempData.CanPlay, tempData.RandomNum, tempData.canGetGold, tempData.canGetRmb, tempData.CanPlayTime);
        void Leave()
        {
            Lobby?.ShowNextPanel(tempData.online, tempData.result);
            if (_helper != null)
                Lobby?.CallScript("RequestRibbonPackageByID", _helper.ActorId);
        }

        if (tempData.result && game.LevelDataPackageByType(game.SelectLevelType)?.oldLevel is { starcount: 0 } first && first.levelid == game.SelectLevelID)
            Lobby?.TellStory(game.SelectLevelID, StoryMoment.After, Leave);
        else
            Leave();
    }

    /// <summary>Back to the level, for another try.</summary>
    public void RewarkProfit() => Lobby?.RewarkLevelMap();

    /// <summary>The same level again, with a hero whom it lends.</summary>
    public void RewarkProfitWithHire()
    {
        NGlobal.MGame.IsEnterHireMode = true;
        NRequest.RequestPlayerTeam((int)PlayerTeamIndex.PlayerTeam_Pve, isRoomer: false);
    }

    public void ShowRecordData() => Views.Over("UIStatisticData");

    /// <summary>Leads to the heroes, who need to grow.</summary>
    public void ShowHeroExp()
    {
        Lobby?.DestroyView();
        Lobby?.CallScript("GotoAnyCardLevelUp");
    }

    public void ShowCardPackage()
    {
        Lobby?.DestroyView();
        Lobby?.TapView("UICardPackage");
    }

    public void ClickGotoFirstCharge()
    {
        Lobby?.DestroyView();
        Lobby?.CallScript("OpenFirstPurchases");
        NManagerAnalytics.Instance.OpenEvent("LoseProfitClickToFirstPurchases");
    }

    /// <summary>Players who are neither new nor far on hear of it when they lose.</summary>
    private void ShowGotoFirstChargeObj(bool won)
    {
        var game = NGlobal.MGame;
        int level = game.playerInfo.Level;
        bool comesAndGoes = game.SelectLevelType == LevelType.ELTypeBecome && game.BecomePackage.GetBecomeConfig(game.SelectBecomeID) is { IsEmegent: true };
        gotoFirstChargeBtn.SetActive(!won && !IsForScore && !IsTower && !IsTrial && !comesAndGoes
            && NGameConfig.ClientType != EClientType.China && game.ActivityPackage.IsFirstPurchaseIsShow
            && level >= NGlobal.SysConfig.GetIntConfigValue("canPlayerLevel") && level <= GuidedUpTo);
    }

    /// <summary>Only a level of the campaign that was lost offers another try.</summary>
    private void ShowTitle(LevelEndData end)
    {
        bool again = NGlobal.MGame.IsPve() && !end.result;
        if (TellsStars)
            Push(Stars, end.result && HasStars ? end.resultStar : 0);
        m_againGoBtn.SetActive(again);
        var place = m_closeBtn.LocalPosition;
        m_closeBtn.LocalPosition = new(again ? place.X : 0, place.Y, place.Z);
    }

    private void ShowTipForHire()
    {
        var game = NGlobal.MGame;
        game.SetPveMercenaryInfosByLevel(game.SelectLevelID);
        if (game.pveMercenaryInfos.Count == 0)
            return;

        NRequest.ClientLogPoint("FailedGotoHire", [new() { Key = "levelID", Value = game.SelectLevelID.AsText() }]);
        Views.Ask(NManagerLanguage.TextByKeyAndValue("hireherotips1"), EMessageType.EMT_TWOBTN, RewarkProfitWithHire);
    }

    private void ShowFightNumbers(LevelEndData end)
    {
        var (game, heroes) = (NGlobal.MGame, end.ownedCardInfo ?? []);
        var beast = game.ShenShouPackage.GetShenShouFightAddition(game.GetPlayerTeam(game.nowPlayerTeam)?.ShenShouId ?? 0);
        int wanted = Level?.Recommemd_fight_num ?? 0, own = (int)(heroes.Sum(static card => card.FightNum) + beast.AsFloat() * heroes.Count);
        bool guides = game.IsPve() && !end.result && game.playerInfo.Level < GuidedUpTo;
        fightNum.SetActive(guides);
        ownTeam.Node.SetActive(!guides);
        LevelFightNum2.Text = wanted == 0 ? "???" : wanted.AsText();
        PlayerFightNum2.Text = own.AsText();
        advice.Text = NManagerLanguage.TextByKeyAndValue(wanted > 0 && own >= wanted ? "result_advice_strong" : "result_advice");
    }
}
