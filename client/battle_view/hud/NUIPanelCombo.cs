using System.Numerics;

namespace Client.BattleView;

/// <summary>Counts the hits of a turn and what they have done, the seconds that a timed fight has left, and the launches of a practice.</summary>
public sealed class NUIPanelCombo : Component
{
    private const float TimerTime = 0.5f;
    private static readonly Vector3 Away = new(-240, 0, 0);

    private EBFTState side;
    private int m_iComboSum;

    /// <summary>How long the count stays without a new hit.</summary>
    [Authored] public float m_fDuration { get; set; } = 1;
    [Authored] public ClipPlayer comboObj { get; set; } = null!;

    /// <summary>The digits of the hits, the ones first.</summary>
    [Authored] public Sprite[] m_pSprites { get; set; } = [];

    /// <summary>What the names of the digits' sprites begin with.</summary>
    [Authored] public string m_sSpriteName { get; set; } = "combo";
    [Authored] public Label hitsWord { get; set; } = null!;
    [Authored] public Label damageLabel { get; set; } = null!;

    /// <summary>Comes in from the left.</summary>
    [Authored] public Node timerObj { get; set; } = null!;
    [Authored] public Node turnObj { get; set; } = null!;

    /// <summary>What the hits that are counted have done.</summary>
    public float Damage { get; private set; }

    public void Add(float damage)
    {
        // Whoever has the next turn counts anew.
        if (side != NGlobal.BFTurnState.BFTState)
            Hide();
        side = NGlobal.BFTurnState.BFTState;
        m_iComboSum++;
        // As much as the number over the one who was hit, so that the sum agrees.
        Damage += MathF.Truncate(MathF.Abs(damage));
        ShowHits();
        hitsWord.Text = NManagerLanguage.TextByKeyAndValue(m_iComboSum == 1 ? "battle_hit" : "battle_hits");
        damageLabel.Text = $"{Damage:N0}";
        comboObj.Node.SetActive(true);
        comboObj.Stop();
        comboObj.Play();
        CancelInvoke(Hide);
        Invoke(Hide, m_fDuration);
    }

    public void InitPvpTimer(int seconds)
    {
        SetPvpTimer(seconds);
        ComeIn(timerObj);
    }

    public void SetPvpTimer(int seconds) => Get<NTreeRoot>()!.Push("_pvpTimer", seconds);

    public void ClosePvpTimer() => Move.To(timerObj, Away, TimerTime, local: true);

    public void InitTurn() => ComeIn(turnObj);

    public void UpdateTurnCount(int turnCount) => Get<NTreeRoot>()!.Push("_turnCount", turnCount);

    private void ShowHits()
    {
        int rest = m_iComboSum;
        foreach (var digit in m_pSprites)
        {
            digit.Node.SetActive(rest > 0);
            digit.SpriteName = m_sSpriteName + (rest % 10).AsText();
            rest /= 10;
        }
    }

    private static void ComeIn(Node counter)
    {
        counter.LocalPosition = Away;
        counter.SetActive(true);
        Move.To(counter, Vector3.Zero, TimerTime, local: true);
    }

    public void Hide()
    {
        comboObj.Node.SetActive(false);
        (m_iComboSum, Damage) = (0, 0);
    }
}
