/*
 * Builds the protocol messages for a war from its live objects and assigns nothing in the war
 * itself. Identity is the shared piece: moves, positions and garrisons embed it, while Point and
 * Armies both describe armies through Record. Side numbers index war.Sides, and the first guild in
 * a message is the War.Own side.
 */
namespace Server;

/// <summary>A war as clients see it. Each guild sees itself as the own one; only the player's has players.</summary>
internal static class WarRecords
{
    private const int Standing = 1, Marching = 2;
    private const int Free = 1, Held = 2;
    private const int Won = 1, Lost = 2, Drawn = 3;

    /// <summary>
    /// Zone and guild are looked up through the fighter's side, so fighter.Side must be a valid
    /// index into war.Sides.
    /// </summary>
    public static UniqueUserInfo Identity(War war, Fighter fighter) => new()
    {
        ZoneId = war.Sides[fighter.Side].Zone,
        UserId = fighter.Id,
        NickName = fighter.Name,
        GuildId = war.Sides[fighter.Side].Guild,
        VipLevel = fighter.Vip,
        UserRank = fighter.Level,
        Icon = fighter.Icon,
        IconBorder = fighter.Frame,
    };

    /// <summary>
    /// Needs a fighter on the march: March is dereferenced without a check, so callers have to test
    /// it first, as Position does.
    /// </summary>
    public static GuildBattleEventMove Move(War war, Fighter fighter) => new()
    {
        UserInfo = Identity(war, fighter),
        FromPointId = fighter.Place,
        EndPointId = fighter.March!.To,
        StartTimeStamp = fighter.March.Start,
        EndTimeStamp = fighter.March.End,
    };

    /// <summary>
    /// The result is told from the own side's view, and a Winner that is neither side gives Drawn.
    /// A war decided by score before its Ends counts as finished early.
    /// </summary>
    public static GuildBattleEventFinish Finish(War war) => new()
    {
        IsFinishedAheadOfTime = war.Now < war.Ends,
        Guild1ZoneId = war.Sides[War.Own].Zone,
        Guild1GuildId = war.Sides[War.Own].Guild,
        Guild1Score = war.Sides[War.Own].Score,
        Guild2ZoneId = war.Sides[War.Enemy].Zone,
        Guild2GuildId = war.Sides[War.Enemy].Guild,
        Guild2Score = war.Sides[War.Enemy].Score,
        Guild1Result = war.Winner switch { War.Own => Won, War.Enemy => Lost, _ => Drawn },
    };

    /// <summary>
    /// Without a fighter, as when a guild member asks for news before entering, the personal score
    /// is 0.
    /// </summary>
    public static GuildBattleCurrentScore Score(War war, Fighter? me) => new()
    {
        MyGuildScore = war.Sides[War.Own].Score, EnemyGuildScore = war.Sides[War.Enemy].Score, MyScore = me?.Score ?? 0,
    };

    public static GuildBattleAllPlayerPositionInfo Positions(War war) => new() { OnePlayerPosition = { war.Fighters.Select(fighter => Position(war, fighter)) } };

    public static GuildBattleOnePointInfo Point(War war, Fort fort)
    {
        var point = new GuildBattleOnePointInfo
        {
            PointId = fort.Id, State = fort.Side == War.Nobody ? Free : Held, OccupyUserName = fort.Taker, ProtectEnd = (int)fort.ProtectedUntil, GarrisonInfo = new(),
        };
        // War.Sides may only be indexed when a guild holds the fort; otherwise both ids keep the
        // protobuf default of 0.
        if (fort.Side != War.Nobody)
            (point.OccupyZoneId, point.OccupyGuildId) = (war.Sides[fort.Side].Zone, war.Sides[fort.Side].Guild);
        foreach (var post in fort.Garrison)
        {
            // A garrison post names its fighter by position in war.Fighters, not by user id, so
            // removing or reordering fighters would make posts point at somebody else.
            var fighter = war.Fighters[post.Fighter];
            point.GarrisonInfo.GarrisonInfo.Add(new GuildBattleOneGarrisonInfo
            {
                UserInfo = Identity(war, fighter), ArmyInfo = Record(fighter.Army(post.Army)!), ArmyId = post.Army,
            });
        }

        return point;
    }

    public static GuildBattleOneUserAllArmyInfo Armies(Fighter fighter) => new() { ArmyInfo = { fighter.Armies.Select(Record) } };

    /// <summary>
    /// The state is tested in order: an army with a fort is GARRISON whatever its strength. With
    /// Fort 0, strength 500 gives IDLE and strength 0 gives DEATH.
    /// </summary>
    private static GuildBattleOneArmyInfo Record(Army army) => new()
    {
        Number = army.Number,
        CurrentFightNum = army.Strength,
        DeadTime = army.Beaten,
        RecoverTime = army.Back,
        State = army.Fort != 0 ? GuildBattleArmyState.GARRISON : army.Strength > 0 ? GuildBattleArmyState.IDLE : GuildBattleArmyState.DEATH,
        PointId = army.Fort,
        AllHeroInfo = new()
        {
            HeroInfo =
            {
                army.Heroes.Select(hero => new GuildBattleOneArmyHeroInfo
                {
                    HeroId = hero.Kind, FightNum = hero.Power, Star = hero.Star, Quality = hero.Quality, Rank = hero.Level, SkinId = hero.Skin,
                }),
            },
        },
    };

    private static GuildBattlePlayerPosition Position(War war, Fighter fighter)
    {
        var position = new GuildBattlePlayerPosition { UserInfo = Identity(war, fighter), State = fighter.March == null ? Standing : Marching, PointId = fighter.Place };
        if (fighter.March != null)
            position.MoveInfo = Move(war, fighter);
        return position;
    }
}
