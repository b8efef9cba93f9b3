/*
 * Draws the whole page of beasts from the packages and tables. Show is the one way in: it sets the
 * row of icons, decides which pages are visible and calls a helper for each part. It keeps no
 * state of its own but reads _kinds and _beast, so those must be set before it runs, and it has to
 * run again after each change to the chosen beast.
 */
namespace Client.Features;

public sealed partial class UILuaShenShouPanel
{
    /// <summary>
    /// Key of the main button's text while the beast isn't owned.
    /// </summary>
    private const string CallWord = "44";

    private void Show()
    {
        // Show also runs from the callbacks of requests, and a reply can arrive when the page is
        // already gone.
        if (!this.Alive())
            return;

        // There may be more icons than beasts. The spare ones are hidden, and the test of the
        // index has to come before _kinds is read.
        for (int i = 0; i < beasts.Length; i++)
        {
            beasts[i].Node.SetActive(i < _kinds.Length);
            points[i].SetActive(i < _kinds.Length && Beasts.CanGrow(_kinds[i]));
            if (i < _kinds.Length)
                beasts[i].Show(_kinds[i]);
        }

        // IndexOf gives -1 for a beast that isn't in the row; Max then puts the marker on the
        // first icon.
        chosen.LocalPosition = beasts[Math.Max(0, Array.IndexOf(_kinds, _beast))].Node.LocalPosition;
        ShowBeast();
        // A beast not owned gets only the page for calling. An owned one gets the stars and,
        // beside them, either the level page or, when full, the quality page.
        bool full = Owned is { } beast && Beasts.IsFull(beast);
        levelPage.SetActive(Owned != null && !full);
        starPage.SetActive(Owned != null);
        callPage.SetActive(Owned is null);
        qualityPage.SetActive(full);
        if (Owned is { } owned)
        {
            ShowLevel(owned);
            ShowQuality(owned);
        }

        ShowStars();
        ShowMainButton();
    }

    private void ShowBeast()
    {
        Push("_name", NManagerGame.QualityNameText(1, _beast));
        Push("_power", Owned?.FightNum ?? 0);
        for (int i = 0; i < stars.Length; i++)
            stars[i].SpriteName = i < (Owned?.Star ?? 0) ? "star_on" : "star_off";

        int attribute = NGlobal.ShenShouInfoList[_beast]?.Attribute ?? 0;
        NManagerGame.ShenShouAttributeNameByInt(attribute, picture => element.Texture = picture);
        Push("_element", NUIGetNewShenShou.ElementName(attribute));
        if (NGlobal.ShenShouInfoList[_beast] is { } info)
        {
            rage.SpriteName = "s1bg04" + NUIGetNewShenShou.Rage(info);
            Push("_rage", NManagerLanguage.TextByKeyAndValue("Shenshou_GetCardAngerType", NUIGetNewShenShou.RageName(info)));
            NManagerGame.LoadSkillIcon(info.AttackSkillICon, picture => skills[0].Texture = picture);
            NManagerGame.LoadSkillIcon(info.ASkill01ICon, picture => skills[1].Texture = picture);
        }

        // Whoever isn't there yet shows what it would give.
        var shown = Owned ?? new() { ShenshouId = _beast, Level = 1, Quality = 10, Star = NGlobal.SysShenShouList[_beast]?.Default_Star ?? 0 };
        // A beast not owned is shown as it would be at level 1, quality 10 and its default star.
        // Fractions are cut off, not rounded: 12.9 shows as +12.
        Push("_gains", string.Join('\n', NDataShenShouPackage.Gains(shown).Gains.Select(gain =>
            $"{NManagerLanguage.TextByKeyAndValue("hero_attribute_" + gain.Type.AsText())}  +{(int)gain.Value.AsFloat()}")));
    }

    private void ShowLevel(OwnedShenShouInfo beast)
    {
        int most = NGlobal.SysShenShouQualityLevelMaxList.GetMaxLevelByActorIdAndQuality(_beast, beast.Quality);
        // The table holds totals from the first level on, so both numbers are reduced by the
        // level's beginning. If a level runs from 300 to 500, a total of 350 shows as 50 / 200 and
        // fills a quarter of the bar.
        int begin = Experience(beast.Level), end = Experience(beast.Level + 1);
        Push("_level", $"{beast.Level} / {most}");
        Push("_experience", $"{beast.Exp - begin} / {end - begin}");
        // A next level without a row ends at 0, which is not above the beginning; the bar is then
        // full and nothing is divided by zero.
        learning.Value = end > begin ? (float)(beast.Exp - begin) / (end - begin) : 1;
        // Labels and foods are paired by their order, and pairing stops at the shorter of the two.
        foreach (var (count, item) in foodCounts.Zip(NGlobal.SysItemInfoList.GetShenShouExpItems()))
            count.Text = "x" + Bag.ItemCount(item).AsText();
    }

