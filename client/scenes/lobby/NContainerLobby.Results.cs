namespace Client.Scene;

/// <summary>What follows a battle, and how things that were won are shown.</summary>
public partial class NContainerLobby
{
    private const int Taken = 202;

    /// <summary>The loading screen is full: shows what the battle before has brought, and lets the player in.</summary>
    public async Task EventLoadingFinish()
    {
        await Wait.Until(() => m_startFinish, Node);
        if (!NGlobal.MGame.IsResetSenvenStar)
            RequestShowSenvenStar();
        if (NGlobal.MScene.CurrentSceneData<LevelEndData>(NManagerScene.SceneData) is { } end)
            ShowProfit(end);

        NForestRoot.Broadcast("_junglingPoint", NGlobal.MGame.isRemainsShow);
        LoadFinish = true;
        CloseLoading();
    }

    public void RequestShowSenvenStar() => LuaScriptMgr.Instance?.CallLuaFunction("RequestSenvenStar");

    public void ShowProfit(LevelEndData enddata)
    {
        var data = NIntent.Create();
        data.Push("ProfitData", enddata);
        ReplaceView("UIProfit", data);
    }

    /// <summary>Leaves the result of a battle for the place where the next one is chosen.</summary>
    public void ShowNextPanel(bool online, bool isResult)
    {
        var game = NGlobal.MGame;
        DestroyView();
        if (game.IsPve())
            ShowLevelMap(game.SelectLevelID, game.SelectLevelType);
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

    public void OpenLevelInfo(int level)
    {
        var data = NIntent.Create();
        data.Push("LevelInfoId", level.AsText());
        data.Push("NetLevelData", NGlobal.MGame.LevelDataByLevelId(level));
        ReplaceView("UILevelInfo", data);
    }

    /// <summary>Presents a hero that was just won.</summary>
    /// <param name="stoneValue">The stones that a hero whom the player had already has become; 0 for a new one.</param>
    public void ShowGetCard(int actorId, int stoneValue)
    {
        var data = NIntent.Create();
        data.Push("ActorIdData", new ShowNewCard { ActorId = actorId, StoneValue = stoneValue });
        data.Push("ActorOwnedCardData", null);
        OverLayerView("UIGetNewActor", data);
    }

    /// <summary>Shows rewards, and goes on when the player has seen them.</summary>
    public void OpenRewardInfo(List<NRewardItemData> rewardItemList, ERewardTip rewardType, Callback? callback = null, int boxindex = 0)
    {
        const string panel = "UILuaCommonReward";
        if (!HasView(panel))
        {
            OpenTips(Taken);
            callback?.Invoke();
            return;
        }

        var data = NIntent.Create();
        data.Push("_commonRewardCallback", (Callback)(() =>
        {
            BackView();
            callback?.Invoke();
        }));
        data.Push("_commonRewardValue", rewardItemList);
        data.Push("_commonRewardTip", (int)rewardType);
        data.Push("_commonRewardBoxIndex", boxindex);
        OverLayerView(panel, data);
    }
}
