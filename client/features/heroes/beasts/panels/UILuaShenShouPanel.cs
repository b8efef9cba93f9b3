/*
 * Runs the page where the player picks a beast, calls it, feeds it, and raises its stars and
 * quality. OpenPanel lists the beasts and picks one through Choose, which swaps the figure and
 * calls Show. Each action checks the package first, then either sends an NRequest or points the
 * player to what is missing; the callbacks end in Show. The page remembers only the beast's id and
 * looks its state up anew through Owned, so a redraw after a reply finds the new values.
 */
namespace Client.Features;

/// <summary>The page of the guardian beasts: the chosen one on its stage, and below it what makes it grow.</summary>
public sealed partial class UILuaShenShouPanel : NViewBase
{
    /// <summary>
    /// Ids of the beasts in the order of the icons, at most one for each icon; an index here also
    /// fits beasts and points.
    /// </summary>
    private int[] _kinds = [];
    /// <summary>
    /// Id of the chosen beast, owned or not. It is changed only through Choose, so that the figure
    /// on the stage and the page agree.
    /// </summary>
    private int _beast;

    [Authored] public NShenShouIcon[] beasts { get; set; } = [];
    /// <summary>
    /// Marks the beasts that can grow. Show walks it with the index of beasts, so it needs at least
    /// as many entries.
    /// </summary>
    [Authored] public Node[] points { get; set; } = [];
    [Authored] public Node chosen { get; set; } = null!;
    [Authored] public Sprite[] stars { get; set; } = [];
    [Authored] public Picture element { get; set; } = null!;
    [Authored] public Sprite rage { get; set; } = null!;
    /// <summary>
    /// A picture's place is also the index of the skill's name and text in the info row.
    /// </summary>
    [Authored] public Picture[] skills { get; set; } = [];
    [Authored] public Node skillTip { get; set; } = null!;

    /// <summary>The way to the next level, or at the highest one of a quality the way to the next quality.</summary>
    [Authored] public Node levelPage { get; set; } = null!;
    [Authored] public Node qualityPage { get; set; } = null!;
    [Authored] public Node starPage { get; set; } = null!;

    /// <summary>What somebody who hasn't come yet can do, and comes for.</summary>
    [Authored] public Node callPage { get; set; } = null!;
    [Authored] public NUIWidgetStuff callStone { get; set; } = null!;

    [Authored] public Bar learning { get; set; } = null!;
    [Authored] public NUIWidgetStuff[] foods { get; set; } = [];
    /// <summary>
    /// Shares the order of foods: both are paired with the list of experience items.
    /// </summary>
    [Authored] public Label[] foodCounts { get; set; } = [];
    [Authored] public Sprite qualityNow { get; set; } = null!;
    [Authored] public Sprite qualityNext { get; set; } = null!;
    [Authored] public Picture faceNow { get; set; } = null!;
    [Authored] public Picture faceNext { get; set; } = null!;
    [Authored] public NUIWidgetStuff price { get; set; } = null!;

    /// <summary>What a quality or a star more takes, and what stands there when there is none.</summary>
    [Authored] public Node nextQuality { get; set; } = null!;
    [Authored] public Node topQuality { get; set; } = null!;
    [Authored] public Node topStar { get; set; } = null!;

    /// <summary>
    /// Its length is also shown as the number of steps that a star takes, so it should match
    /// StepsPerStar.
    /// </summary>
    [Authored] public Node[] steps { get; set; } = [];
    [Authored] public NUIWidgetStuff stone { get; set; } = null!;
    [Authored] public Button addStep { get; set; } = null!;

    /// <summary>What is left for its stones when the beast has all stars.</summary>
    [Authored] public Node exchange { get; set; } = null!;
    [Authored] public Node cost { get; set; } = null!;
    [Authored] public Button grow { get; set; } = null!;

    private static NDataShenShouPackage Beasts => NGlobal.MGame.ShenShouPackage;
    private static NDataStuffPackage Bag => NGlobal.MGame.StuffInfoPackage;

