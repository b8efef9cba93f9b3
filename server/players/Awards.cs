namespace Server;

internal static class Awards
{
    /// <summary>Tables list a point of the day among the items, but nobody can own it.</summary>
    private const int DayPoint = 881015;

    /// <summary>Those of a row with columns AWARD_TYPE_1, AWARD_ID_1, AWARD_COUNT_1 and so on.</summary>
    public static IEnumerable<Award> Of(Row row) =>
        from n in Enumerable.Range(1, 5)
        let type = row.Number($"AWARD_TYPE_{n}")
        where type != 0
        select new Award((CommonAwardType)type, row.Number($"AWARD_ID_{n}"), row.Number($"AWARD_COUNT_{n}"));

    /// <summary>Those of a row with columns AWARD_1, AWARD_2 and so on, which hold one each.</summary>
    public static IEnumerable<Award> OfPlan(Row row) => Enumerable.Range(1, 5).SelectMany(n => Of(row.Numbers($"AWARD_{n}")).Take(1));

    /// <summary>Those of a text like "1,0,100;10,220005,5;".</summary>
    public static IEnumerable<Award> Of(int[] numbers) =>
        numbers.Chunk(3).Select(award => new Award((CommonAwardType)award[0], award[1], award[2]));

    /// <summary>The same of numbers that somebody has written by hand. Null if one of the awards can't be given.</summary>
    public static Award[]? Checked(int[] numbers) =>
        numbers.Length > 0 && numbers.Length % 3 == 0 && Of(numbers).All(CanBeGiven) ? [.. Of(numbers)] : null;

    public static bool CanBeGiven(Award award) => award.Count > 0 && award.Type switch
    {
        CommonAwardType.ITEM or CommonAwardType.ACTOR or CommonAwardType.SKIN => award.Id > 0,
        CommonAwardType.RMB or CommonAwardType.GOLD or CommonAwardType.POWER or CommonAwardType.EXP => award.Id == 0,
        var money => Player.IsCoin(money) && award.Id == 0,
    };

    public static CommonItem AsItem(this Award award) => new() { AwardType = award.Type, StuffItemId = award.Id, StuffItemCount = award.Count };

    /// <summary>The same, for the messages that have another form for it.</summary>
    public static CommonReward AsReward(this Award award) => new() { Type = (int)award.Type, Id = award.Id, Count = award.Count };

    /// <summary>What the client celebrates.</summary>
    public static ShowRewards Shown(this IEnumerable<Award> awards) => new() { Rewards = { awards.Select(AsReward) } };

    public static bool IsDayPoint(Award award) => award is { Type: CommonAwardType.ITEM, Id: DayPoint };

    /// <summary>Takes a price that is written like an award.</summary>
    public static void Pay(this Call call, IEnumerable<Award> price)
    {
        foreach (var part in price)
        {
            if (part.Type == CommonAwardType.ITEM)
                call.Player.Take(part.Id, part.Count);
            else
                call.Player.Pay(part.Type, part.Count);
        }
    }

    public static void Give(this Call call, IEnumerable<Award> awards)
    {
        foreach (var award in awards)
        {
            if (award.Type == CommonAwardType.RMB)
                call.Player.Diamonds += award.Count;
            else if (award.Type == CommonAwardType.GOLD)
                call.Player.Gold += award.Count;
            else if (IsDayPoint(award))
                call.Player.Today.Points += award.Count;
            else if (award.Type == CommonAwardType.ITEM)
                call.Player.Add(award.Id, award.Count);
            else if (award.Type == CommonAwardType.POWER)
                call.Player.Hearts.Points += award.Count;
            else if (award.Type == CommonAwardType.EXP)
                call.Learn(award.Count);
            else if (award.Type == CommonAwardType.ACTOR)
            {
                for (int i = 0; i < award.Count; i++)
                    call.GiveHero(award.Id);
            }
            else if (award.Type == CommonAwardType.SKIN)
                call.Dress(award.Id);
            else if (Player.IsCoin(award.Type))
                call.Player.Coins[award.Type] = call.Player.Coins.GetValueOrDefault(award.Type) + award.Count;
            else
                throw new InvalidOperationException($"The demo gives no {award.Type}.");
        }
    }

    /// <summary>How many of a thing the player has.</summary>
    public static int Owns(this Call call, Award thing) => thing.Type switch
    {
        CommonAwardType.RMB => call.Player.Diamonds,
        CommonAwardType.GOLD => call.Player.Gold,
        _ => call.Player.Count(thing.Id),
    };
}
