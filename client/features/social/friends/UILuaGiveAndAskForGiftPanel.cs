namespace Client.Features;

/// <summary>Chooses a gift and the friend who gets it, or is asked for it.</summary>
public sealed class UILuaGiveAndAskForGiftPanel : NViewBase
{
    private const string Name = "UILuaGiveAndAskForGiftPanel";

    private GiftToFriendType _type;
    private int _chosen;

    /// <summary>What a friend is to be sent from the store; "" for the things shown here.</summary>
    private string _pack = "";

    [Authored] public Label title { get; set; } = null!;
    [Authored] public NUIWidgetStuff[] thing { get; set; } = [];
    [Authored] public Node frame { get; set; } = null!;

    /// <summary>Stands for a pack from the store.</summary>
    [Authored] public Node parcel { get; set; } = null!;
    [Authored] public Label price { get; set; } = null!;
    [Authored] public Label none { get; set; } = null!;

    private static NDataFriendsPackage Friends => NGlobal.MGame.FriendsPackage;

    /// <summary>What friends can give each other: useful things that diamonds buy.</summary>
    private static List<NSysItemInfo> Gifts =>
        NGlobal.SysItemInfoList.ElementList.FindAll(item => item.Type == (int)EItemType.EST_Consume && item.CanBuy);

    public static void Open(GiftToFriendType type) => Views.Replace(Name, NIntent.With((Name, type)));

    /// <param name="data">With "_pack" for the product that a friend shall have.</param>
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _pack = data?.Value<string>("_pack") ?? "";
        _type = data?.HaveKey(Name) == true ? data.Value<GiftToFriendType>(Name) : GiftToFriendType.Give;
        title.Text = NManagerLanguage.TextByKeyAndValue(_type == GiftToFriendType.Give ? "gift_give" : "gift_wish");
        foreach (var (i, gift) in Gifts.Take(thing.Length).Index())
            thing[i].SetItemId(gift.ID, 1);
        foreach (var one in thing)
            one.Node.SetActive(_pack.Length == 0);
        frame.SetActive(_pack.Length == 0);
        parcel.SetActive(_pack.Length > 0);
        Choose(0);
    }

    /// <summary>A friend may have been parted with meanwhile.</summary>
    public override void RefreshPanel() => Choose(_chosen);

    protected override void Awake()
    {
        base.Awake();
        foreach (var (i, one) in thing.Index())
            EventListener.Get(one.Node).Click += _ => Choose(i);
    }

    protected override void OnEnable() => Friends.Changed += RefreshPanel;

    protected override void OnDisable() => Friends.Changed -= RefreshPanel;

    private void Choose(int gift)
    {
        _chosen = gift;
        frame.LocalPosition = thing[gift].Node.LocalPosition;
        price.Text = NGlobal.ProductList.ProductInfoByProductId(_pack) is { } pack
            ? NManagerLanguage.TextByKeyAndValue("name_colon", pack.Desc1, NDataProductPackage.GetFormatPriceByProductId(_pack))
            : NManagerLanguage.TextByKeyAndValue("gift_price", Gifts[gift].RMBValue);
        price.Node.SetActive(_type == GiftToFriendType.Give);
        var friends = Friends.GetFriends() ?? [];
        none.Node.SetActive(friends.Count == 0);
        Push("_players", friends.ConvertAll(friend => PlayerRow.Friend(friend) with
        {
            // Whoever has granted a wish can be asked again.
            Second = new(_type == GiftToFriendType.Give ? "friend_heart_give" : Friends.IsHasAskFor(friend.userId) ? "friend_asked" : "gift_ask", () => Send(friend)),
        }));
    }

    private void Send(ContentMsg friend)
    {
        if (_pack.Length > 0)
        {
            Views.Back();
            NGlobal.MGame.ProductPackage.Buy2(_pack, friend.userId, 0, static () => NContainerLobby.Instance?.RefreshCurrentView());
            return;
        }

        Friends.AskForOrSendGiftRequest(friend.userId, 0, Gifts[_chosen].ID, _type, null, (sent, _) =>
        {
            if (sent && _type == GiftToFriendType.Give)
                Friends.GiftGiveSuccess(friend.userId);
            NContainerLobby.Instance?.BackView();
            Views.Tip(!sent ? "gift_refused" : _type == GiftToFriendType.Give ? "gift_sent" : "gift_wished");
        });
    }
}
