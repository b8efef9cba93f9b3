namespace Server;

/// <summary>Heroes who start over: what they have become is taken back for most of what it took.</summary>
internal static class RebirthRequests
{
    private const int QualityStep = 10;

    /// <summary>What is taken back, by the number in the requests.</summary>
    private enum Part
    {
        Growth = 1,
        Stars = 2,
    }

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.CardRebornPreView, (call, request) => new CardRebornPreViewResponse
        {
            BaseDiamond = call.Economy.Rebirth.Growth,
            StarDiamond = call.Economy.Rebirth.Stars,
            StarCanReborn = Find(call, request.ActorId).Star > 1,
        });
        table.Add(Rpcs.ShowCardRebornStuff, (call, request) =>
        {
            var hero = Find(call, request.ActorId);
            return (Part)request.RebronType == Part.Stars ? new() { StarStuffItems = { Items(Stones(call, hero)) } } : new()
            {
                RankStuffItems = { Items(Drinks(call, hero)) },
                EquipmentStuffItems = { Items(Things(call, hero)) },
                SkillStuffItems = { Items(Lessons(call, hero)) },
            };
        });
        table.Add(Rpcs.EnterCardReborn, StartOver);
    }

    private static EnterCardRebornResponse StartOver(Call call, EnterCardRebornReqeust request)
    {
        call.Need(Feature.Rebirth);
        var hero = Find(call, request.ActorId);
        var stars = (Part)request.RebronType == Part.Stars;
        Award[] back = stars ? [.. Stones(call, hero)] : [.. Drinks(call, hero), .. Things(call, hero), .. Lessons(call, hero)];
        if (back.Length == 0)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "nothing to take back");

        call.Player.PayDiamonds(stars ? call.Economy.Rebirth.Stars : call.Economy.Rebirth.Growth);
        if (stars)
            hero.Star = 1;
        else
            (hero.Level, hero.Experience, hero.Quality, hero.Skills, hero.Worn) = (1, 0, Born(call, hero), [1, 1, 1, 1], []);
        call.Give(back);
        var gains = call.Gains();
        gains.OwnedCardInfo.Add(call.Card(hero));
        return new EnterCardRebornResponse { Rewards = gains, StuffItems = { Items(back) } };
    }

    /// <summary>Experience comes back in the largest bottles that it fills.</summary>
    private static IEnumerable<Award> Drinks(Call call, Hero hero)
    {
        var left = (int)(hero.Experience * call.Economy.Rebirth.Share);
        foreach (var drink in call.Rules.Items.Where(ItemRequests.Teaches).OrderByDescending(static item => item.Number("COMSUME_VALUE")))
        {
            var count = left / drink.Number("COMSUME_VALUE");
            left -= count * drink.Number("COMSUME_VALUE");
            if (count > 0)
                yield return new(CommonAwardType.ITEM, drink.Id, count);
        }
    }

    /// <summary>What is worn, and what the qualities behind the hero took.</summary>
    private static IEnumerable<Award> Things(Call call, Hero hero)
    {
        var (gold, things) = (0, hero.Worn.Select(slot => call.Rules.WearableBy(hero)[slot - 1]).ToList());
        for (var quality = Born(call, hero); quality < hero.Quality; quality += QualityStep)
        {
            things.AddRange(call.Rules.WearableBy(new Hero { Kind = hero.Kind, Quality = quality }));
            gold += call.Economy.Growth.QualityGold[quality];
        }

        return [.. things.CountBy(static thing => thing).Select(static thing => new Award(CommonAwardType.ITEM, thing.Key, thing.Value)), .. Gold(call, gold)];
    }

    private static IEnumerable<Award> Lessons(Call call, Hero hero) =>
        Gold(call, hero.Skills.Sum(reached => Enumerable.Range(1, reached - 1).Sum(level => call.Rules.SkillLevels[level].Number("GOLD"))));

    private static IEnumerable<Award> Stones(Call call, Hero hero)
    {
        var growth = call.Economy.Growth;
        return hero.Star <= 1 ? [] :
        [
            new(CommonAwardType.ITEM, call.Rules.StoneOf(hero.Kind), growth.StarStones[hero.Star - 1] - growth.StarStones[0]),
            .. Gold(call, growth.StarGold.Take(hero.Star).Sum()),
        ];
    }

    private static IEnumerable<Award> Gold(Call call, int spent) =>
        (int)(spent * call.Economy.Rebirth.Share) is > 0 and var gold ? [new(CommonAwardType.GOLD, 0, gold)] : [];

    private static int Born(Call call, Hero hero) => call.Economy.Heroes[hero.Kind].StartQuality ?? QualityStep;

    private static IEnumerable<CommonItem> Items(IEnumerable<Award> awards) =>
        awards.Select(static award => new CommonItem { AwardType = award.Type, StuffItemId = award.Id, StuffItemCount = award.Count });

    private static Hero Find(Call call, int kind) =>
        call.Player.Heroes.Find(hero => hero.Kind == kind) ?? throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no hero {kind}");
}
