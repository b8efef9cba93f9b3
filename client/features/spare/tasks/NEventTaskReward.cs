namespace Client.Features;

/// <summary>One reward with its amount beside it; nothing for the type 0.</summary>
public sealed class NEventTaskReward : Component
{
    [Authored] public NCommonObject m_commonObject { get; set; } = null!;
    [Authored] public Label m_labelCount { get; set; } = null!;
    [Authored] public Widget m_widget { get; set; } = null!;

    public void Event(int awardType, int awardId, int awardCount)
    {
        m_widget.Alpha = awardType == 0 ? 0 : 1;
        if (awardType == 0)
            return;

        m_commonObject.CommonObject(awardType, awardId, 0);
        m_labelCount.Text = $"x{awardCount}";
    }
}
