/*
 * Draws the weapon page from the chosen hero and weapon type. Show is the way in: it pushes the
 * hero's facts, fills the slots, then works out whether the weapon can still rise in rank, must
 * rise in quality or is complete. Those two flags decide which page is visible and go on to the
 * helpers for strengths and the main button. The helpers read the weapon package and do not send
 * requests, so the page can be redrawn at will.
 */
namespace Client.Features;

public sealed partial class UIMainWeapon
{
    /// <summary>
    /// Callers set _hero and _type first, then call this. For a hero that is not owned it returns
    /// at once and leaves what was drawn before.
    /// </summary>
    private void Show()
    {
        if (!this.Alive() || NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(_hero) is not { } hero)
            return;

        Push("_heroes", _hero);
        Push("_name", NManagerGame.QualityNameText(hero.Quality, _hero));
        Push("_class", NManagerGame.GetActorMoveType(_hero));
        Push("_stage", Stages[NManagerGame.GetActorCareer(_hero)]);
        Push("_power", (int)hero.FightNum);
        Push("_vouchers", Weapons.GetWeaponQuanCount().AsText());
        // Asks for the stars that belong to the avatar after the present one. A result of 0 or
        // less hides the hint.
        int nextLook = Weapons.GetStarByAvatar(Weapons.GetSpecialWeaponAvatarByActorId(_hero) + 1);
        looks.SetActive(nextLook > 0);
        Push("_look", nextLook.AsText());
        // Slot i shows the type SpecialWeapon + i, the same mapping as the click handlers in
        // Awake, so the slots must be laid out in the enum's order.
        for (int i = 0; i < slots.Length; i++)
            slots[i].Show(_hero, WeaponType.SpecialWeapon + i, _type == WeaponType.SpecialWeapon + i);

        var weapon = Weapon;
        weaponName.Text = Weapons.GetItemByActorIdAndType(_hero, _type)?.Name ?? "";
        weaponName.Color = NManagerGame.QualityColorEx(weapon.Quality);
        for (int i = 0; i < stars.Length; i++)
            stars[i].SetActive(i < weapon.Star);

        // With rises, the rank page shows with forge or feeding; with complete alone, the rank
        // page without either; with neither, the quality page.
        bool rises = Weapons.IsRankStageByActorIdAndType(_hero, _type), complete = Weapons.IsRankAndQualityMax(_hero, _type);
        rankPage.SetActive(rises || complete);
        forge.SetActive(rises && _type == WeaponType.SpecialWeapon);
        feeding.SetActive(rises && _type != WeaponType.SpecialWeapon);
        qualityPage.SetActive(!rises && !complete);
        ShowRank(weapon);
        if (!rises && !complete)
            ShowQuality(weapon);
        ShowStrengths(weapon, rises);
        ShowStarPrice();
        ShowMainButton(rises, complete);
    }

    private void ShowStrengths(WeaponItem weapon, bool rises)
    {
        // The weapon one step on: rank 4 becomes 5 while ranks rise, otherwise the quality becomes
        // the next one. The discard is there because a conditional expression cannot stand alone
        // as a statement.
        var after = weapon.With(grown => _ = rises ? grown.Rank++ : grown.Quality = NextQuality(weapon));
        // ToDictionary throws on a repeated key, so Gains must name each type once.
        var now = NDataWeaponPackage.Gains(_hero, weapon).Gains.ToDictionary(gain => gain.Type, gain => gain.Value);
        var next = NDataWeaponPackage.Gains(_hero, after).Gains.ToArray();
        for (int i = 0; i < strengths.Length; i++)
        {
            // Rows beyond the gains are hidden. A strength that appears only after the step counts
            // as 0 now.
            strengths[i].Node.SetActive(i < next.Length);
            if (i < next.Length)
                strengths[i].Show(next[i].Type, now.GetValueOrDefault(next[i].Type), next[i].Value);
        }
    }

