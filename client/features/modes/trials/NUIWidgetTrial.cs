/*
 * Shows one trial, whose levels are the practice maps with the chapter trailChapter. UITrialPanel
 * calls SetItem on each refresh; it stores the power type that Power and Choose read later, so it
 * has to run before a tap counts. For a trial open today a tap leads to DataOnClick and on to the
 * difficulties. For a closed one the panel calls just Choose and shows its own notice.
 */
namespace Client.Features;

/// <summary>One of the daily trials, which is a chapter of levels.</summary>
public sealed class NUIWidgetTrial : NTreeLeaf
{
    private const int PlaysLeft = 421;
    private const int OutOf = 422;
    private const int LevelTooLow = 424;
    private const int From = 766, LevelWord = 61;

    private static readonly Color OpenName = Color.Parse("993618");
    private static readonly Color ClosedName = Color.Parse("555555");

    private MultiplyingPowerType _type;

    [Authored] public int trailChapter { get; set; }
    [Authored] public Node card { get; set; } = null!;
    [Authored] public Sprite bg1 { get; set; } = null!;
    [Authored] public string OpenSpriteNmae { get; set; } = "c1bg06";
    [Authored] public string ClosseSpriteNmae { get; set; } = "c1bg06h";
    [Authored] public Label nameLabel { get; set; } = null!;
    [Authored] public Label explainlabel { get; set; } = null!;
    [Authored] public Label adviceHeroLabel { get; set; } = null!;
    [Authored] public NEventShader heroTex { get; set; } = null!;
    [Authored] public NEventTrialAdvice trailAdvice { get; set; } = null!;

    /// <summary>Rewards count several times for a while.</summary>
    [Authored] public DoubleCorner doubleObject { get; set; } = null!;

    /// <summary>Its difficulties.</summary>
    public List<NMapInfo> Levels =>
        NGlobal.MapInfoList.GetMapListByType((int)LevelType.ELTypePractice)?.FindAll(level => level.chapter == trailChapter) ?? [];

    /// <summary>The player level of its easiest difficulty.</summary>
    public int RankLimit => Levels.FirstOrDefault()?.rankLimit ?? 0;

    private static NManagerGame Game => NGlobal.MGame;

    private int Power => Game.ActivityPackage.GetDoubleValueByLevelType((int)_type);

    /// <param name="cnId">Tells when it opens.</param>
    public void SetItem(bool isOpen, int cnId, MultiplyingPowerType type)
    {
        _type = type;
        // UITrialPanel.IsOpen already includes the player level, so a trial can be closed by the
        // day or by the level. If both apply, the level is named: with a limit of 30, a player of
        // level 20 reads the level needed, and one of level 35 reads the text of cnId.
        bool isTooEarly = !isOpen && Game.playerInfo.Level < RankLimit;
        nameLabel.Color = isOpen ? OpenName : ClosedName;
        // The label's own colour would tint those in its text.
        explainlabel.Color = isOpen || isTooEarly ? Color.White : ClosedName;
        explainlabel.Text = isOpen ? Plays() : isTooEarly ? LevelNeeded() : NManagerLanguage.TextByKeyAndValue(cnId);
        heroTex.IsGray = !isOpen;
        if (!isOpen)
            adviceHeroLabel.Color = ClosedName;
        bg1.SpriteName = isOpen ? OpenSpriteNmae : ClosseSpriteNmae;
        // The advice comes from the last level of the chapter. Without one the empty text hides
        // the tip and the heroes.
        trailAdvice.AdviceHeroName(Levels.LastOrDefault()?.RecommentPracticeActor ?? "", isOpen);
        doubleObject.Show(isOpen ? Power : 0);
    }

    public void DataOnClick()
    {
        // Checked here because UITrialPanel.Choose looks only at whether the trial is open today,
        // not at the player level.
        if (Game.playerInfo.Level < RankLimit)
        {
            Views.Tip($"{LevelTooLow}", RankLimit);
            return;
        }

        // Has to come before the view opens: UIDifficultySelect.OpenPanel reads SelectLevelType to
        // tell a trial from an event, and NTrialLabelGroup words its labels by it.
        Choose();
        Views.Over("UIDifficultySelect", NIntent.With(("trialData", Levels), ("trialPower", Power)));
    }

    /// <summary>From now on whatever shows rewards speaks of this trial's.</summary>
    public void Choose() => (Game.SelectLevelType, Game.SelectPowerType) = (LevelType.ELTypePractice, _type);

    private string Plays() => $"[603d30]{NManagerLanguage.TextByKeyAndValue(PlaysLeft)}  "
        + NManagerLanguage.TextByKeyAndValue(OutOf, Game.GetPracticeLeftCount(trailChapter), Game.GetPracticeMaxCount(trailChapter));

    /// <summary>
    /// The codes in brackets colour the text behind them, grey for the first word and red for the
    /// level.
    /// </summary>
    private string LevelNeeded() =>
        $"[555555]{NManagerLanguage.TextByKeyAndValue(From)} [ff0000]{NManagerLanguage.TextByKeyAndValue(LevelWord)} {RankLimit}";
}
