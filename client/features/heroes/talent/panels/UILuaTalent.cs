/*
 * Runs the talent page: it draws one tree at a time, keeps the chosen talent and asks for points
 * or a higher quality. The choice lives in _tree and _place alone; Tree, Talent, TalentId and
 * Costs are worked out from them at each use. Opening the page or switching trees goes through
 * Choose, and a click on a talent sets _place; both end in Show, which redraws the tree and then
 * the foot. The buttons either send a request or tell what stands in the way, and Grown redraws
 * after a success.
 */
using System.Globalization;

namespace Client.Features;

/// <summary>The trees of talents, which grow upwards. The chosen talent is told of at the foot.</summary>
public sealed class UILuaTalent : NViewBase
{
    private static readonly Color Closed = new(111, 143, 146);

    private ETalentSubType _tree = ETalentSubType.TALENT_ATTACK;
    /// <summary>
    /// Indexes both Tree and talents, so the authored places must stand in the order of the table's
    /// rows.
    /// </summary>
    private int _place;

    /// <summary>What the next point or quality takes besides gold.</summary>
    private int _needed;

    [Authored] public TalentPlace[] talents { get; set; } = [];

    /// <summary>The ways to each talent from those that it follows, in their order.</summary>
    [Authored] public Sprite[] roads { get; set; } = [];
    [Authored] public Node chosen { get; set; } = null!;
    [Authored] public NUIWidgetStuff material { get; set; } = null!;
    [Authored] public Sprite icon { get; set; } = null!;
    [Authored] public Sprite quality { get; set; } = null!;
    [Authored] public Node price { get; set; } = null!;

    /// <summary>Stands in place of the price when nothing more can be added.</summary>
    [Authored] public Node complete { get; set; } = null!;
    [Authored] public NUIWidgetStuff priceThing { get; set; } = null!;
    [Authored] public Button addAll { get; set; } = null!;
    [Authored] public Button addPoint { get; set; } = null!;
    [Authored] public Button advance { get; set; } = null!;

    private static NDataTalentPackage Talents => NGlobal.MGame.TalentPackage;
    private static NDataStuffPackage Bag => NGlobal.MGame.StuffInfoPackage;