    private void ShowRank(WeaponItem weapon)
    {
        // At least one rank ahead, so that label and price name a real step: at rank 7 with 7 as
        // the furthest payable, they show 8. RaiseFar uses the same rule for its gold check.
        int most = Weapons.GetMaxLevelByActorIdAndType(_hero, _type), reachable = Math.Max(weapon.Rank + 1, Weapons.GetRankUpMaxLevelByActorIdAndType(_hero, _type));
        Push("_rank", $"{weapon.Rank} / {most}");
        Push("_quick", NManagerLanguage.TextByKeyAndValue("weapon_to", reachable));
        Push("_quickPrice", Weapons.RankUpCost(_hero, _type, reachable).AsText());
        if (_type == WeaponType.SpecialWeapon)
        {
            // The special weapon has no experience to show, so the bar is its share of the highest
            // rank: 5 of 20 gives 0.25. Math.Max keeps a highest rank of 0 from dividing by zero.
            learning.Value = (float)weapon.Rank / Math.Max(1, most);
            Push("_experience", "");
            return;
        }

        int gained = Weapons.GetCurrentExpByActorId(_hero, _type);
        // The totals run on from rank to rank, so the step is their difference: 300 less 180 needs
        // 120, and 30 gained fills a quarter of the bar.
        int needed = Weapons.GetTotalExpByActorIdAndType(_hero, _type, weapon.Rank + 1) - Weapons.GetTotalExpByActorIdAndType(_hero, _type, weapon.Rank);
        bool isGrown = weapon.Rank >= most;
        learning.Value = isGrown || needed <= 0 ? 1 : (float)gained / needed;
        Push("_experience", isGrown ? "" : $"{gained} / {needed}");
        // Widgets and items pair by position, and Zip stops at the shortest list. The click
        // handlers in Awake use the same index.
        foreach (var ((food, count, price), item) in foods.Zip(foodCounts, foodPrices).Zip(NGlobal.SysItemInfoList.GetWeaponItemsByType(_type)!))
        {
            food.SetItemId(item, isLittle: false);
            count.Text = Bag.ItemCount(item).AsText();
            price.Text = PriceOf(item).AsText();
        }
    }

    private void ShowQuality(WeaponItem weapon)
    {
        int better = NextQuality(weapon);
        now.SpriteName = NManagerGame.QualityNameByInt(weapon.Quality);
        next.SpriteName = NManagerGame.QualityNameByInt(better);
        // Both sides get the same picture; the quality sprites behind them tell them apart.
        NManagerGame.LoadStuffIcon(Weapons.GetItemByActorIdAndType(_hero, _type)?.ResourceName ?? "", picture => nowIcon.Texture = nextIcon.Texture = picture);
        Push("_cap", NManagerLanguage.TextByKeyAndValue("weapon_cap",
            NGlobal.SysWeaponQualityAndLevelMaxList.GetMaxLevelByActorIdAndItemIdAndQuality(_hero, weapon.ItemId, better)));
        PriceThing.Show(qualityPrice, Weapons.GetQualityUpItemByActorIdAndType(_hero, _type));
    }

    private void ShowStarPrice()
    {
        bool all = Weapons.IsStarMax(_hero, _type);
        PriceThing.Show(starPrice, all ? null : Weapons.GetStarUpItemByActorIdAndType(_hero, _type));
        Push("_starGains", all ? "" : string.Join('\n', StarGains()));
        add.Node.SetActive(!all);
        addWord.SetActive(!all);
        complete.SetActive(all);
        add.ShowReady(Weapons.CanStarUpByActorIdAndType(_hero, _type), "btn_positive");
    }

    private IEnumerable<string> StarGains()
    {
        List<int> strengths = [];
        List<FP> gains = [];
        // The package fills both lists side by side, so entry i of one belongs to entry i of the
        // other.
        Weapons.GetStarPropertyByActorIdAndType(_hero, _type, isNextStar: true, strengths, gains);
        return strengths.Zip(gains, static (strength, gain) =>
            FormattableString.Invariant($"{NManagerLanguage.TextByKeyAndValue("hero_attribute_short_" + strength.AsText())}+{gain.AsFloat():0.#}"));
    }

    private void ShowMainButton(bool rises, bool complete)
    {
        // While ranks rise, the main button stands for a rank; otherwise it stands for a quality.
        // Quick and feed are ready only in the first case.
        bool can = rises ? Weapons.IsCanRankUp(_hero, _type) : Weapons.CanQualityUpByActorIdAndType(_hero, _type);
        grow.ShowReady(can);
        quick.ShowReady(rises && can, "btn_secondary");
        feed.ShowReady(rises && can, "btn_secondary");
        Push("_growWord", NManagerLanguage.TextByKeyAndValue(rises || complete ? "weapon_raise" : "hero_raise"));
        // A complete weapon costs 0, which hides the price.
        int gold = complete ? 0 : rises ? Weapons.RankUpCost(_hero, _type, Weapon.Rank + 1) : Weapons.GetQualityUpCostByActorIdAndType(_hero, _type);
        cost.SetActive(gold > 0);
        Push("_cost", gold.AsText());
    }

    /// <summary>
    /// Takes the first quality above the weapon's own that the table gives a maximum level for.
    /// From 2, with 3 at level 0 and 4 at level 60, it returns 4. If none fits, it returns the
    /// weapon's own quality.
    /// </summary>
    private int NextQuality(WeaponItem weapon) => NManagerGame.Qualities.FirstOrDefault(
        quality => quality > weapon.Quality
            && NGlobal.SysWeaponQualityAndLevelMaxList.GetMaxLevelByActorIdAndItemIdAndQuality(_hero, weapon.ItemId, quality) > 0,
        weapon.Quality);
}
