namespace Client.Features;

/// <summary>The activity of the month: goals on several pages.</summary>
public sealed class NDataSkinOperActivityPackage : NDataPackage
{
    /// <summary>Whether the month's event is on.</summary>
    public bool isMonthOperActivity { get; set; }

    /// <summary>Something of it can be taken.</summary>
    public bool bMonthOperActivityDot { get; set; }

    public OperActivity operActivity { get; set; } = new();

    /// <summary>The looks of heroes that it is about and that the player has.</summary>
    public List<int> Skinlistdata { get; set; } = [];

    public void SyncOperActivityInfo(GetMonthOperActivityResponse response)
    {
        operActivity.Id = response.Id;
        operActivity.Caption = response.Caption;
        operActivity.Title = response.Title;
        operActivity.Content = response.Content;
        operActivity.CaptionResource = response.CaptionResource;
        operActivity.BackgroundResource = response.BackgroundResource;
        operActivity.StartTime = response.StartTime;
        operActivity.EndTime = response.EndTime;
        operActivity.Type = response.Type;
        operActivity.Oper = response.Oper;
        operActivity.SortedLine = response.SortedLine;
        operActivity.Rounds = response.Rounds;
        operActivity.activityItemIds.Clear();
        NDataOperActivityPackage.TakeGoals(response.Items, operActivity);
        Skinlistdata.AddRange(response.SkinIds);
        bMonthOperActivityDot = IsCanGetReward(0);
    }

    public void AddSkinList(int skinId)
    {
        if (!IsOwnSkin(skinId))
            Skinlistdata.Add(skinId);
    }

    public bool IsOwnSkin(int skinId) => Skinlistdata.Contains(skinId);

    public List<ActivityItemInfo> GetActivityItemInfoByTabID(int tabId) => operActivity.GetActivityItemInfoByTabID(tabId);

    /// <inheritdoc cref="NDataOperActivityPackage.OnActivityItemChanged"/>
    public void OnActivityItemChanged(List<int> changedIds) { }

    /// <param name="tabId">0 for any page.</param>
    public bool IsCanGetReward(int tabId) =>
        operActivity.GetAllActivityItemInfo().Exists(goal => (tabId == 0 || goal.TabId == tabId) && !goal.IsGotReward && goal.CanGotReward());
}
