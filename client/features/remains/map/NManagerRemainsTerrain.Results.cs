namespace Client.Features;

/// <summary>What events leave behind: things on their cells, words, and a trader's goods.</summary>
public partial class NManagerRemainsTerrain
{
    private const int Gone = -1;

    /// <summary>What the trader offers, and what all of it is worth.</summary>
    public List<CommonReward> NpcShopRewards { get; set; } = [];
    public int AllRewardsPrice { get; set; }

    /// <summary>Puts in place of what stands on the tapped cell whatever the event leaves there.</summary>
    public void EventResultHandle(NDataRemainsEventInfo? info)
    {
        if (info is null or { Result: 0 })
            return;

        GetRemainsTerrainDataByIndex(m_targetIndex)?.DeleteElement();
        if (info.Result == Gone)
            return;

        CreateElement(info.Result, m_targetIndex);
        if (info.ExecutionType == (int)EventExecutionType.Explore)
            CreateExplored(m_targetIndex);
    }

    /// <summary>The text of an event with what it gives; nothing without a key.</summary>
    /// <param name="value">Stands in the text.</param>
    public string? GetRewardTips(int type, string key, List<NRewardItemData>? rewards, string? value)
    {
        if (key.Length == 0)
            return null;

        string text = value is null ? NManagerLanguage.TextByKeyAndValue(key) : NManagerLanguage.TextByKeyAndValue(key, value);
        bool onlyText = (EventExecutionType)type is EventExecutionType.GetWeapon or EventExecutionType.GetShoes or EventExecutionType.AddEnergy;
        return onlyText ? text : text + string.Concat((rewards ?? []).Select(static reward => $" {RewardName(reward)} x{reward.AwardCount}"));
    }

    public void SetNpcShopRewards(IEnumerable<CommonReward> commonRewards)
    {
        NpcShopRewards = [.. commonRewards];
        AllRewardsPrice = NpcShopRewards.Sum(static reward => reward.Count * (NGlobal.SysItemInfoList[reward.Id]?.NPC_Price ?? 0));
        if (NpcShopRewards.Count == 0)
            Log.Error("ShowRemainsShopResponse.CommonReward is Null !!!");
    }

    private static string RewardName(NRewardItemData reward) => LuaScriptMgr.Instance?.CallLuaFunction<string>("GetRewardName", reward) ?? "";

    private static void ShowTip(string? tip)
    {
        if (tip is { Length: > 0 })
            Views.Say(tip);
    }

    /// <summary>Lays out what the table says and what has been done there since.</summary>
    private void CreateElements(int mapId)
    {
        foreach (var cell in NGlobal.DataRemainsElementList.GetDataByMapId(mapId))
        {
            if (!IsHaveTerrainByIndex(cell.index))
                continue;

            var done = State.AlreadyEventIndexs.TryGetValue(cell.index, out var last) ? NGlobal.NDataRemainsEventInfoList[last.ThingId] : null;
            if (done?.Result == Gone)
                continue;

            if (done?.ExecutionType == (int)EventExecutionType.Explore)
                CreateExplored(cell.index);
            CreateElement(done is { Result: not 0 } ? done.Result : cell.ID, cell.index);
        }
    }

    private void Trade(NDataRemainsEventInfo info) => NRequest.EventShowRemainsShopRequest(m_targetIndex, info.ID, State.LevelId, reply =>
    {
        if (!this.Alive())
            return;

        SetNpcShopRewards(reply.CommonReward);
        Views.Over("UILuaRemainsNPCDeal", NIntent.With(("_eventId", info.ID), ("_levelId", State.LevelId)));
        EventResultHandle(info);
    });
}
