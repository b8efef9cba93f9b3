/*
 * Fills a panel of labels with the figures of the last battle whenever it is opened. Awake gathers
 * the labels and sorts them by their place; OpenPanel then writes the turn counts and hands both
 * sets of records to Show, which pairs rows with records by index. The template fixes how many
 * labels there are: figures without a label are left out, and labels without a figure are blanked.
 */
namespace Client.BattleView;

/// <summary>The last battle in figures: launches, and what heroes and foes have dealt, healed and borne.</summary>
public sealed class NUIPanelStatisticData : NViewBase
{
    /// <summary>
    /// Empty until Awake has run; an OpenPanel before it would write nothing.
    /// </summary>
    private Label[] m_pTurnCounts = [];
    private SUIData[] m_pUIDataHeroList = [];
    private SUIData[] m_pUIDataMonsterList = [];

    [Authored] public Node m_pTurnCount { get; set; } = null!;

    /// <summary>Their children are the rows.</summary>
    [Authored] public Node m_pHero { get; set; } = null!;
    [Authored] public Node m_pMonster { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var turns = NGlobal.MData.TurnCounts;
        for (int i = 0; i < m_pTurnCounts.Length; i++)
            m_pTurnCounts[i].Text = i < turns.Count ? turns[i].AsText() : "";
        Show(m_pUIDataHeroList, NGlobal.MData.GetAttackStatisticData());
        Show(m_pUIDataMonsterList, NGlobal.MData.GetDefenceStatisticData());
    }

    protected override void Awake()
    {
        base.Awake();
        m_pTurnCounts = [.. m_pTurnCount.GetAllBelow<Label>(alsoInactive: true).OrderBy(static label => label.Node.Position.X)];
        // Direct children alone are rows. A row needs a Label on itself for the name and one on
        // each of its children for the figures.
        m_pUIDataHeroList = Rows(m_pHero);
        m_pUIDataMonsterList = Rows(m_pMonster);
    }

    /// <summary>Places in the template decide, so that whoever lays it out needn't mind the order.</summary>
    private static SUIData[] Rows(Node parent) =>
    [
        .. parent.Children.OrderByDescending(static row => row.Position.Y)
            .Select(static row => new SUIData(row.Get<Label>()!, [.. row.Children.OrderBy(static cell => cell.Position.X).Select(static cell => cell.Get<Label>()!)])),
    ];

    private static void Show(SUIData[] rows, List<NStatisticData> records)
    {
        // Runs over rows, not records: with 5 rows and 3 records the last two are blanked, which
        // wipes figures of an earlier opening.
        for (int i = 0; i < rows.Length; i++)
            rows[i].Show(i < records.Count ? records[i] : null);
    }

    private readonly record struct SUIData(Label NameLabel, Label[] DataLabels)
    {
        public void Show(NStatisticData? pData)
        {
            NameLabel.Text = pData is null ? "" : NameOf(pData);
            // What others than heroes and beasts have taken isn't counted.
            ReadOnlySpan<FP> values = pData switch
            {
                null => [],
                { ActorType: EActorType.EAT_Hero or EActorType.EAT_ShenShou } => [pData.DamageData, pData.CureData, pData.BearDamage],
                _ => [pData.DamageData, pData.CureData],
            };
            // A foe's row with three labels fills two and blanks the third. 12345.6 is rounded to
            // 12346 and grouped as the current culture does.
            for (int i = 0; i < DataLabels.Length; i++)
                DataLabels[i].Text = i < values.Length ? $"{MathF.Round(values[i].AsFloat()):N0}" : "";
        }

        private static string NameOf(NStatisticData of) => of.ActorType switch
        {
            EActorType.EAT_Hero or EActorType.EAT_ShenShou => NManagerGame.QualityNameText(1, of.ActorID),
            _ => NManagerGame.GetMonsterName(of.ActorID),
        };
    }
}
