/*
 * Compares both sides of a finished battle by damage, healing or damage borne, as bars and numbers
 * that grow. OpenPanel lays out the columns for the kind of battle and picks the damage tab. Each
 * tab method goes through PullData, which has AnalysisData.Compare measure both sides, hands the
 * rows to the columns and sets _elapsed back to 0. Update then advances the columns by that clock
 * until both times have run out.
 */
namespace Client.BattleView;

/// <summary>After a battle: what each hero has dealt, healed and borne. The player goes on from here.</summary>
public sealed class NUIAnylizeData : NViewBase
{
    private const string ChosenTab = "sj007", OtherTab = "sj008";
    private const float Faint = 0.2f;

    /// <summary>
    /// Starts as EOT_Null, so the first tab gets past the check for an unchanged tab in PullData.
    /// </summary>
    private EOrderType m_eOrderType;
    private float _elapsed;
    private LevelEndData? m_pLevelEndData;

    /// <summary>In seconds.</summary>
    [Authored] public float m_fSliderTweenTime { get; set; } = 1.5f;
    [Authored] public float m_fValueTweenTime { get; set; } = 1;

    [Authored] public AnalysisColumn m_pLeftGroup { get; set; } = null!;
    [Authored] public AnalysisColumn m_pRightGroup { get; set; } = null!;

    /// <summary>In place of the other two when nobody but the game was the opponent.</summary>
    [Authored] public AnalysisColumn m_pMiddleGroup { get; set; } = null!;
    [Authored] public Node m_pTabGroup { get; set; } = null!;
    [Authored] public Node m_pBossGO { get; set; } = null!;
    [Authored] public Sprite m_pTabSpriteDamage { get; set; } = null!;
    [Authored] public Sprite m_pTabSpriteCure { get; set; } = null!;
    [Authored] public Sprite m_pTabSpriteBearDamage { get; set; } = null!;
    [Authored] public Label m_pTabLabelDamage { get; set; } = null!;
    [Authored] public Label m_pTabLabelCure { get; set; } = null!;
    [Authored] public Label m_pTabLabelBearDamage { get; set; } = null!;

    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Get<Felt>()?.Colour = LevelKinds.Chosen.Felt;
        m_pLevelEndData = data?.Value<LevelEndData>("LevelEndData");
        m_pLeftGroup.Node.SetActive(Mode.IsPVP);
        m_pRightGroup.Node.SetActive(Mode.IsPVP);
        m_pMiddleGroup.Node.SetActive(!Mode.IsPVP);
        m_pBossGO.SetActive(!Mode.IsPVP && HasMetBoss());
        TabDamage();
    }

    public void TabDamage() => PullData(EOrderType.EOT_Damage);

    public void TabCure() => PullData(EOrderType.EOT_Cure);

    public void TabBearDamage() => PullData(EOrderType.EOT_BearDamage);

    public void Back2Lobby() => NContainerGame.Instance?.Finished?.Invoke(m_pLevelEndData);

    public override void KeyBack() => Back2Lobby();

    protected override void Update()
    {
        // Tested before the clock moves on, so the frame that passes the longer time still runs
        // and leaves both shares at exactly 1.
        if (_elapsed > Math.Max(m_fSliderTweenTime, m_fValueTweenTime))
            return;

        _elapsed += Time.Delta;
        // With 1.5 s for the bar and 1 s for the number, 0.75 s puts the bar half way and the
        // number at three quarters.
        float filled = Math.Min(1, _elapsed / m_fSliderTweenTime), counted = Math.Min(1, _elapsed / m_fValueTweenTime);
        foreach (var column in (ReadOnlySpan<AnalysisColumn>)[m_pLeftGroup, m_pRightGroup, m_pMiddleGroup])
            column.Advance(filled, counted);
    }

    private void PullData(EOrderType type)
    {
        if (type == m_eOrderType)
            return;

        m_eOrderType = type;
        _elapsed = 0;
        Mark(m_pTabSpriteDamage, m_pTabLabelDamage, type == EOrderType.EOT_Damage);
        Mark(m_pTabSpriteCure, m_pTabLabelCure, type == EOrderType.EOT_Cure);
        Mark(m_pTabSpriteBearDamage, m_pTabLabelBearDamage, type == EOrderType.EOT_BearDamage);

        // In PvP both sides share one maximum, so bars compare across the columns; otherwise each
        // side is measured against its own best.
        var (own, other) = AnalysisData.Compare(NGlobal.MData, type, Mode.IsPVP, first: Mode is NAPVPState);
        // The left and middle columns show own, so it has to be the side of this actor.
        if (Mode.ThisActorSide == EActorSide.EAS_Defence)
            (own, other) = (other, own);
        if (Mode.IsPVP && (own.Count == 0 || other.Count == 0))
        {
            // It was over before anybody stood on the field.
            m_pTabGroup.SetActive(false);
            m_pLeftGroup.Node.SetActive(false);
            m_pRightGroup.Node.SetActive(false);
            return;
        }

        // Built from the enum's numbers: damage gives sj001, healing sj002 and damage borne sj003,
        // so reordering EOrderType would change the sprites.
        string colour = $"sj00{(int)type}";
        m_pLeftGroup.Show(own, colour);
        m_pRightGroup.Show(other, colour);
        m_pMiddleGroup.Show(own, colour);
    }

    /// <summary>
    /// Looks only at the first ID in monsterBoss and asks whether the defenders' statistics hold
    /// it; a missing map or an empty list gives false.
    /// </summary>
    private static bool HasMetBoss() => NGlobal.MapInfoList[Mode.Rules.LevelID]?.monsterBoss is [var boss, ..]
        && NGlobal.MData.DefenceStatisticDataDict.Values.Any(one => one.ActorID == boss);

    private static void Mark(Sprite tab, Label word, bool chosen)
    {
        tab.SpriteName = chosen ? ChosenTab : OtherTab;
        word.Alpha = chosen ? 1 : Faint;
    }
}
