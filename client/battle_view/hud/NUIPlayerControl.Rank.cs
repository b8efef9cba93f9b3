using System.Numerics;

namespace Client.BattleView;

/// <summary>Counts the launches in which a boss still earns all stars.</summary>
public sealed partial class NUIPlayerControl
{
    private const float FlightTime = 1;
    private const float NextFlight = 0.2f;

    private static readonly Color Few = new(255, 0, 0), Some = new(255, 235, 4), Many = new(0, 255, 0);

    private bool _arriving;

    [Authored] public ClipPlayer rankNumAni { get; set; } = null!;
    [Authored] public Node m_RankText { get; set; } = null!;
    [Authored] public NNumberAnimation m_RankNum { get; set; } = null!;

    /// <summary>Carry the number from a boss's banner to its place here.</summary>
    [Authored] public NTweenPosControl[] flight { get; set; } = [];

    /// <summary>Shows how many launches are left.</summary>
    public void SetRankNum(int left)
    {
        var number = m_RankNum.number;
        number.Color = left < 4 ? Few : left < 6 ? Some : Many;
        if (_arriving)
            return;

        m_RankText.SetActive(true);
        m_RankNum.InitNumber = left;
        if (left >= 1)
            return;

        number.Text = "-";
        Jump();
    }

    /// <summary>Lets the number of launches fly in from a place on the screen.</summary>
    public void ReceiveRank(int launches, Double3 from)
    {
        _arriving = true;
        var goal = (Vector3)m_RankNum.Node.LocalPosition;
        for (int i = 0; i < flight.Length; i++)
        {
            var ball = flight[i];
            Invoke(() =>
            {
                ball.Node.Position = from;
                ball.StartMoveByCurve(goal, FlightTime, () => Arrive(launches));
            }, i * NextFlight);
        }
    }

    private void Arrive(int launches)
    {
        if (_arriving)
        {
            _arriving = false;
            m_RankText.SetActive(true);
            m_RankNum.number.Color = Many;
            m_RankNum.InitNumber = 0;
            m_RankNum.TargetNumber = launches;
        }

        Jump();
    }

    private void Jump()
    {
        rankNumAni.Stop();
        rankNumAni.Play("Ranklimit");
    }
}
