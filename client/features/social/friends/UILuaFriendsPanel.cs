/*
 * Runs the friends view: a page each for friends, requests, search, gifts and blocked players.
 * Choose sets the page, draws what is already held through Show and then asks the server through
 * Ask, whose answers lead back to Show. Show rebuilds tabs, points, buttons and rows from Friends,
 * and the rows carry their own request callbacks. _told notes which pages were answered, so that
 * titles and texts about nobody wait for it. While the panel is enabled, Friends.Changed asks
 * again for the page in view.
 */
namespace Client.Features;

/// <summary>Friends and those who could be: a page for each thing to do with them.</summary>
public sealed class UILuaFriendsPanel : NViewBase
{
    private const string Take = "btn_positive";

    /// <summary>
    /// One shared record serves both for hearts already given and for wishes that are no longer
    /// open. Its callback is null, so it can't be pressed.
    /// </summary>
    private static readonly PlayerRowButton Sent = new("friend_heart_sent", null) { Icon = "ui_check" };

    /// <summary>The pages that the server has told about.</summary>
    private readonly HashSet<FriendsPage> _told = [];

    /// <summary>
    /// OpenPanel chooses this page again, so a panel object that is opened once more shows the page
    /// it was left on.
    /// </summary>
    private FriendsPage _page = FriendsPage.Friends;

    /// <summary>In the order of <see cref="FriendsPage"/>.</summary>
    [Authored] public NUIWidgetTab[] tab { get; set; } = [];
    /// <summary>
    /// Indexed by FriendsPage like the tabs. Show sets the points of Friends, Requests and Gifts,
    /// so the array must reach as far as these.
    /// </summary>
    [Authored] public Node[] point { get; set; } = [];
    [Authored] public Node[] page { get; set; } = [];

    [Authored] public Label count { get; set; } = null!;
    [Authored] public Label none { get; set; } = null!;
    [Authored] public Label taken { get; set; } = null!;
    [Authored] public Input input { get; set; } = null!;
    [Authored] public Button mask { get; set; } = null!;

    /// <summary>What is done to all on a page at once.</summary>
    [Authored] public Button giveAll { get; set; } = null!;
    [Authored] public Button takeAll { get; set; } = null!;
    [Authored] public Button refuseAll { get; set; } = null!;
    [Authored] public Button acceptAll { get; set; } = null!;
    [Authored] public Button askAll { get; set; } = null!;
    [Authored] public Button unblockAll { get; set; } = null!;

    private static NDataFriendsPackage Friends => NGlobal.MGame.FriendsPackage;
    private static List<string> Applicants => Friends.GetRequestFriendUserIds() ?? [];

    /// <summary>Nobody, if the last search was refused.</summary>
    private IReadOnlyCollection<KeyValuePair<string, PlayerInfoWithCard>> Strangers => _told.Contains(FriendsPage.Find) ? Friends.GetRecommendsFriends() : [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Choose(_page);
    }

