/*
 * Lists the levels of a trial or an event and opens the chosen one. SelectLevelType must be set
 * before OpenPanel, which takes an event's levels from SelectBecomeID and a trial's from the
 * intent. Both ways end in Show, which gives each row the same counts.
 */
namespace Client.Features;

/// <summary>The difficulties of a trial, or the levels of an event.</summary>
public sealed class UIDifficultySelect : NViewBase
{
    private const string IsYours = "2134";

    private List<NMapInfo> _levels = [];

    [Authored] public NTrialLabelGroup trialLabelGroup { get; set; } = null!;

    /// <summary>Sells another play of an event, once none is left.</summary>
    [Authored] public Node more { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    private static bool IsEvent => Game.SelectLevelType == LevelType.ELTypeBecome;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_tweenScale");
        if (IsEvent)
        {
            // Levels without a map come out as null and are dropped by OfType, so there may be
            // fewer rows than ids.
            _levels = [.. (Game.BecomePackage.GetBecomeData(Game.SelectBecomeID)?.SysLevelId ?? []).Select(static level => NGlobal.MapInfoList[level]).OfType<NMapInfo>()];
            var (used, allowed) = Plays(Game.SelectBecomeID);
            Show(used, allowed, power: 0);
        }
        else
        {
            _levels = data?.Value<List<NMapInfo>>("trialData") ?? [];
            // The levels of a trial share their chapter, so the first one tells it; an empty list
            // gives 0.
            int trial = _levels.FirstOrDefault()?.chapter ?? 0;
            Show(Game.GetPracticeCurrentCount(trial), Game.GetPracticeMaxCount(trial), data?.Value<int>("trialPower") ?? 0);
        }
    }

    public void ResetNumber()
    {
        // Kept for the callback, so that the counts shown after the purchase are those of the
        // event it was made for, even if the selection has changed.
        int entry = Game.SelectBecomeID;
        if (Game.BecomePackage.GetBecomeDailyCount(entry) is not { } counted)
            return;

        NContainerLobby.Instance?.OnBuyBecomeNumber(counted.BecomeBuyDailyCount, entry, () =>
        {
            var (used, allowed) = Plays(entry);
            Show(used, allowed, power: 0);
            Views.Tip(IsYours);
        });
    }

    public void SelectLevel(int levelid)
    {
        var lobby = NContainerLobby.Instance;
        lobby?.BackView();
        lobby?.OpenLevelInfo(levelid);
    }

    /// <summary>
    /// Only an event of subtype NOT_EMEGENT has a daily limit. Others, and an unknown entry, get
    /// Unlimited, which makes HasPlays true and keeps the purchase hidden.
    /// </summary>
    private static (int Used, int Allowed) Plays(int entry) => Game.BecomePackage.GetBecomeData(entry) is { SubType: BecomeSubType.NOT_EMEGENT } become
        ? (Game.BecomePackage.GetBecomeDailyPlayedCount(entry), become.DaliyCount)
        : (0, NTrialLabelGroup.Unlimited);

    private void Show(int used, int allowed, int power)
    {
        trialLabelGroup.SetLabelsData(used, allowed, power);
        // With 3 plays allowed, it appears once 3 are used. A trial does not offer it, even with
        // none left.
        more.SetActive(IsEvent && allowed != NTrialLabelGroup.Unlimited && used >= allowed);
        Push("_DifficultyTableData", _levels.ConvertAll(level => new DifficultyData(level, used, allowed, (int)Game.SelectLevelType)));
    }
}
