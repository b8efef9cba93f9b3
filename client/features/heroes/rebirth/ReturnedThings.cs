namespace Client.Features;

/// <summary>A row of things that come back for one way in which a hero has grown.</summary>
public sealed class ReturnedThings : Component
{
    [Authored] public Label title { get; set; } = null!;
    [Authored] public RewardScroll things { get; set; } = null!;

    /// <param name="name">The key of the way's name.</param>
    public void Show(string name, IEnumerable<CommonItem> items)
    {
        title.Text = NManagerLanguage.TextByKeyAndValue(name);
        things.Show([.. items.Select(NRewardItemData.Of)]);
    }
}
