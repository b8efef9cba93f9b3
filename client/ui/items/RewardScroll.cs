namespace Client.Ui;

/// <summary>Any number of rewards, in rows that scroll when there are many.</summary>
public sealed class RewardScroll : Component
{
    private readonly List<NCommonObject> _slots = [];

    [Authored] public ScrollView list { get; set; } = null!;
    [Authored] public Layout rows { get; set; } = null!;

    /// <summary>Copied for each reward.</summary>
    [Authored] public Node slot { get; set; } = null!;

    public void Show(IReadOnlyList<NRewardItemData> rewards)
    {
        while (_slots.Count < rewards.Count)
            _slots.Add(slot.Clone(rows.Node).Get<NCommonObject>()!);

        NCommonObject.Show(_slots, rewards);
        rows.RepositionNow();
        list.ResetPosition();
    }
}