    private void ShowQuality(OwnedShenShouInfo beast)
    {
        int next = NGlobal.SysShenShouQualityLevelMaxList.NextQuality(_beast, beast.Quality);
        nextQuality.SetActive(next > 0);
        topQuality.SetActive(next == 0);
        // With no next quality there is neither a sprite, a cap nor a price to look up.
        if (next == 0)
            return;

        qualityNow.SpriteName = NManagerGame.ShenShouQualityNameByInt(beast.Quality);
        qualityNext.SpriteName = NManagerGame.ShenShouQualityNameByInt(next);
        NManagerGame.LoadShenShouIcon(_beast.AsText(), picture => faceNow.Texture = faceNext.Texture = picture);
        // The cap is that of the next quality, while the price below is listed under the present
        // one.
        Push("_cap", NManagerLanguage.TextByKeyAndValue("beast_cap", NGlobal.SysShenShouQualityLevelMaxList.GetMaxLevelByActorIdAndQuality(_beast, next)));
        // Gold was taken out of this list when the table was loaded and is shown at the main
        // button; of the items only the first is shown.
        var item = NGlobal.SysShenShouQualityConsumeList.GetConsumeByActorIdAndQuality(_beast, beast.Quality)?.FirstOrDefault();
        price.Node.SetActive(item != null);
        Push("_priceCount", item is null ? "" : $"{Bag.ItemCount(item.AwardId)} / {item.AwardCount}");
        if (item != null)
            price.SetItemId(item.AwardId, isLittle: false);
    }

    private void ShowStars()
    {
        // A beast not owned has a null star, which compares as false, so it counts as incomplete.
        bool complete = Owned?.Star >= NSysShenShouStarConfigList.MostStars;
        // With all stars every step is lit, whatever the count of steps says.
        for (int i = 0; i < steps.Length; i++)
            steps[i].SetActive(complete || i < (Owned?.BrokenStar ?? 0));
        topStar.SetActive(complete);
        int stones = NGlobal.MGame.GetShenShouStoneByActorID(_beast);
        // After the last star the slot stays only while stones are left, since they can still be
        // exchanged.
        stone.Node.SetActive(!complete || stones > 0);
        exchange.SetActive(complete && stones > 0);
        stone.SetItemId(NGlobal.SysItemInfoList.GetShenShouStoneItemID(_beast), isLittle: false);
        Push("_steps", complete ? "" : $"{Owned?.BrokenStar ?? 0} / {steps.Length}");
        // Stones read as "7 / 20" on the way to the next step, as "x7" when they are only good for
        // exchange, and as nothing when all stars are there and no stones are left.
        Push("_stones", !complete ? $"{stones} / {Beasts.StonesNeeded(_beast)}" : stones > 0 ? "x" + stones.AsText() : "");
        addStep.Node.SetActive(!complete);
        addStep.ShowReady(Owned is { } owned && Beasts.CanAddStep(owned), "btn_positive");
        callStone.SetItemId(NGlobal.SysItemInfoList.GetShenShouStoneItemID(_beast), isLittle: false);
        // The number of skill pictures decides how many abilities are listed, so the info row
        // needs at least as many names and texts.
        if (NGlobal.ShenShouInfoList[_beast] is { } info)
            Push("_abilities", string.Join('\n', skills.Select((_, i) =>
                $"[FFD56B]{NManagerLanguage.TextByKeyAndValue(info.SkillNameID[i])}[-]\n{NManagerLanguage.TextByKeyAndValue(info.SkillIntroduceID[i])}")));
    }

    private void ShowMainButton()
    {
        bool full = Owned is { } beast && Beasts.IsFull(beast);
        // Feeding counts as ready even without food, because the button then leads to where food
        // is found. Raising and calling are ready only when the package allows them.
        bool can = Owned is { } owned ? !full || Beasts.CanRaise(owned) : Beasts.CanCall(_beast);
        grow.ShowReady(can);
        Push("_growWord", NManagerLanguage.TextByKeyAndValue(Owned is null ? CallWord : full ? "hero_raise" : "beast_feed"));
        // Only raising costs gold. full is true only for an owned beast, so Owned can't be null
        // where the price is asked.
        int gold = full && !Beasts.IsHighest(Owned!) ? NGlobal.SysShenShouQualityConsumeList.GetCostByItemIdAndQuality(_beast, Owned!.Quality) : 0;
        cost.SetActive(gold > 0);
        Push("_cost", gold.AsText());
    }
}
