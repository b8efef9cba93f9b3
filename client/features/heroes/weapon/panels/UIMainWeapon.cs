/*
 * Lets the player choose a hero's weapon and make it grow by rank, quality or star. _hero and
 * _type name the chosen weapon, and its data is read from the weapon package each time. OpenPanel
 * goes through Choose and RefreshPanel to Show, while a click on a slot changes _type and calls
 * Show directly. Growing follows one path: check what can be checked here, send the request, and
 * on the reply call Grown, which redraws and lets eaten food fly to the slot.
 */
namespace Client.Features;

/// <summary>The page of a hero's weapons: the hero with a slot for each, and below what makes the chosen one grow.</summary>
public sealed partial class UIMainWeapon : NViewBase
{
    /// <summary>
    /// Show indexes this by the hero's career, so the order must match the career numbers 0 to 4;
    /// any other number throws.
    /// </summary>
    private static readonly string[] Stages = ["stage_tank", "stage_warrior", "stage_shooter", "stage_sorc", "stage_beast"];

    /// <summary>
    /// Stays 0 when the panel is opened without a card id.
    /// </summary>
    private int _hero;
    private WeaponType _type = WeaponType.SpecialWeapon;

    [Authored] public WeaponSlot[] slots { get; set; } = [];
    [Authored] public Label weaponName { get; set; } = null!;
    [Authored] public Node[] stars { get; set; } = [];
    [Authored] public RisingStrength[] strengths { get; set; } = [];

    /// <summary>The stars of the special weapon that change the hero's look next.</summary>
    [Authored] public Node looks { get; set; } = null!;

    /// <summary>The way to the next rank, which gold pays for or which food brings; at the highest one of a quality the way to the next quality.</summary>
    [Authored] public Node rankPage { get; set; } = null!;
    [Authored] public Bar learning { get; set; } = null!;
    [Authored] public Node forge { get; set; } = null!;
    [Authored] public Node feeding { get; set; } = null!;

    /// <summary>Raises as far as can be paid: a special weapon, the others.</summary>
    [Authored] public Button quick { get; set; } = null!;
    [Authored] public Button feed { get; set; } = null!;
    /// <summary>
    /// foods, foodCounts, foodPrices and flying run in parallel: index i stands for item i of
    /// GetWeaponItemsByType.
    /// </summary>
    [Authored] public NUIWidgetStuff[] foods { get; set; } = [];
    [Authored] public Label[] foodCounts { get; set; } = [];

    /// <summary>The gold that feeding one of them takes.</summary>
    [Authored] public Label[] foodPrices { get; set; } = [];

    /// <summary>Each food on its way into the weapon.</summary>
    [Authored] public NStrengthenItemParticle[] flying { get; set; } = [];
    [Authored] public Node qualityPage { get; set; } = null!;
    [Authored] public Sprite now { get; set; } = null!;
    [Authored] public Picture nowIcon { get; set; } = null!;
    [Authored] public Sprite next { get; set; } = null!;
    [Authored] public Picture nextIcon { get; set; } = null!;
    [Authored] public PriceThing[] qualityPrice { get; set; } = [];

    [Authored] public PriceThing[] starPrice { get; set; } = [];
    [Authored] public Button add { get; set; } = null!;
    [Authored] public Node addWord { get; set; } = null!;
    [Authored] public Node complete { get; set; } = null!;
    [Authored] public Node cost { get; set; } = null!;
    [Authored] public Button grow { get; set; } = null!;

    private static NDataWeaponPackage Weapons => NGlobal.MGame.WeaponPackage;
    private static NDataStuffPackage Bag => NGlobal.MGame.StuffInfoPackage;

