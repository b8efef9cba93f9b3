namespace Client.Ui;

/// <summary>A fixed number of slots for rewards with their names below.</summary>
public sealed class RewardSlots : Component
{
    [Authored] public Node[] slots { get; set; } = [];

    public void Show(IReadOnlyList<NRewardItemData> rewards)
    {
        for (int i = 0; i < slots.Length; i++)
        {
            slots[i].SetActive(i < rewards.Count);
            if (i < rewards.Count)
                slots[i].Child("name")!.Get<Label>()!.Text = slots[i].GetBelow<NCommonObject>()!.ShowReward(rewards[i].AwardType, rewards[i].AwardId, rewards[i].AwardCount);
        }
    }
}