    /// <summary>
    /// Null until the beast has been called.
    /// </summary>
    private OwnedShenShouInfo? Owned => Beasts.GetOwnedShenShouInfoById(_beast);

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Beasts beyond the number of icons are left out.
        _kinds = [.. NGlobal.SysShenShouList.ElementList.Select(kind => kind.ID).Take(beasts.Length)];
        HideSkill();
        Push("_power", 0);
        // Starts with the first beast that can grow, or else the very first. That fallback is read
        // in either case, so at least one beast and one icon must exist.
        Choose(_kinds.FirstOrDefault(Beasts.CanGrow, _kinds[0]));
    }

    /// <summary>Another panel may have had the beast's figure meanwhile.</summary>
    public override void RefreshPanel() => Choose(_beast);

    public override void ClosePanel()
    {
        // The figure is sent away while the panel is still open, before the base class closes it.
        Push("_heroGone");
        base.ClosePanel();
    }

    public void AddStep()
    {
        // Keeps the beast as it was before the request, to compare it with the reply.
        if (Owned is not { } before)
            return;

        if (!Beasts.CanAddStep(before))
        {
            // A step is refused for one of two reasons here: all stars are there, which gives a
            // tip, or else the player is shown where to get stones.
            if (before.Star >= NSysShenShouStarConfigList.MostStars)
                Views.Tip("ErrorCode_110040");
            else
                FindStones();
            return;
        }

        NRequest.RequestShenShouStarUp(_beast, () =>
        {
            Show();
            // Most steps only fill part of a star and need just the redraw. The star panel opens
            // when the star itself has changed and gets the strength from before. The comparison
            // works only as long as the reply's beast replaces the stored object instead of being
            // copied into it.
            if (Owned?.Star != before.Star)
                Views.Over("UIShenShouStarUp", NIntent.With(("_shenshouId", _beast), ("_fightNumber", before.FightNum)));
        });
    }

    public void ShowDetail() => Views.Over("UIShenShouDetail", NIntent.With(("_shenshouId", _beast)));

    public void ExchangeStones() => Views.Over("UIChangeShenShouStone", NIntent.With(("_shenshouId", _beast)));

    public void HideSkill() => skillTip.SetActive(false);

    /// <summary>The main button: calls the beast, feeds it up to its next level, or raises its quality.</summary>
    public void Grow()
    {
        // The order of these tests matters. The price is asked only for an owned, full beast that
        // has a higher quality to reach, and gold is tested before CanRaise so that a lack of it
        // opens its own window; whatever else CanRaise refuses gets the general tip.
        if (Owned is not { } beast)
            Call();
        else if (!Beasts.IsFull(beast))
            Feed(beast);
        else if (Beasts.IsHighest(beast))
            Views.Tip("beast_highest");
        else if (NGlobal.MGame.playerInfo.Gold < NGlobal.SysShenShouQualityConsumeList.GetCostByItemIdAndQuality(_beast, beast.Quality))
            NContainerLobby.Instance?.GoldLack();
        else if (!Beasts.CanRaise(beast))
            Views.Tip("ErrorCode_8");
        else
            NRequest.RequestShenShouQualityUp(_beast, Grown);
    }

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < beasts.Length; i++)
        {
            // The handler needs a copy, since all handlers of a for loop share i, which equals the
            // length of the array after the loop. _kinds is read at the click and not here, so it
            // may be filled later.
            int place = i;
            beasts[i].SetClickDelegate(() => Choose(_kinds[place]));
        }

        // Unlike in the loops around it, no copy is needed: foreach gives each handler its own
        // item.
        foreach (var (food, item) in foods.Zip(NGlobal.SysItemInfoList.GetShenShouExpItems()))
        {
            food.SetItemId(item, isLittle: false);
            EventListener.Get(food.Node).Click += _ => Feed(item);
        }

        for (int i = 0; i < skills.Length; i++)
        {
            int skill = i;
            EventListener.Get(skills[i].Node).Click += _ => Explain(skill);
        }
    }

    private void Choose(int beast)
    {
        _beast = beast;
        // The former figure has to go before the new one is pushed; Show comes last, as it reads
        // _beast.
        Push("_heroGone");
        Push("_hero", beast);
        Show();
    }

    private void Call()
    {
        // Too few stones lead to the panel that tells where to get them, not to a request.
        if (Beasts.CanCall(_beast))
            NRequest.RequestCallShenShou(_beast, Welcome);
        else
            FindStones();
    }

    /// <summary>
    /// Runs after TakeBeast has stored the beast, so Show already finds it owned and swaps the
    /// calling page for those of growth.
    /// </summary>
    private void Welcome()
    {
        NGlobal.MBehavior.GetShenShou(1);
        Show();
    }

    private void FindStones() => Views.Over("UIGetHeroWay", NIntent.With(("ActorId", _beast), ("IsShenShou", true)));

    /// <summary>Takes the plainest food first, and no more than the next level needs.</summary>
    private void Feed(OwnedShenShouInfo beast)
    {
        var foods = NGlobal.SysItemInfoList.GetShenShouExpItems();
        // Find gives 0 when the bag holds none of the foods, so the pattern both tests for a hit
        // and names it. The order of the list decides which food goes first.
        if (foods.Find(Bag.IsExistItem) is not (> 0 and var food))
        {
            NContainerLobby.Instance?.CallScript("OpenItemFrom", foods[0]);
            return;
        }

        // Rounds up to whole pieces: with 250 missing and 100 each, (250 + 99) / 100 gives 3, and
        // a bag of 2 limits that to 2. At least one is sent, even if the next level has no row and
        // missing turns negative. A food's value must be above zero, as it divides.
        int missing = Experience(beast.Level + 1) - beast.Exp, each = NGlobal.SysItemInfoList[food]!.ConsumeValue;
        NRequest.RequestShenShouRankUp(_beast, food, Math.Clamp((missing + each - 1) / each, 1, Bag.ItemCount(food)), Grown);
    }

    /// <summary>
    /// A click on a food icon gives a single piece of that kind. A food that isn't in the bag opens
    /// its sources instead, and for a beast that is full or not owned nothing happens.
    /// </summary>
    private void Feed(int food)
    {
        if (!Bag.IsExistItem(food))
            NContainerLobby.Instance?.CallScript("OpenItemFrom", food);
        else if (Owned is { } beast && !Beasts.IsFull(beast))
            NRequest.RequestShenShouRankUp(_beast, food, 1, Grown);
    }

    /// <summary>
    /// Shared end of feeding and raising; the package holds the new beast by then.
    /// </summary>
    private void Grown()
    {
        NManagerSoundEffect.Instance?.PlaySound("hero_promote");
        Show();
    }

    private void Explain(int skill)
    {
        if (NGlobal.ShenShouInfoList[_beast] is not { } info)
            return;

        // The tip stays open until HideSkill is called; another skill only replaces its texts.
        skillTip.SetActive(true);
        Push("_skillName", NManagerLanguage.TextByKeyAndValue(info.SkillNameID[skill]));
        Push("_skillText", NManagerLanguage.TextByKeyAndValue(info.SkillIntroduceID[skill]));
    }

    /// <summary>
    /// The total at which a level of the chosen beast begins, not the amount for that level alone;
    /// 0 when the table has no such level.
    /// </summary>
    private int Experience(int level) => NGlobal.SysShenShouRankConsumeList.GetConfigByActorIdAndRank(_beast, level);
}
