using System.Numerics;

namespace Client.BattleView;

/// <summary>Introduces the two teams of each fight in the arena of three teams, or tells who has won it.</summary>
public sealed class NUIAPVPPerPhase : NViewBase
{
    private const float ScoreTime = 0.2f;
    private static readonly Vector3 ScoreAway = new(-400, 0, 0), ScoreShown = new(-288, 0, 0);

    /// <summary>Comes after a fight, not before.</summary>
    [Authored] public bool m_bEndPhasePanel { get; set; }
    [Authored] public ClipPlayer m_pAnim { get; set; } = null!;
    [Authored] public Label m_pPhaseCount { get; set; } = null!;
    [Authored] public ArenaSide attackSide { get; set; } = null!;
    [Authored] public ArenaSide defenceSide { get; set; } = null!;

    /// <summary>Stays at the edge during the fight.</summary>
    [Authored(Optional = true)] public Node? m_pScore { get; set; }
    [Authored(Optional = true)] public Sprite? m_pAttackScore { get; set; }
    [Authored(Optional = true)] public Sprite? m_pDefenceScore { get; set; }

    public override void OpenPanel(NIntent? data)
    {
        m_triggerIntro = false;
        base.OpenPanel(data);
        if (NGlobal.MBattleField.BattleFieldState is not NAPVPState arena)
            return;

        int attackWins = arena.AttackWins.Count(static won => won), defenceWins = arena.AttackWins.Count - attackWins;
        // While this panel loads, the battle goes on to the next fight.
        int fight = m_bEndPhasePanel ? arena.AttackWins.Count - 1 : arena.PhaseCount;
        TrioSide attackers = arena.SideOf(EActorSide.EAS_Attack, fight), defenders = arena.SideOf(EActorSide.EAS_Defence, fight);
        m_pPhaseCount.Text = NManagerLanguage.TextByKeyAndValue("apvp_phase_count", fight + 1);
        bool beasts = attackers.Beast?.ShenshouId > 0 || defenders.Beast?.ShenshouId > 0;
        Show(attackSide, attackers, arena.Record.Attacker, attackWins);
        Show(defenceSide, defenders, arena.Record.Defender, defenceWins);
        if (m_bEndPhasePanel)
        {
            attackSide.ShowResult(arena.AttackWins[^1]);
            defenceSide.ShowResult(!arena.AttackWins[^1]);
            NGlobal.BattleView.PlaySound("wincrown");
        }

        NGlobal.BattleView.PlaySound("roundstart");
        m_pAnim.Stop();
        m_pAnim.Play();
        m_pAttackScore?.SpriteName = $"Num{attackWins}";
        m_pDefenceScore?.SpriteName = $"Num{defenceWins}";
        if (m_pScore is null)
            return;

        Move.Stop(m_pScore);
        m_pScore.LocalPosition = ScoreAway;
        Move.To(m_pScore, ScoreShown, ScoreTime, local: true, delay: m_pAnim.States[0].Clip.Length);

        void Show(ArenaSide side, TrioSide team, ReplayPlayer? player, int wins) =>
            side.Show(player?.Name ?? "", team.Heroes, team.Beast, beasts, wins);
    }

    public void CloseScore()
    {
        if (m_pScore != null)
            Move.To(m_pScore, ScoreAway, ScoreTime, local: true);
    }
}