    private List<NSysTalentInfo> Tree => NGlobal.SysTalentInfoList.Tree(_tree);
    private NSysTalentInfo Talent => Tree[_place];
    private int TalentId => Talent.SysTalentID;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // The 0 stands for the attack tree, just as _treeChosen sends 1 for defence, and so agrees
        // with the choice below.
        Push("_tree", 0);
        Choose(ETalentSubType.TALENT_ATTACK);
    }

    public override void RefreshPanel() => Show();

    public void AddPoint() => Grow(NRequest.RequestTalentAddPoint, NRequest.RequestTalentQuickAddPoint, 1);

    /// <summary>
    /// The number of points matters only for the obstacle, where it multiplies the cost: with a
    /// Level of 10 and a Rank of 4 it is 6.
    /// </summary>
    public void AddAll() => Grow(NRequest.RequestTalentAddAllPoints, NRequest.RequestTalentQuickAddAllPoints,
        Costs().Level - Talents.GetPlayerTalentInfoBySysTalentID(TalentId)?.Rank ?? 0);

    public void Advance()
    {
        // A rise in quality is one step, so its cost is taken once.
        if (Talents.IsDirtyToQualityUp(TalentId))
            NRequest.RequestTalentAdvanced(TalentId, Grown);
        else
            ShowObstacle(Costs().QualityUpDict, 1, NRequest.RequestTalentQuickAdvanced, "ErrorCode_683");
    }

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < talents.Length; i++)
        {
            // A click comes long after the loop has ended, and all handlers would share i, so each
            // needs a variable of its own.
            int place = i;
            EventListener.Get(talents[i].Node).Click += _ =>
            {
                _place = place;
                Show();
            };
        }

        EventListener.Get(material.Node).Click += _ => Explain(NDataTalentPackage.MaterialOf(_tree));
        // The field is read at the click, so this explains the item of the talent that is shown
        // then.
        EventListener.Get(priceThing.Node).Click += _ => Explain(_needed);
        TreeRoot?.AddListener("_treeChosen", (_, tree) => Choose(tree.AsInt() == 1 ? ETalentSubType.TALENT_DEFEND : ETalentSubType.TALENT_ATTACK));
    }

    /// <summary>Tells what a material is, how it is made and where it is found.</summary>
    private static void Explain(int item) => Views.Over("UITalentPropDetail", NIntent.With(("StuffID", item)));

    private void Choose(ETalentSubType tree)
    {
        // The tree must be set first, since the search below reads it through Tree. The search
        // picks the first talent that can grow; if none can, FindIndex gives -1, which becomes
        // place 0.
        _tree = tree;
        _place = Math.Max(0, Tree.FindIndex(static talent => Talents.IsDirtyToLevelUp(talent.SysTalentID) || Talents.IsDirtyToQualityUp(talent.SysTalentID)));
        Show();
    }

    /// <param name="quick">Does the same with diamonds for what is missing.</param>
    private void Grow(Action<int, Callback> request, Action<int, Callback> quick, int points)
    {
        // The order matters: a closed talent tells its condition before costs are looked at, and
        // the obstacle is sought only when not even one point can be added.
        if (!Talents.IsOpen(TalentId))
            Views.Say(Condition());
        else if (Talents.IsDirtyToLevelUp(TalentId))
            request(TalentId, Grown);
        else
            ShowObstacle(Costs().LevelUpDict, points, quick, "ErrorCode_9");
    }

    /// <summary>
    /// Names the first obstacle: gold, then an item, then the given message. With a cost of 500
    /// gold and 3 of an item, 4 times, it wants 2000 gold; a player who has that but only 2 of the
    /// item is offered 3 * 4 - 2 = 10. A null cost fails both tests and ends in the message, as
    /// does a search without a match, whose default pair has the key 0.
    /// </summary>
    private void ShowObstacle(Dictionary<int, int>? cost, int times, Action<int, Callback> quick, string otherwise)
    {
        if (cost?.GetValueOrDefault(0) * times > NGlobal.MGame.playerInfo.Gold)
            NContainerLobby.Instance?.GoldLack();
        else if (cost?.FirstOrDefault(part => part.Key != 0 && Bag.ItemCount(part.Key) < part.Value) is { Key: > 0 } missing)
            QuickPurchase.Offer(EFunctionType.QuickTalent, missing.Key, missing.Value * times - Bag.ItemCount(missing.Key), () => quick(TalentId, Grown));
        else
            Views.Tip(otherwise);
    }

    /// <summary>
    /// The answer may arrive when the page is gone; Show then returns at once.
    /// </summary>
    private void Grown()
    {
        NManagerSoundEffect.Instance?.PlaySound("hero_promote");
        Show();
    }

    /// <summary>
    /// The row for the talent's present quality, or for quality 0 without a record. If the table
    /// has no such row, an empty one stands in, with null costs and a Level of 0.
    /// </summary>
    private NSysTalentAttrInfo Costs() =>
        Talents.GetSysTalentAttrBySysTalentIdAndQuality(TalentId, Talents.GetPlayerTalentInfoBySysTalentID(TalentId)?.Quality ?? 0) ?? new();

    /// <summary>What a closed talent waits for.</summary>
    private string Condition() => !Talents.CanTalentUnlock(Talent)
        ? NManagerLanguage.TextByKeyAndValue("talent_level", Talent.TeamLevel)
        : NManagerLanguage.TextByKeyAndValue("talent_before", string.Join(NManagerLanguage.TextByKeyAndValue("list_comma"), Costs().PreTalentAddPointQualityDict?
            .Where(static needed => Talents.GetPlayerTalentInfoBySysTalentID(needed.Key)?.Quality < needed.Value)
            .Select(static needed => $"{Name(needed.Key)} ({NManagerGame.QualityDescribe(needed.Value)})") ?? []));

    private static string Name(int talent) => NManagerLanguage.TextByKeyAndValue($"talent_name_{talent}");

    private void Show()
    {
        // An empty tree has to stop here, because Talent would index into it.
        if (!this.Alive() || Tree.Count == 0)
            return;

        // Places and rows are paired by index, so the tree needs at least as many rows as there
        // are places.
        for (int i = 0; i < talents.Length; i++)
            talents[i].Show(Tree[i]);
        // A talent is repeated once for each one it follows, to match the roads. If the first
        // follows none, the second one and the third two, road 0 leads to the second and roads 1
        // and 2 to the third. Zip stops at the shorter side.
        foreach (var (road, to) in roads.Zip(Tree.SelectMany(static talent => NDataTalentPackage.Before(talent).Select(_ => talent))))
            road.Color = Talents.IsOpen(to.SysTalentID) ? Color.White : Closed;
        chosen.LocalPosition = talents[_place].Node.LocalPosition;
        Push("_treasureTalent");
        int thing = NDataTalentPackage.MaterialOf(_tree);
        material.SetItemId(thing, isLittle: false);
        Push("_owned", Bag.ItemCount(thing).AsText());
        ShowChosen();
    }

    private void ShowChosen()
    {
        var (record, costs) = (Talents.GetPlayerTalentInfoBySysTalentID(TalentId) ?? new(), Costs());
        // The highest quality counts only once its points are full too, so the last points can
        // still be added.
        bool open = Talents.IsOpen(TalentId), full = Talents.IsFull(TalentId), highest = full && Talents.IsHighest(TalentId);
        icon.SpriteName = TalentPlace.Sign(Talent);
        quality.SpriteName = NManagerGame.QualityNameByInt(record.Quality);
        Push("_name", $"{NManagerGame.QualityColor(record.Quality)}{Name(TalentId)}");
        Push("_points", $"{record.Rank} / {costs.Level}");
        Push("_effect", open ? NManagerLanguage.TextByKeyAndValue($"talent_text_{TalentId}") : Condition());

        // The record holds a fraction and the table a percentage: 0.125 becomes 12.5, and a step
        // of 1.5 makes the next value +14%. Text that can't be parsed leaves the step at 0.
        float worth = record.Value.FirstOrDefault() * 100;
        _ = float.TryParse(costs.AttrDiscribe, CultureInfo.InvariantCulture, out float step);
        Push("_now", FormattableString.Invariant($"+{worth:0.#}%"));
        Push("_next", full ? "" : FormattableString.Invariant($"+{worth + step:0.#}%"));

        // Once the points are full, the next thing to pay for is the quality.
        var cost = full ? costs.QualityUpDict : costs.LevelUpDict;
        price.SetActive(!highest && cost != null);
        complete.SetActive(highest);
        Push("_gold", (cost?.GetValueOrDefault(0) ?? 0).AsText());
        // Only the first item besides gold is shown; a cost of gold alone gives the default pair,
        // whose key 0 fails the test.
        if (cost?.FirstOrDefault(static part => part.Key != 0) is { Key: > 0 } item)
        {
            _needed = item.Key;
            priceThing.SetItemId(item.Key, isLittle: false);
            Push("_needed", $"{Bag.ItemCount(item.Key)}/{item.Value}");
        }

        // Points and advancing exclude each other, and at the highest quality all three buttons
        // are hidden.
        addAll.Node.SetActive(!full);
        addPoint.Node.SetActive(!full);
        advance.Node.SetActive(full && !highest);
        bool can = open && Talents.IsDirtyToLevelUp(TalentId);
        int many = Talents.PointsInReach(TalentId);
        Push("_all", many > 1 ? NManagerLanguage.TextByKeyAndValue("talent_many", many) : NManagerLanguage.TextByKeyAndValue("talent_all"));
        addPoint.ShowReady(can);
        addAll.ShowReady(can, "btn_secondary");
        advance.ShowReady(Talents.IsDirtyToQualityUp(TalentId), "btn_positive");
    }
}
