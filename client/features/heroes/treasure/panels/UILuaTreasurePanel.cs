/*
 * Runs the treasures page: the row of treasures, the chosen one amid its parts, and the foot,
 * which tells of the touched item and lets it rise. The chosen treasure is kept in
 * TreasureInfoPackage as SelectMainTreasureId, while _chosen is the touched item, either that
 * treasure or one of its parts. ChooseMain sets the first and Choose the second, and then Show
 * draws everything. Raise sends the request, Celebrate opens the flight on its reply, and the
 * flight ends in a broadcast that makes this page tell the gains.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>The player's treasures: one of them in the middle of its parts, and what was touched told of at the foot.</summary>
public sealed class UILuaTreasurePanel : NViewBase
{
    private const int Gains = 3;

    private static readonly Color Ahead = Color.White;
    private static readonly Color Behind = new(111, 143, 146);

    /// <summary>
    /// The treasures on show, no more than there are widgets; an index here is also the index in
    /// treasures. Empty until the data has come.
    /// </summary>
    private int[] _mains = [];
    /// <summary>
    /// Has to be the item of main or of a part, since Show looks for its widget with First, which
    /// throws when none matches.
    /// </summary>
    private int _chosen;

    [Authored] public TreasurePart[] treasures { get; set; } = [];
    [Authored] public TreasurePart main { get; set; } = null!;
    [Authored] public TreasurePart[] parts { get; set; } = [];

    /// <summary>Lead from the parts to the treasure; lit from those that are ahead of it.</summary>
    [Authored] public Sprite[] roads { get; set; } = [];
    [Authored] public Node chosenTreasure { get; set; } = null!;
    [Authored] public Node chosenPart { get; set; } = null!;
    [Authored] public NeededThing[] needs { get; set; } = [];
    [Authored] public Node condition { get; set; } = null!;
    [Authored] public Node next { get; set; } = null!;
    [Authored] public Button raise { get; set; } = null!;

    private static NDataTreasurePackage Treasures => NGlobal.MGame.TreasureInfoPackage;

    private int Main => Treasures.SelectMainTreasureId;
    private bool IsMain => _chosen == Main;
    private int Level => Treasures.GetTreasureUnitLevelByItemId(_chosen);

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Treasures.ConfigTreasureInfoResponseDicNull(() =>
        {
            _mains = [.. Treasures.TreasureInfoResponseDic.Keys.Take(treasures.Length)];
            // Begins with the first treasure that passes the check, else with the first of all,
            // else with 0: of 11, 12 and 13, where 12 alone passes, it takes 12.
            ChooseMain(_mains.FirstOrDefault(Treasures.CheckMainTreasureButtonPoint, _mains.FirstOrDefault()));
        });
    }

    /// <summary>The player may have found something meanwhile.</summary>
    public override void RefreshPanel() => Show();

    public void OpenInfo() => Views.Over("UILuaTreasureInfo", NIntent.With(("treasureItemId", Main)));

    public void OpenBreakDown() => Views.Over(UILuaTreasureItemBreakDownPanel.Name);

    public void Raise()
    {
        EndAnnouncement();
        // No price means that there is no next level.
        if (Treasures.Price(_chosen) is not { } price)
            return;

        // Comes before the look at the price, so lagging parts are told of even when everything
        // needed is there. The tip names the level aimed at: 3 for a treasure at level 2.
        if (IsMain && !Treasures.PartsAreAhead(Main))
        {
            Views.Tip("treasure_parts_first", Level + 1);
            return;
        }

        // The first thing that falls short leads to its source, and no request is sent. With 12 of
        // 10 and 3 of 5 owned, that is the second.
        if (price.Find(static thing => NDataTreasurePackage.Owned(thing) < thing.AwardCount) is { } missing)
        {
            NeededThing.LeadTo(missing);
            return;
        }

        // Kept for the reply: by then the player may have touched another item, and Level would
        // already count the rise.
        int item = _chosen, level = Level + 1;
        NRequest.RequestTreasureRankUp(() =>
        {
            // Level 1 means that the item has just been woken.
            if (level == 1)
                NGlobal.MBehavior.ActivateShendian(1);
            Celebrate(item, level, price);
        }, item, level);
    }

    protected override void Awake()
    {
        base.Awake();
        // ItemId is read at the tap and not here, because Show may put other items into the same
        // widgets.
        foreach (var treasure in treasures)
            treasure.m_pOnClick = _ => ChooseMain(treasure.ItemId);
        foreach (var part in parts.Append(main))
            part.m_pOnClick = _ => Choose(part.ItemId);
        // UITreasureSubPartUp sends this when its flight is over, with the lines, heroes and title
        // for the announcement.
        TreeRoot!.AddListener("_treasureRankUpValue", static (_, gains) => NContainerLobby.Instance?.OpenTreasureUp(gains as NIntent));
    }

    private void ChooseMain(int treasure)
    {
        // Has to come first, because Parts reads the treasure through Main.
        Treasures.SelectMainTreasureId = treasure;
        var ready = Parts().Where(Treasures.CanRankUp);
        // Prefers the treasure itself if it can rise, then its first part that can, and falls back
        // to the treasure.
        Choose(Treasures.CheckMainTreasurePoint(treasure) ? treasure : ready.FirstOrDefault(treasure));
    }

    private IEnumerable<int> Parts() => Treasures.GetTreasureInfoResponseByMainItemId(Main)?.TreasureUnits.Select(static part => part.ItemId) ?? [];

    /// <summary>Whoever goes on needn't wait until the last gains are gone.</summary>
    private static void EndAnnouncement() => NContainerLobby.Instance?.FindCurrentViewByClose(UILuaTreasurePropertyUp.Name);

    private void Choose(int item)
    {
        // Set before the announcement is closed, so that a redraw caused by that already tells of
        // the new item.
        _chosen = item;
        // Closing it may draw this page anew.
        EndAnnouncement();
        Show();
    }

    /// <summary>What was used up flies into the part; then its gains are told.</summary>
    private void Celebrate(int item, int level, List<NRewardItemData> price)
    {
        // The reply may come after the page has been closed.
        if (!this.Alive())
            return;

        // The keys are those that UITreasureSubPartUp reads; it parses the item ids from text, so
        // they are sent as such.
        var data = NIntent.With(
            ("itemIds", price.ConvertAll(static thing => thing.AwardId.AsText())),
            ("heroItems", Strengthened(item, level)),
            ("describe", $"{NGlobal.SysItemInfoList[item]?.Name} {level}"),
            ("EffectTarget", parts.Append(main).First(part => part.ItemId == item).Node),
            ("treasureItemId", item),
            ("treasureLevel", level));
        // Things and widgets share their index, so needs must have a widget for each thing of the
        // price. StartOf(0) gives "position1".
        for (int i = 0; i < price.Count; i++)
            data.Push(UITreasureSubPartUp.StartOf(i), needs[i].Node);
        Views.Over("UITreasureSubPartUp", data);
        Show();
    }

    /// <summary>
    /// Picks the owned heroes whose career is among the styles of this level, or all of them if
    /// EveryHero is. Without a row or styles it is nobody. Style 2 with heroes of careers 1, 2 and
    /// 2 gives two heroes.
    /// </summary>
    private static int[] Strengthened(int item, int level) =>
        NGlobal.SysTreasurePropertyList.GainOf(item, level)?.EffectActorID is not { } styles ? []
        : [.. NGlobal.MGame.CardInfoPackage.GetOwnedCards().Select(static hero => hero.ActorId)
            .Where(hero => styles.Contains(NDataTreasurePackage.EveryHero) || styles.Contains(NManagerGame.GetActorCareer(hero)))];

    private void Show()
    {
        if (!this.Alive())
            return;

        // Without an answer an empty one is used, whose lack of parts hides all parts and roads
        // below.
        var info = Treasures.GetTreasureInfoResponseByMainItemId(Main) ?? new();
        for (int i = 0; i < treasures.Length; i++)
        {
            treasures[i].Node.SetActive(i < _mains.Length);
            if (i < _mains.Length)
                treasures[i].Show(_mains[i], Treasures.CheckMainTreasureButtonPoint(_mains[i]));
        }

        foreach (var node in (Node[])[main.Node, chosenTreasure, chosenPart])
            node.SetActive(_mains.Length > 0);
        main.Show(Main, Treasures.CheckMainTreasurePoint(Main));
        for (int i = 0; i < parts.Length; i++)
        {
            bool shown = i < info.TreasureUnits.Count;
            parts[i].Node.SetActive(shown);
            roads[i].Node.SetActive(shown);
            if (!shown)
                continue;

            parts[i].Show(info.TreasureUnits[i].ItemId, Treasures.CanRankUp(info.TreasureUnits[i].ItemId));
            // Lit only for a part above the treasure's level: 3 against 2 is lit, 3 against 3
            // isn't.
            roads[i].Color = info.TreasureUnits[i].Level > info.TreasureUnitMain.Level ? Ahead : Behind;
        }

        // IndexOf gives -1 for a treasure that isn't on show; Max turns that into the first
        // widget.
        chosenTreasure.LocalPosition = treasures[Math.Max(0, Array.IndexOf(_mains, Main))].Node.LocalPosition;
        var place = parts.Append(main).First(part => part.ItemId == _chosen).Node;
        chosenPart.LocalPosition = place.LocalPosition;
        chosenPart.LocalScale = IsMain ? new Vector3(1.55f) : Vector3.One;
        Push("_treasurePower", NManagerGame.ChangeNumberByValue((int)Treasures.TotalPower));
        ShowChosen();
    }

    private void ShowChosen()
    {
        var price = Treasures.Price(_chosen);
        // The treasure has a next level, but its parts lag behind. The price is hidden then, and
        // the condition takes its place.
        bool waits = IsMain && !Treasures.PartsAreAhead(Main) && price != null;
        // What the next level adds, or in the end what all of them have given.
        NSysTreasureProperty[] gains = [.. (price is null ? Enumerable.Range(1, Level) : [Level + 1])
            .Select(level => NGlobal.SysTreasurePropertyList.GainOf(_chosen, level)).OfType<NSysTreasureProperty>()];
        Push("_treasureName", NGlobal.SysItemInfoList[_chosen]?.Name);
        // Names the first style of the last row alone; without rows or styles it is the name for
        // every hero.
        Push("_treasureFor", NDataTreasurePackage.StyleName(gains.LastOrDefault()?.EffectActorID?.FirstOrDefault() ?? NDataTreasurePackage.EveryHero).Trim());
        Push("_treasureGains", string.Join('\n', NSysTreasureProperty.Lines(gains).Take(Gains)));
        Push("_treasureLevel", Level);
        Push("_treasureNext", Level + 1);
        next.SetActive(price != null);

        for (int i = 0; i < needs.Length; i++)
            needs[i].Show(waits ? null : price?.ElementAtOrDefault(i));
        condition.SetActive(waits || price is null);
        // The last text is also chosen when nothing stands in the way, but the condition node is
        // hidden in that case.
        string why = _mains.Length == 0 ? "treasure_empty" : price is null ? "treasure_highest" : "treasure_parts_first";
        Push("_treasureCondition", NManagerLanguage.TextByKeyAndValue(why, Level + 1));

        raise.Node.SetActive(price != null);
        raise.ShowReady(IsMain ? Treasures.CheckMainTreasurePoint(Main) : Treasures.CanRankUp(_chosen), Level == 0 ? "btn_positive" : "btn_primary");
        Push("_treasureRaise", NManagerLanguage.TextByKeyAndValue(Level == 0 ? "treasure_wake" : IsMain ? "treasure_raise" : "treasure_part_raise"));
    }
}
