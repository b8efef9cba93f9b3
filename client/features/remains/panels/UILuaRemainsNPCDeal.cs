/*
 * Runs a barter of the player's items for the trader's. A tap on a slot ends in Choose, which
 * raises one count in _wanted or _offered and calls Draw; that fills both rows again, gives the
 * filled slots new actions and pushes both totals. Deal weighs the totals and shows a tip, asks
 * first or goes straight to Exchange. Forget empties both choices, on opening and as the callback
 * of the request.
 */
namespace Client.Features;

/// <summary>A trader of the remains takes things for things, as long as he doesn't lose by it. A tap chooses one more.</summary>
public sealed class UILuaRemainsNPCDeal : NViewBase
{
    private readonly Dictionary<int, int> _wanted = [];
    private readonly Dictionary<int, int> _offered = [];

    /// <summary>What a tap on each slot does.</summary>
    private readonly Dictionary<NUIWidgetStuff, Action> _taps = [];

    [Authored] public NUIWidgetStuff[] goods { get; set; } = [];
    [Authored] public NUIWidgetStuff[] own { get; set; } = [];
    [Authored] public Node soldOut { get; set; } = null!;

    private static NManagerRemainsTerrain? Map => NGlobal.MRemainsTerrain;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Forget();
    }

    public void Forget()
    {
        _wanted.Clear();
        _offered.Clear();
        Draw();
    }

    public void Deal()
    {
        // With goods for 100 and four things at 40 each, the surplus is 60: one of them could be
        // kept, so the player is asked. With three it is 20, less than any of them, and the
        // exchange goes ahead.
        int surplus = Worth(_offered, selling: true) - Worth(_wanted, selling: false);
        if (_wanted.Count == 0)
            Views.Tip("remains_choose_goods");
        else if (surplus < 0)
            Views.Tip("remains_offer_more");
        else if (_offered.Keys.Any(item => Value(item, selling: true) <= surplus))
            Views.Ask(NManagerLanguage.TextByKeyAndValue("remains_offer_less"), EMessageType.EMT_TWOBTN, Exchange);
        else
            Exchange();
    }

    protected override void Start()
    {
        // The handlers are added once and look up the action at the moment of the tap, so Fill can
        // replace it on each draw without adding another handler.
        foreach (var slot in goods.Concat(own))
            EventListener.Get(slot.Node).Click += _ => _taps[slot]();
    }

    private static int Value(int item, bool selling) =>
        NGlobal.SysItemInfoList[item] is { } info ? selling ? info.NPC_Buy : info.NPC_Price : 0;

    private static int Worth(Dictionary<int, int> things, bool selling) => things.Sum(thing => thing.Value * Value(thing.Key, selling));

    private static IEnumerable<CommonReward> Rewards(Dictionary<int, int> things) =>
        things.Select(static thing => new CommonReward { Type = (int)CommonAwardType.ITEM, Id = thing.Key, Count = thing.Value });

    private void Exchange() =>
        NRequest.EventDealWithShopRequest(Rewards(_wanted), Rewards(_offered), NGlobal.MGame.RemainsPackage.LevelId, Forget);

    private void Draw()
    {
        Fill(goods, _wanted, (Map?.NpcShopRewards ?? []).Select(static reward => (reward.Id, reward.Count)));
        // Things worth nothing must stay out, or Deal would find one to spare in any deal that is
        // covered. Since Fill cuts off what exceeds the slots, the sorting keeps the dearest in
        // view.
        Fill(own, _offered, NGlobal.MGame.StuffInfoPackage.GetStuffInfos()
            .Where(static stack => Value(stack.ItemId, selling: true) > 0).OrderByDescending(static stack => Value(stack.ItemId, selling: true))
            .Select(static stack => (stack.ItemId, stack.Count)));
        // Must come after Fill, which leaves the first slot active exactly when there is something
        // to sell.
        soldOut.SetActive(!goods[0].Node.ActiveSelf);
        Push("_wantedWorth", Worth(_wanted, selling: false));
        Push("_offeredWorth", Worth(_offered, selling: true));
    }

    private void Fill(NUIWidgetStuff[] slots, Dictionary<int, int> chosen, IEnumerable<(int Item, int Count)> things)
    {
        var rows = things.Take(slots.Length).ToArray();
        for (int i = 0; i < slots.Length; i++)
        {
            var slot = slots[i];
            slot.Node.SetActive(i < rows.Length);
            if (i >= rows.Length)
                continue;

            var (item, count) = rows[i];
            int taken = chosen.GetValueOrDefault(item);
            slot.SetItemId(item, count);
            slot.Node.Child("chosen")!.Get<Label>()!.Text = taken == 0 ? "" : $"{taken}/{count}";
            _taps[slot] = () => Choose(chosen, item, count);
        }
    }

    private void Choose(Dictionary<int, int> chosen, int item, int count)
    {
        // Taps on a stack of 3 count 1, 2, 3 and then stay at 3; Forget is the way back to none.
        chosen[item] = Math.Min(count, chosen.GetValueOrDefault(item) + 1);
        Draw();
    }
}
