namespace Client.Features;

/// <summary>A small task: either its reward waits, or there is a way to what must be done.</summary>
public sealed class NMessionItem : NUIWidgetItem
{
    private const string DoWhatItAsksFirst = "2024";

    [Authored] public Node m_GetAwardPanel { get; set; } = null!;
    [Authored] public Node m_NoAwardGotoPanel { get; set; } = null!;
    [Authored] public Label m_QuantityCompletion { get; set; } = null!;
    [Authored] public bool m_IsAward { get; set; }

    public bool IsCanAward(int curValue, int maxValue) => m_IsAward = curValue >= maxValue;

    public void GetQuantityCompletion(int curValue, int maxValue) => m_QuantityCompletion.Text = $"{curValue} / {maxValue}";

    public void OnClickNoAward() => Views.Tip(DoWhatItAsksFirst);

    /// <summary>Buttons may name it; what it takes is up to the panel.</summary>
    public void OnClickGetAward() { }

    protected override void Awake() => (m_IsAward ? m_GetAwardPanel : m_NoAwardGotoPanel).SetActive(true);
}
