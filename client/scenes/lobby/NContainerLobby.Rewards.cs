namespace Client.Scene;

/// <summary>Shows what the player has gained.</summary>
public partial class NContainerLobby
{
    private const string RewardPanel = "UILuaCommonReward";
    private const int NewHero = 1;
    private const int Taken = 202;
    private const int VideoPause = 300;
    private const int Milliseconds = 1000;

    public void ShowGetNewActor(ShowNewCard cardData, OwnedCardInfo? ownedcardinfo)
    {
        if (cardData.ActorId != 0)
            OverLayerView("UIGetNewActor", NIntent.With(("ActorIdData", cardData), ("ActorOwnedCardData", ownedcardinfo)));
    }

    /// <param name="stoneValue">The stones that a hero whom the player had already has become; 0 for a new one.</param>
    public void ShowGetCard(int actorId, int stoneValue) => ShowGetNewActor(new() { ActorId = actorId, StoneValue = stoneValue }, null);

    public void ShowGetShenShou(int actorId) => OverLayerView("UIGetNewShenShou", NIntent.With(("ActorId", actorId)));

    public void ShowGetNewSkin(PlayerGetActorSkinInfo skinData)
    {
        if (skinData.SkinId != 0)
            OverLayerView("UIGetNewActorSkin", NIntent.With(("SkinIdData", skinData)));
    }

    /// <summary>Lets the scripts offer the bonds that a new hero makes possible, once the page that has presented him is gone.</summary>
    public async void ShowInspireActivatePanel(int actorId)
    {
        await Wait.Frame(Node);
        if (NGlobal.MGame.CardInfoPackage.NewCardIds.Remove(actorId))
            CallScript("OpenInspireActivatePanel", actorId, NewHero);
    }

    /// <summary>Tells what a treasure has gained.</summary>
    public void OpenTreasureUp(NIntent? data) => OverLayerView(UILuaTreasurePropertyUp.Name, data);

    /// <param name="callback">Runs when the player has closed the panel.</param>
    public void OpenRewardInfo(List<NRewardItemData> rewardItemList, ERewardTip rewardType, Callback? callback = null, int boxindex = 0)
    {
        if (!HasView(RewardPanel))
        {
            OpenTips(Taken);
            callback?.Invoke();
            return;
        }

        // What comes together, such as two packs that were paid for, is seen one after the other.
        if (TopViewName() == RewardPanel)
        {
            Forget(ShowLater());
            return;
        }

        Callback closed = () =>
        {
            BackView();
            callback?.Invoke();
        };
        OverLayerView(RewardPanel, NIntent.With(
            ("_commonRewardCallback", closed), ("_commonRewardValue", rewardItemList), ("_commonRewardTip", (int)rewardType), ("_commonRewardBoxIndex", boxindex)));

        async Task ShowLater()
        {
            await Wait.Until(() => TopViewName() != RewardPanel, Node);
            OpenRewardInfo(rewardItemList, rewardType, callback, boxindex);
        }
    }

    /// <summary>The reward for days signed in that waits, or else the next one.</summary>
    public NSysRankingAward? CheckAwardData()
    {
        var package = NGlobal.MGame.SignInPackage;
        return package.SignInRewardIDs.Count > 0
            ? NGlobal.SysRankingAwardList.GetSignInAwardById(package.SignInRewardIDs.Min())
            : NGlobal.SysRankingAwardList.GetSignInAwardByCount(package.SignInAll);
    }

    /// <summary>Asks how many videos are left today, where the device can show some.</summary>
    public void AskForVideos()
    {
        if (NShowRewardedVideo.Service is null)
            return;

        var game = NGlobal.MGame;
        game.UpdateADInfoRequst(open =>
        {
            NForestRoot.Broadcast("_videoBtnObj", game.IsActiveAD);
            if (open && game.HasLookCount < game.TotalLookCount)
                SetADLastTimeRunning();
        });
    }

    /// <summary>Lets the next video be watched when the pause after the last one is over.</summary>
    public void SetADLastTimeRunning()
    {
        var game = NGlobal.MGame;
        if (!game.IsActiveAD)
            Invoke(OfferVideo, Math.Max(0, game.LastLookADTime / Milliseconds - game.ServerTime() + VideoPause));
    }

    private static void OfferVideo()
    {
        NGlobal.MGame.IsActiveAD = true;
        NForestRoot.Broadcast("_videoBtnObj", true);
    }
}
