using System.Numerics;

namespace Client.BattleView;

/// <summary>Counts the launches in which a boss still earns all stars.</summary>
public sealed partial class NUIPlayerControl
{
    private const float FlightTime = 1;
    private const float NextFlight = 0.2f;

    [Authored] public ClipPlayer rankNumAni { get; set; } = null!;
    [Authored] public Node m_RankText { get; set; } = null!;
    [Authored] public NNumberAnimation m_RankNum { get; set; } = null!;

    /// <summary>Carry the number from a boss's banner to its place here.</summary>
    [Authored] public NTweenPosControl[] m_TweenMoveNum { get; set; } = [];

    /// <summary>Shows how many launches are left.</summary>
    public void SetRankNum(int num, Color color)
    {
        m_RankText.SetActive(true);
        m_RankNum.InitNumber = num;
        m_RankNum.number.Color = color;
        if (num >= 1)
            return;

        m_RankNum.number.Text = "-";
        Jump();
    }

    /// <summary>Lets the number count up from none.</summary>
    public void SetTargetRankNum(int num, Color color)
    {
        if (num != 0)
            Jump();
        m_RankNum.InitNumber = 0;
        m_RankNum.TargetNumber = num;
        m_RankNum.number.Color = color;
    }

    /// <summary>Lets the number of launches fly in from a place on the screen.</summary>
    public void ReceiveRank(int launches, Color color, Double3 from)
    {
        var goal = (Vector3)m_RankNum.Node.LocalPosition;
        for (int i = 0; i < m_TweenMoveNum.Length; i++)
        {
            var ball = m_TweenMoveNum[i];
            Invoke(() =>
            {
                ball.Node.Position = from;
                ball.StartMoveByCurve(goal, FlightTime, Arrive);
            }, i * NextFlight);
        }

        void Arrive()
        {
            // The first turn may have begun before, and shows the number too.
            if (m_RankText.ActiveSelf)
            {
                Jump();
                return;
            }

            m_RankText.SetActive(true);
            SetTargetRankNum(launches, color);
        }
    }

    private void Jump()
    {
        rankNumAni.Stop();
        rankNumAni.Play("Ranklimit");
    }
}
