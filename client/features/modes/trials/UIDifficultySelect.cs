namespace Client.Features;

/// <summary>The difficulties of a trial, or the levels of an event.</summary>
public sealed class UIDifficultySelect : NViewBase
{
    [Authored] public NTrialLabelGroup trialLabelGroup { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        if (data?.Value<List<NMapInfo>>("trialData") is [var first, ..] levels)
            Show(levels, Game.GetPracticeCurrentCount(first.chapter), Game.GetPracticeMaxCount(first.chapter), data.Value<int>("trialPower"));
    }

    public void SelectLevel(int levelid)
    {
        var lobby = NContainerLobby.Instance;
        lobby?.BackView();
        lobby?.OpenLevelInfo(levelid);
    }

    private void Show(List<NMapInfo> levels, int used, int allowed, int power)
    {
        trialLabelGroup.SetLabelsData(used, allowed, power);
        Push("_DifficultyTableData", levels.ConvertAll(level => new DifficultyData(level, used, allowed, level.type)));
    }
}
