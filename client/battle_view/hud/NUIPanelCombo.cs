namespace Client.BattleView;

/// <summary>Counts the hits of a turn and what they have done, the seconds that a timed fight has left, and the launches of a practice.</summary>
public sealed class NUIPanelCombo : Component
{
    private const float TurnTime = 0.55f;
    private const float TimerTime = 0.5f;
    private const float Away = -240;

    private EBFTState side;
    private int m_iComboSum;

    /// <summary>How long the count stays without a new hit.</summary>
    [Authored] public float m_fDuration { get; set; } = 1;
    [Authored] public ClipPlayer comboObj { get; set; } = null!;

    /// <summary>The digits of the hits, the ones first.</summary>
    [Authored] public Sprite[] m_pSprites { get; set; } = [];

    /// <summary>What the names of the digits' sprites begin with.</summary>
    [Authored] public string m_sSpriteName { get; set; } = "";
    [Authored] public Label hitsWord { get; set; } = null!;
    [Authored] public NNumberAnimation damageLabel { get; set; } = null!;

    /// <summary>Comes in from the left.</summary>
    [Authored] public Node timerObj { get; set; } = null!;
    [Authored] public Node turnObj { get; set; } = null!;

    /// <summary>Counts more hits, and lets the sum of their damage roll up.</summary>
    public void SetCombo(int iNum)
    {
        // Whoever has the next turn counts anew.
        if (side != NGlobal.BFTurnState.BFTState)
            Clear();
        side = NGlobal.BFTurnState.BFTState;
        m_iComboSum += iNum;
        ShowHits();
        hitsWord.Text = NManagerLanguage.TextByKeyAndValue(m_iComboSum == 1 ? "battle_hit" : "battle_hits");
        comboObj.Node.SetActive(true);
        // Hits that follow quickly would keep the number where it began.
        damageLabel.StopAnimation(istarget: true);
        damageLabel.TargetNumber = (int)(NContainerGame.Instance?.hitAllNumber ?? 0);
        comboObj.Stop();
        comboObj.Play();
        CancelInvoke(Hide);
        Invoke(Hide, m_fDuration);
    }

    public void Hide()
    {
        comboObj.Node.SetActive(false);
        Clear();
        NContainerGame.Instance?.hitAllNumber = 0;
    }

    public void InitPvpTimer(int seconds)
    {
        SetPvpTimer(seconds);
        ComeIn(timerObj, TimerTime, Ease.Linear);
    }

    public void SetPvpTimer(int seconds) => Get<NTreeRoot>()!.Push("_pvpTimer", seconds);

    public void ClosePvpTimer() => Move.To(timerObj, timerObj.LocalPosition with { X = Away }, TimerTime, Ease.Linear, local: true);

    public void InitTurn() => ComeIn(turnObj, TurnTime, Ease.ExpoOut);

    public void UpdateTurnCount(int turnCount) => Get<NTreeRoot>()!.Push("_turnCount", turnCount);

    private void Clear()
    {
        m_iComboSum = 0;
        damageLabel.SetNull();
    }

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

    private static void ComeIn(Node counter, float seconds, Ease ease)
    {
        counter.LocalPosition = counter.LocalPosition with { X = Away };
        counter.SetActive(true);
        Move.To(counter, counter.LocalPosition with { X = 0 }, seconds, ease, local: true);
    }
}
