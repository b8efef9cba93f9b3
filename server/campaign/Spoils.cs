namespace Server;

/// <summary>What a battle brings, and how the client hears of it.</summary>
internal static class Spoils
{
    /// <summary>Pays for a won level, with what events promised when the battle began.</summary>
    /// <param name="share">Of the gold and the experience, in percent.</param>
    public static void Reward(this Call call, Battle battle, Dictionary<int, int> loot, Hero[] fighters, LevelEndResponse response, int share = 100)
    {
        var (level, day) = (call.Rules.Levels[battle.Level], call.Player.DayOf(battle).Day);
        response.AccountExpAdd = level.Number("EXP") * share / 100;
        response.ActorExpAdd = response.AccountExpAdd * call.Economy.Growth.HeroExperience;
        response.GoldAdd = level.Number("GOLD") * share / 100;
        response.DropItem.Add(call.GiveSpoils(response.AccountExpAdd, response.GoldAdd, loot, call.LootTimes(level, day)));
        response.DropItem.Add(call.GiveEventDrops(level, day));
        foreach (var hero in fighters)
            call.Learn(hero, response.ActorExpAdd);
    }

    /// <summary>Launches count for stars: all of them, or where there is a boss only those at the boss.</summary>
    public static int StarsFor(this Row level, int launches, int atBoss) => level.StarsFor(level["MONSTER_BOSS"] == "" ? launches : atBoss);

    public static int StarsFor(this Row level, int launches) =>
        launches <= level.Number("FAST_CLEAR_COUNT") ? 3 : launches <= level.Number("FAIR_CLEAR_COUNT") ? 2 : 1;

    public static void GiveCoins(this Call call, LevelType mode, int times = 1) => call.Give(call.Coins(mode, times));

    /// <summary>The money of the mode's own page in the shop.</summary>
    public static IEnumerable<Award> Coins(this Call call, LevelType mode, int times = 1) =>
        (call.Economy.Coins.GetValueOrDefault(mode) ?? []).Select(coins => new Award(coins.Key, 0, coins.Value * times));

    /// <param name="times">How many times the loot counts.</param>
    public static IEnumerable<LevelDropItem> GiveSpoils(this Call call, int experience, int gold, Dictionary<int, int> loot, int times = 1)
    {
        call.Learn(experience);
        call.Player.Gold += gold;
        foreach (var (item, count) in loot)
            call.Player.Add(item, count * times);
        return loot.Select(item => new LevelDropItem { ItemId = item.Key, Count = item.Value * times });
    }

    /// <summary>Adds the records that a battle changes.</summary>
    public static LevelEndResponse With(this LevelEndResponse response, Call call, Hero[] fighters)
    {
        response.OwnedCardInfo.Add(fighters.Select(call.Card));
        response.PlayerInfo = call.Profile();
        response.SyncHeart = call.Hearts();
        response.SyncCouragePoint = call.Courage();
        response.NightmareDailyCount = call.Nightmares();
        response.OwnedStuffInfo.Add(call.Changed());
        return response;
    }
}
