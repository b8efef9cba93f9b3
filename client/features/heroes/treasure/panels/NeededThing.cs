namespace Client.Features;

/// <summary>A thing that a step uses up, and how many of it are there. A tap tells where it is found.</summary>
public sealed class NeededThing : NUIWidget
{
    private NRewardItemData? _thing;

    [Authored] public Picture icon { get; set; } = null!;
    [Authored] public Sprite quality { get; set; } = null!;
    [Authored] public Label count { get; set; } = null!;

    public void Show(NRewardItemData? thing)
    {
        _thing = thing;
        Node.SetActive(thing != null);
        if (thing is null || NGlobal.SysItemInfoList[thing.AwardId] is not { } item)
            return;

        int owned = NDataTreasurePackage.Owned(thing);
        NManagerGame.LoadStuffIcon(item.ResourceName, picture => icon.Texture = picture);
        quality.SpriteName = NManagerGame.QualityNameByInt(item.Quality);
        count.Text = owned < thing.AwardCount ? $"[FF0000]{owned}[FFFFFF]/{thing.AwardCount}" : $"{owned}/{thing.AwardCount}";
    }

    /// <summary>Leads to where more of it comes from.</summary>
    public static void LeadTo(NRewardItemData thing)
    {
        // Coins come from nowhere else.
        if (thing.AwardType == (int)CommonAwardType.TREASURE_CURRENCY)
            Views.Over(UILuaTreasureItemBreakDownPanel.Name);
        else
            NContainerLobby.Instance?.CallScript("OpenItemFrom", thing.AwardId);
    }

    protected internal override void OnClick()
    {
        base.OnClick();
        if (_thing != null)
            LeadTo(_thing);
    }
}