    /// <summary>
    /// Looked up anew on each read, so it follows the package after a reply. A hero without such a
    /// weapon yields an empty one, which spares callers a null check.
    /// </summary>
    private WeaponItem Weapon => Weapons.GetInfoByActorIdAndType(_hero, _type) ?? new();

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Reset before Choose, because Choose already draws the page with it.
        _type = WeaponType.SpecialWeapon;
        Choose(data?.Value<int>("_cardId") ?? 0);
    }

    /// <summary>Another panel may have had the hero's figure meanwhile.</summary>
    public override void RefreshPanel()
    {
        Push("_hero", NGlobal.MGame.CardInfoPackage.GetMyActorSkinIdByActorId(_hero));
        Show();
    }

    public override void ClosePanel()
    {
        Push("_heroGone");
        base.ClosePanel();
    }

    /// <summary>The main button: the next rank, or the next quality.</summary>
    public void Grow()
    {
        // The order counts: a complete weapon has no next step, and one at its quality stage must
        // raise its quality before its rank can go on.
        if (Weapons.IsRankAndQualityMax(_hero, _type))
            Views.Tip("beast_highest");
        else if (Weapons.IsQualityStageByActorIdAndType(_hero, _type))
            RaiseQuality();
        else
            Raise(Weapon.Rank + 1, callback =>
            {
                // Runs once the checks in Raise have passed. Items and counts go out as two arrays
                // matched by position.
                var food = Weapons.RankUpItems(_hero, _type, Weapon.Rank + 1);
                Weapons.RequestWeaponRankUpByOthers(_hero, _type, [.. food.Select(item => item.Item)], [.. food.Select(item => item.Count)], callback);
            });
    }

    /// <summary>As many ranks as can be paid.</summary>
    public void RaiseFar() => Raise(Math.Max(Weapon.Rank + 1, Weapons.GetRankUpMaxLevelByActorIdAndType(_hero, _type)),
        callback => Weapons.RequestWeaponQuickRankUp(_hero, _type, callback));

    /// <summary>Where vouchers become what weapons need.</summary>
    public void OpenSmith() => Views.Over("UILuaExchangeOfAwakeTicketPanel");

    public void ShowLooks() => Views.Over("UILuaWeaponAwakePreviewPanel", NIntent.With(("_cardId", _hero)));

    public void AddStar()
    {
        // Kept from before the request, to be compared on the reply: the figure is asked for again
        // only if the new star has changed the avatar.
        int look = Weapons.GetSpecialWeaponAvatarByActorId(_hero);
        Weapons.RequestStarUp(_hero, _type, done =>
        {
            if (!done)
            {
                // A refused star leads the player to the things it takes.
                PriceThing.ShowWayTo(Weapons.GetStarUpItemByActorIdAndType(_hero, _type) ?? []);
                return;
            }

            Grown();
            // The figure dresses anew when it is asked for again.
            if (look != Weapons.GetSpecialWeaponAvatarByActorId(_hero))
                Push("_hero", NGlobal.MGame.CardInfoPackage.GetMyActorSkinIdByActorId(_hero));
        });
    }

    protected override void Awake()
    {
        base.Awake();
        // Data that is no number chooses hero 0.
        TreeRoot!.AddListener("_chooseHero", (_, hero) => Choose(hero.AsInt() ?? 0));
        for (int i = 0; i < slots.Length; i++)
        {
            // Declared inside the loop so that each handler keeps its own type; a for loop's i is
            // shared by all the lambdas.
            var type = WeaponType.SpecialWeapon + i;
            EventListener.Get(slots[i].Node).Click += _ =>
            {
                _type = type;
                Show();
            };
        }

        for (int i = 0; i < foods.Length; i++)
        {
            // A copy for the lambda. By the time of a click, i itself would equal foods.Length.
            int food = i;
            // The item is looked up at the click, since the same widgets serve whichever type is
            // chosen then.
            EventListener.Get(foods[i].Node).Click += _ => Feed(NGlobal.SysItemInfoList.GetWeaponItemsByType(_type)![food]);
        }
    }

    private void Choose(int hero)
    {
        // Set before RefreshPanel, which reads it for both the figure and the page.
        _hero = hero;
        Push("_heroGone");
        // Show returns early for a hero who is not owned, so without this the power of the hero
        // before would remain.
        Push("_power", 0);
        Push("_selectId", hero);
        RefreshPanel();
    }

    /// <summary>
    /// Checks the player's level, then the food, then the gold, and stops at the first that fails.
    /// rank is the target that is priced; request does the sending.
    /// </summary>
    private void Raise(int rank, Action<Callback<bool>> request)
    {
        // A weapon's rank may not pass the player's level: at level 30, a weapon of rank 30 is
        // turned away.
        if (Weapon.Rank >= NGlobal.MGame.playerInfo.Level)
            Views.Tip("ErrorCode_110000");
        else if (_type != WeaponType.SpecialWeapon && !NGlobal.SysItemInfoList.GetWeaponItemsByType(_type)!.Exists(Bag.IsExistItem))
            PriceThing.ShowWayTo(NGlobal.SysItemInfoList.GetWeaponItemsByType(_type)![0]);
        else if (NGlobal.MGame.playerInfo.Gold < Weapons.RankUpCost(_hero, _type, rank))
            NContainerLobby.Instance?.GoldLack();
        else
        {
            // Worked out before sending, because after the reply the weapon's rank and the bag may
            // have changed and the answer would be different.
            int[] eaten = [.. Weapons.RankUpItems(_hero, _type, rank).Select(static food => food.Item)];
            request(_ => Grown(eaten));
        }
    }

    /// <summary>
    /// Feeds a single piece of one food, whatever rank that leads to; hence the price comes from
    /// the food and not from a target rank.
    /// </summary>
    private void Feed(int food)
    {
        if (!Bag.IsExistItem(food))
            PriceThing.ShowWayTo(food);
        else if (NGlobal.MGame.playerInfo.Gold < PriceOf(food))
            NContainerLobby.Instance?.GoldLack();
        else if (Weapon.Rank >= NGlobal.MGame.playerInfo.Level)
            Views.Tip("ErrorCode_110000");
        else
            Weapons.RequestWeaponRankUpByOthers(_hero, _type, [food], [1], _ => Grown(food));
    }

    /// <summary>
    /// The gold depends on the experience that the food brings, its ConsumeValue. The item must be
    /// in the table.
    /// </summary>
    private static int PriceOf(int food) => Weapons.GetRankUpCostByExp(NGlobal.SysItemInfoList[food]!.ConsumeValue);

    private void RaiseQuality()
    {
        // Only gold is checked beforehand. If the request fails, the player is shown the way to
        // the materials.
        if (NGlobal.MGame.playerInfo.Gold < Weapons.GetQualityUpCostByActorIdAndType(_hero, _type))
            NContainerLobby.Instance?.GoldLack();
        else
            Weapons.RequestWeaponQualityUp(_hero, _type, done =>
            {
                if (done)
                    Grown();
                else
                    PriceThing.ShowWayTo(Weapons.GetQualityUpItemByActorIdAndType(_hero, _type) ?? []);
            });
    }

    /// <param name="eaten">What the weapon has been fed.</param>
    private void Grown(params int[] eaten)
    {
        NManagerSoundEffect.Instance?.PlaySound("hero_promote");
        Show();
        // The reply may come when the page is gone, hence the second check. Stars and qualities
        // pass no food, so nothing flies for them.
        if (!this.Alive() || eaten.Length == 0)
            return;

        // Particle, widget and item pair by position; those whose item was not eaten are skipped.
        foreach (var ((thing, food), item) in flying.Zip(foods).Zip(NGlobal.SysItemInfoList.GetWeaponItemsByType(_type) ?? []))
        {
            if (!eaten.Contains(item))
                continue;

            // Turns the type back into its slot index, the reverse of SpecialWeapon + i.
            thing.targetObj = slots[_type - WeaponType.SpecialWeapon].Node;
            // Target, item and starting place are set before IsMove starts the flight.
            thing.Init(item, food.Node.LocalPosition);
            thing.IsMove = true;
        }
    }
}
