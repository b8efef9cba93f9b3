namespace Client.Features;

/// <summary>A thing that something costs, with how many the player has of it. A tap tells where to get it.</summary>
public sealed class PriceThing : Component
{
    private int _item;

    [Authored] public NUIWidgetStuff thing { get; set; } = null!;
    [Authored] public Label count { get; set; } = null!;

    /// <summary>Shows the things of a price, each in a place of its own.</summary>
    public static void Show(PriceThing[] places, IReadOnlyList<NRewardItemData>? price)
    {
        for (int i = 0; i < places.Length; i++)
            places[i].Show(price?.ElementAtOrDefault(i));
    }

    /// <summary>The first part of a price that the bag has too little of.</summary>
    public static NRewardItemData? Missing(IEnumerable<NRewardItemData> price) => price.FirstOrDefault(part => Held(part.AwardId) < part.AwardCount);

    /// <summary>Tells where to get what is missing of a price.</summary>
    /// <returns>Whether anything is.</returns>
    public static bool ShowWayTo(IEnumerable<NRewardItemData> price)
    {
        if (Missing(price) is not { } missing)
            return false;

        ShowWayTo(missing.AwardId);
        return true;
    }

    public static void ShowWayTo(int item) => NContainerLobby.Instance?.CallScript("OpenItemFrom", item);

    protected override void Awake() => EventListener.Get(thing.Node).Click += _ => ShowWayTo(_item);

    private static int Held(int item) => NGlobal.MGame.StuffInfoPackage.ItemCount(item);

    private void Show(NRewardItemData? price)
    {
        Node.SetActive(price != null);
        if (price is null)
            return;

        _item = price.AwardId;
        thing.SetItemId(_item, isLittle: false);
        count.Text = $"{(Held(_item) >= price.AwardCount ? "[00FF00]" : "[FF0000]")}{Held(_item)}/{price.AwardCount}";
    }
}
