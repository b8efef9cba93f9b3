/*
 * Fills both sides of the arena panel from the values of an intent, then plays a sound and
 * restarts the panel's animation. OpenPanel does so if it gets an intent, and OnRefresh can do it
 * again with new values. With m_bEndPhasePanel set, the result of the fight is added. A score,
 * where the panel has one, slides in after the animation and leaves through CloseScore.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>Introduces the two teams of each fight in the arena of three teams, or tells who has won it.</summary>
public sealed class NUIAPVPPerPhase : NViewBase
{
    private const float ScoreTime = 0.2f;
    private static readonly Vector3 ScoreAway = new(-360, 0, 0), ScoreShown = new(-288, 0, 0);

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
        if (data != null)
            OnRefresh(data);
    }

    public void OnRefresh(NIntent pData)
    {
        int attackWins = pData.Value<int>("AttackWinCount"), defenceWins = pData.Value<int>("DefenceWinCount");
        OwnedShenShouInfo? attackBeast = pData.Value<OwnedShenShouInfo>("ShenShouAttackInfos"), defenceBeast = pData.Value<OwnedShenShouInfo>("ShenShouDefenceInfos");
        // A beast on either side sets this for both, so the two rows are told the same; a missing
        // beast counts as none.
        bool beasts = attackBeast?.ShenshouId > 0 || defenceBeast?.ShenshouId > 0;
        // PhaseCount counts from 0, so 0 is shown as 1.
        m_pPhaseCount.Text = NManagerLanguage.TextByKeyAndValue("apvp_phase_count", pData.Value<int>("PhaseCount") + 1);
        Show(attackSide, "AttackName", "AttackInfos", attackBeast, attackWins);
        Show(defenceSide, "DefenceName", "DefenceInfos", defenceBeast, defenceWins);
        if (m_bEndPhasePanel)
        {
            bool attackWin = pData.Value<bool>("AttackWin");
            // Has to follow Show, which ends with ShowResult(null) and would wipe the result.
            attackSide.ShowResult(attackWin);
            defenceSide.ShowResult(!attackWin);
            NGlobal.BattleView.PlaySound("wincrown");
        }

        NGlobal.BattleView.PlaySound("roundstart");
        m_pAnim.Stop();
        m_pAnim.Play();
        m_pAttackScore?.SpriteName = $"Num{attackWins}";
        m_pDefenceScore?.SpriteName = $"Num{defenceWins}";
        if (m_pScore is null)
            return;

        // A move still under way could otherwise go on shifting the node after it is put back.
        Move.Stop(m_pScore);
        m_pScore.LocalPosition = ScoreAway;
        // Waits for the length of the first clip, then covers the 72 units from -360 to -288 in
        // 0.2 s.
        Move.To(m_pScore, ScoreShown, ScoreTime, local: true, delay: m_pAnim.States[0].Clip.Length);

        void Show(ArenaSide side, string name, string team, OwnedShenShouInfo? beast, int wins) =>
            side.Show(pData.Value<string>(name) ?? "", pData.Value<IReadOnlyList<OwnedCardInfo>>(team) ?? [], beast, beasts, wins);
    }

    public void CloseScore()
    {
        if (m_pScore != null)
            Move.To(m_pScore, ScoreAway, ScoreTime, local: true);
    }
}
