namespace Client.Features;

/// <summary>What a treasure's next level takes, and what all of its levels give.</summary>
public sealed partial class NDataTreasurePackage
{
    private const int Coins = (int)CommonAwardType.TREASURE_CURRENCY;
    private const int FirstGainName = 109;
    private const int StyleGroups = 5;

    /// <summary>Stands for all styles of heroes.</summary>
    public const int EveryHero = 999;

    /// <summary>What the next level uses up; null at the highest.</summary>
    public List<NRewardItemData>? Price(int itemId) =>
        NGlobal.SysTreasureItemConsumeList.RowOf(itemId, GetTreasureUnitLevelByItemId(itemId) + 1) is { } row ? NDataElement.ParseAward(row.RankUpNeedItems) : null;

    /// <summary>How many the player has of something that treasures use up.</summary>
    public static int Owned(NRewardItemData thing) =>
        thing.AwardType == Coins ? NGlobal.MGame.playerInfo.TreasureGold : NGlobal.MGame.StuffInfoPackage.ItemCount(thing.AwardId);

    public bool CanRankUp(int itemId) =>
        GetTreasureInfoByItemId(itemId) is { } unit && unit.Level < NGlobal.SysTreasurePropertyList.GetTreasureMaxLevel(itemId)
        && Price(itemId)?.TrueForAll(static thing => Owned(thing) >= thing.AwardCount) == true;

    /// <summary>Whether all parts stand above the treasure.</summary>
    public bool PartsAreAhead(int mainItemId) => GetTreasureInfoResponseByMainItemId(mainItemId) is { } info
        && info.TreasureUnits.All(part => part.Level > info.TreasureUnitMain.Level);

    public bool CheckMainTreasurePoint(int mainItemId) => PartsAreAhead(mainItemId) && CanRankUp(mainItemId);

    /// <summary>The treasure or one of its parts can rise.</summary>
    public bool CheckMainTreasureButtonPoint(int mainItemId) => GetTreasureInfoResponseByMainItemId(mainItemId) is { } info
        && (info.TreasureUnits.Any(part => CanRankUp(part.ItemId)) || CheckMainTreasurePoint(mainItemId));

    public bool CheckLobbyMenuTreasure() => m_pTreasureInfoResponse.Keys.Any(CheckMainTreasureButtonPoint);

    /// <summary>All that a treasure has given so far: a line for each strength, and for whom.</summary>
    public string GetBasePropertyText(int itemId)
    {
        var sums = new float[StyleGroups, NSysTreasureProperty.Kinds];
        for (int level = 1; level <= GetTreasureUnitLevelByItemId(itemId); level++)
        {
            if (NGlobal.SysTreasurePropertyList.GetInfoByItemIdAndLevel(itemId, level, NSysTreasureProperty.OfTreasure) is not { } gain)
                continue;

            var groups = (gain.EffectActorID ?? []).Select(static style => style == EveryHero ? StyleGroups - 1 : style);
            foreach (int group in groups.Where(static group => group is >= 0 and < StyleGroups))
            {
                foreach (var (kind, value) in gain.Values.Index())
                    sums[group, kind] += value;
            }
        }

        var text = new System.Text.StringBuilder();
        for (int group = 0; group < StyleGroups; group++)
        {
            for (int kind = 0; kind < NSysTreasureProperty.Kinds; kind++)
            {
                if (sums[group, kind] > 0)
                    text.Append(StyleName(group == StyleGroups - 1 ? EveryHero : group)).Append(GainName(kind)).Append(":+").Append(sums[group, kind].AsText()).Append('\n');
            }
        }

        return text.ToString();
    }

    /// <summary>What treasures give to a team, a line for each strength.</summary>
    public static IEnumerable<string> Lines(PlayerCardTreasureProperty? gain) => gain is null ? [] : new[]
    {
        gain.Blood, gain.PhysicalAttack, gain.MagicAttack, gain.PhysicalDefence, gain.MagicDefence, gain.PhysicalCritical, gain.MagicCritical,
        gain.PhysicalPenetrate, gain.MagicPenetrate, gain.PhysicalStealLife, gain.MagicStealLife, gain.Speed, gain.RecoverBlood, gain.RecoverAnger,
    }.Index().Where(static value => value.Item > 0).Select(static value => $"{GainName(value.Index)} +{value.Item}.0");

    public static string StyleName(int style) => NManagerLanguage.TextByKeyAndValue("HeroStyles_" + style.AsText());

    /// <summary>The name of a strength, in the order of <see cref="NSysTreasureProperty.Values"/>.</summary>
    public static string GainName(int kind) => NManagerLanguage.TextByKeyAndValue(FirstGainName + kind);
}