    /// <summary>
    /// Only redraws from what Friends holds; unlike OpenPanel it asks the server for nothing.
    /// </summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        Show();
    }

    public void GiveAll() => Await(() => Friends.GiftHeartRequest(Friends.GetCanGiftHeartFriendUserIds(), _ => Show()));

    public void TakeAll()
    {
        // When isReceiveHeartBeyond holds, a tip takes the place of the request. A friend's own
        // row handles the same case with a button that has no callback.
        if (Friends.isReceiveHeartBeyond())
            Views.Tip("friend_hearts_full");
        else
            Await(() => Friends.ReceiveHeartRequest(Friends.GetCanReceiveHeartFriendUserIds(), _ => Show()));
    }

    public void AcceptAll() => Await(() => Friends.AgreedApplication(Applicants, _ => Show()));

    public void RefuseAll() => Await(() => Friends.RefusedApplication(Applicants, Show));

    public void Search() => Await(() => Ask(FriendsPage.Find));

    public void Others()
    {
        // Ask reads the input for its search text, so it has to be cleared before Search runs.
        input.Value = "";
        Search();
    }

    public void AskAll() => Await(() => Friends.RequestAllFriend(_ => Show()));

    /// <summary>
    /// Sends the opposite of the present setting, and does so without Await.
    /// </summary>
    public void Mask() => Friends.GetGiftListsRequest2(!Friends.IsMaskAskForGift, Show);

    public void Wish() => UILuaGiveAndAskForGiftPanel.Open(GiftToFriendType.AskFor);

    public void Give() => UILuaGiveAndAskForGiftPanel.Open(GiftToFriendType.Give);

    public void UnblockAll() => Await(() => Friends.DeleteAllBlackListRequest(_ => Show()));

    protected override void Awake()
    {
        base.Awake();
        input.Placeholder = Words("friend_name");
        // The index is cast to FriendsPage, so the tabs must stand in the enum's order. Each pass
        // has its own i, so each handler keeps its own page.
        foreach (var (i, one) in tab.Index())
            one.m_pOnClick = _ => Choose((FriendsPage)i);
    }

    protected override void OnEnable()
    {
        Friends.Changed += Reload;
        // The callback of Watch counts as an answer for the friends page: it marks the page as
        // told even while another is in view, but redraws only when friends are showing.
        StartRoutine(Friends.Watch(() =>
        {
            _told.Add(FriendsPage.Friends);
            if (_page == FriendsPage.Friends)
                Show();
        }));
    }

    /// <summary>
    /// Pairs with OnEnable; without it a disabled panel would go on reloading at each change, and
    /// enabling it again would add a second handler.
    /// </summary>
    protected override void OnDisable() => Friends.Changed -= Reload;

    private static string Words(string key, params object[] values) => NManagerLanguage.TextByKeyAndValue(key, values);

    /// <summary>Whoever taps something here waits for the chat's answer, or the next tap would go to what has moved there.</summary>
    private static void Await(Action ask) => NManagerNet.Instance.Await(ask);

    private static PlayerRowButton Asks(string word, Action? request) => new(word, request is null ? null : () => Await(request));

    /// <summary>
    /// Choosing the page that is already shown keeps its scroll position, so a change in the data
    /// doesn't throw the player back to the top.
    /// </summary>
    private void Reload() => NManagerNet.Instance.Look(() => Choose(_page));

    private void Choose(FriendsPage chosen)
    {
        // Each page begins with its first player, however far the last one was scrolled.
        if (chosen != _page)
            Node.GetBelow<ScrollView>()?.ResetPosition();
        // Set before Show, which reads it. Show comes before the request so that the page turns at
        // once with what is held, and is drawn again when the answer arrives.
        _page = chosen;
        Show();
        Await(() => Ask(chosen));
    }

    /// <summary>
    /// An answer marks the page it was asked for, not the one in view by then. If the player has
    /// moved from Requests to Gifts meanwhile, Requests is marked and Gifts is redrawn.
    /// </summary>
    private void Ask(FriendsPage about)
    {
        void Told()
        {
            _told.Add(about);
            Show();
        }

        switch (about)
        {
            case FriendsPage.Friends:
                Friends.GetFriendRequest(Told);
                break;
            case FriendsPage.Requests:
                Friends.GetRequestFriendRequest(Told);
                break;
            case FriendsPage.Find:
                // A refusal takes the mark away again. Strangers is then empty, so earlier results
                // vanish and askAll goes off, and since the page counts as not told, no text
                // claims that nobody was found.
                Friends.GetRecommendFriendRequest(input.Value.Trim(), Told, refused: () =>
                {
                    _told.Remove(about);
                    Show();
                });
                break;
            case FriendsPage.Gifts:
                Friends.GetGiftListsRequest(Told);
                break;
            case FriendsPage.Blocked:
                Friends.GetBlackListRequest(Told);
                break;
        }
    }

    /// <summary>
    /// Draws the whole panel and not just the current page, because an answer can also change the
    /// points on other tabs. It takes no arguments and reads its state anew, so it can end any
    /// request.
    /// </summary>
    private void Show()
    {
        foreach (var (i, one) in tab.Index())
            one.State = i == (int)_page;
        page.ShowOnly((int)_page);
        point[(int)FriendsPage.Friends].SetActive(Friends.IsCanReceiveHeart);
        point[(int)FriendsPage.Requests].SetActive(Friends.IsHaveFriendApplication);
        point[(int)FriendsPage.Gifts].SetActive(Friends.IsCanReceiveGift || Friends.IsHaveAskForGift);
        taken.Text = $"{Friends.ReceivedHeart}/{Friends.MaxReceiveHeart}";
        giveAll.IsEnabled = Friends.GetCanGiftHeartFriendUserIds().Count > 0;
        takeAll.IsEnabled = Friends.GetCanReceiveHeartFriendUserIds().Count > 0;
        refuseAll.IsEnabled = acceptAll.IsEnabled = Friends.IsHaveApplication();
        // Strangers is empty unless Find is in _told, so this stays off until a search was
        // answered, whatever GetCanApplyFriendsCount says.
        askAll.IsEnabled = Strangers.Count > 0 && Friends.GetCanApplyFriendsCount() > 0;
        unblockAll.IsEnabled = Friends.GetBlackListCount() > 0;
        // The switch shows the reverse of the flag: it looks on while asking for gifts isn't
        // masked.
        mask.NormalSprite = Friends.IsMaskAskForGift ? "switch_off" : "switch_on";

        // Each arm gives the rows, the title and the text key for an empty page, with a null list
        // read as an empty one. For a search the key depends on the input: with something typed it
        // is friend_none_found, otherwise friend_none_around. The last arm serves the friends
        // page.
        var (players, title, nobody) = _page switch
        {
            FriendsPage.Requests => (Friends.GetRequestFriends()?.ConvertAll(Applicant) ?? [], Words("friend_requests", Applicants.Count), "friend_none_asks"),
            FriendsPage.Find => ([.. Strangers.Select(Found)], "", input.Value.Length > 0 ? "friend_none_found" : "friend_none_around"),
            FriendsPage.Gifts => (Friends.GetGiftMessages().ConvertAll(Gift), Words("friend_wishes"), "friend_none_gave"),
            FriendsPage.Blocked => (
                Friends.GetBlackList()?.ConvertAll(Blocked) ?? [], Words("friend_blocked", Friends.GetBlackListCount(), Friends.MaxBlackListCount),
                "friend_none_blocked"),
            _ => (Friends.GetFriends()?.ConvertAll(Friend) ?? [], Words("friend_count", Friends.GetFriendsCount(), Friends.MaxFriendCount), "friend_none"),
        };
        // Before the first answer an empty list only means that nothing is known yet, so the title
        // and the text about nobody are held back. Rows that are already there are pushed all the
        // same.
        bool isTold = _told.Contains(_page);
        count.Text = isTold ? title : "";
        none.Node.SetActive(isTold && players.Count == 0);
        none.Text = Words(nobody);
        Push("_players", players);
    }

    /// <summary>
    /// The first button is missing when isReceiveHeart is set; otherwise it is shown, but without a
    /// callback while isReceiveHeartBeyond holds. The second turns into Sent once isGiftHeart is
    /// set.
    /// </summary>
    private PlayerRow Friend(ContentMsg player) => PlayerRow.Friend(player) with
    {
        First = player.isReceiveHeart ? null
            : Asks("friend_heart_take", Friends.isReceiveHeartBeyond() ? null : () => Friends.ReceiveHeartRequest([player.Key], _ => Show())) with
            {
                Icon = "cur_heart",
                Look = Take,
            },
        Second = player.isGiftHeart ? Sent
            : Asks("friend_heart_give", () => Friends.GiftHeartRequest([player.Key], _ => Show())) with { Icon = "cur_heart" },
    };

    /// <summary>
    /// Sends the same requests as RefuseAll and AcceptAll, with a single key in the list.
    /// </summary>
    private PlayerRow Applicant(ContentMsg player) => PlayerRow.Of(player) with
    {
        First = Asks("friend_refuse", () => Friends.RefusedApplication([player.Key], Show)),
        Second = Asks("friend_accept", () => Friends.AgreedApplication([player.Key], _ => Show())) with { Look = Take },
    };

    /// <summary>
    /// The relation decides the button: 2 gives none, 1 gives friend_asked without a callback, and
    /// 0 or any other number gives friend_add. The player's key comes from the pair.
    /// </summary>
    private PlayerRow Found(KeyValuePair<string, PlayerInfoWithCard> found)
    {
        var player = found.Value;
        return new(found.Key, player.NickName, player.Icon, player.Iconkuang, player.Level)
        {
            Line = Words("friend_power", player.FightingNum),
            Second = (RelationType)player.FriendRelationWithMe switch
            {
                RelationType.Friend => null,
                RelationType.HaveApplied => new("friend_asked", null),
                _ => Asks("friend_add", () => Friends.RequestFriend(found.Key, _ => Show())),
            },
        };
    }

    private PlayerRow Gift(GiftMessage gift)
    {
        bool isWish = gift.Type == (int)GiftToFriendType.AskFor;
        bool isOpen = NDataFriendsPackage.IsOpen(gift);
        // The product's text comes first, then the item's name, and an empty text if neither is
        // known. A price is added only to a wish that is still open and whose item is in the game
        // data.
        string thing = NGlobal.ProductList.ProductInfoByProductId(gift.ProductId)?.Desc1 ?? NGlobal.SysItemInfoList[gift.PackageId]?.Name ?? "";
        if (isWish && isOpen && NGlobal.SysItemInfoList[gift.PackageId] is { } wished)
            thing = Words("friend_wish_price", thing, wished.RMBValue);
        // Four cases for the button: an open wish can be granted and an open gift taken, while a
        // closed wish shows Sent and a closed gift has no button.
        return new(ChatForm.Player(NGlobal.MGame.ZoneID, gift.FromUserId), gift.NickName, gift.Icon, gift.Iconkuang, gift.Level)
        {
            Line = Words(isWish ? "friend_wishes_for" : "friend_has_sent", thing),
            Second = !isOpen ? (isWish ? Sent : null)
                : isWish ? new("friend_grant", () => Grant(gift))
                : new("friend_heart_take", () => Receive(gift)) { Look = Take },
        };
    }

    /// <summary>
    /// Answers a wish by sending its own package and product as a Give under the wish's GiftId.
    /// Friends hears of it only on success; the redraw comes either way.
    /// </summary>
    private void Grant(GiftMessage wish) =>
        Friends.AskForOrSendGiftRequest(wish.FromUserId, wish.GiftId, wish.PackageId, GiftToFriendType.Give, wish.ProductId, (sent, _) =>
        {
            if (sent)
                Friends.GiftGiveSuccess(wish.FromUserId);
            Show();
        });

    /// <summary>
    /// GiftReceiveSuccess is called before Show, so whatever it changes in Friends is there when
    /// the rows are rebuilt.
    /// </summary>
    private void Receive(GiftMessage gift) => Friends.ReceiveGiftRequest(gift.GiftId, taken =>
    {
        if (taken)
            Friends.GiftReceiveSuccess(gift.GiftId, gift.FromUserId);
        Show();
    });

    private PlayerRow Blocked(ContentMsg player) => PlayerRow.Of(player) with
    {
        Second = Asks("friend_unblock", () => Friends.DeleteBlackListRequest([player.Key], _ => Show())),
    };
}
