namespace Client.Features;

/// <summary>The difficulties of a trial, or the levels of an event.</summary>
public sealed class UIDifficultySelect : NViewBase
{
    [Authored] public NTrialLabelGroup trialLabelGroup { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        if (data?.Value<List<NMapInfo>>("trialData") is not [var first, ..] levels)
            return;

        var (used, allowed) = Game.SelectLevelType == LevelType.ELTypeBecome
            ? Plays(Game.SelectBecomeID)
            : (Game.GetPracticeCurrentCount(first.chapter), Game.GetPracticeMaxCount(first.chapter));
        Show(levels, used, allowed, data.Value<int>("trialPower"));
    }

    public void SelectLevel(int levelid)
    {
        var lobby = NContainerLobby.Instance;
        lobby?.BackView();
        lobby?.OpenLevelInfo(levelid);
    }

    private static (int Used, int Allowed) Plays(int entry) => Game.BecomePackage.GetBecomeData(entry) is { SubType: BecomeSubType.NOT_EMEGENT } become
        ? (Game.BecomePackage.GetBecomeDailyPlayedCount(entry), become.DaliyCount)
        : (0, NTrialLabelGroup.Unlimited);

    private void Show(List<NMapInfo> levels, int used, int allowed, int power)
    {
        trialLabelGroup.SetLabelsData(used, allowed, power);
        trialLabelGroup.tipLabel.Enabled = Game.SelectLevelType == LevelType.ELTypePractice;
        Push("_DifficultyTableData", levels.ConvertAll(level => new DifficultyData(level, used, allowed, level.type)));
    }
}
