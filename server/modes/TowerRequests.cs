namespace Server;

/// <summary>
/// The tower. A storey opens when the one below it is won; heroes and foes keep their wounds. At midnight everybody is
/// fresh again and the climb begins anew, but whoever has been higher may skip what he knows.
/// </summary>
internal static class TowerRequests
{
    private const int PointsPerStorey = 10;
    private const int LongestText = 200;

    /// <summary>The fewest seconds that a team needs which is as strong as the storey asks. A stronger one is as much faster.</summary>
    private const float ShortestVictory = 8;

    private const PlayerTeamIndex Team = PlayerTeamIndex.PlayerTeam_DEMON_TOWER;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.SyncDemonTower, (call, _) => State(call));
        table.Add(Rpcs.DemonTowerStart, Start);
        table.Add(Rpcs.DemonTowerEnd, End);
        table.Add(Rpcs.DemonTowerBoxReward, OpenBox);
        table.Add(Rpcs.DemonTowerSkipLayer, Skip);
    }

    public static SyncDemonTowerResponse State(Call call)
    {
        var climb = call.Player.Today.Tower;
        return new()
        {
            Layer = climb.Storey,
            IsSkip = climb.Storey < call.Player.HighestStorey,
            EnemyHpMp = climb.Foes,
            DemonPoint = (climb.Storey - 1) * PointsPerStorey,
            LastLevelId = Waiting(call).FirstOrDefault()?.Number("LEVEL_ID") ?? 0,
        };
    }

    private static DemonTowerStartResponse Start(Call call, DemonTowerStartRequest request)
    {
        var level = Present(call, request.LevelId);
        if (call.Player.Level < level.Number("RANK_LIMIT"))
            throw new RefusedException(ErrorCode.LEVEL_RANK_LIMITED);

        var fighters = TeamRequests.Fighters(call.Player, Team);
        var climb = call.Player.Today.Tower;
        Condition.CheckStanding(fighters, climb.Heroes, TeamRequests.Guardian(call.Player, Team), climb.Beasts);
        call.CountBesidesEvents(ActivityType.ANY_DEMON_TOWER_COUNT);
        call.Begin(level.Id);
        return new()
        {
            BossHpMp = climb.Foes,
            LevelStart = new() { SyncHeart = call.Hearts(), OwnedCardInfo = { fighters.Select(call.Card) }, OwnedShenShouInfo = call.Guardian(Team) },
        };
    }

    private static DemonTowerEndResponse End(Call call, DemonTowerEndRequest request)
    {
        var player = call.Player;
        var battle = call.Finish(request.LevelId, request.LevelClear, LevelType.ELTYPE_DEMON);
        var day = player.DayOf(battle);
        call.CountForEvents(ActivityType.ANY_DEMON_TOWER_COUNT, 1);
        var climb = day.Tower;
        // Another device may have skipped storeys since.
        if (LevelOf(call, climb.Storey) != request.LevelId)
            return new() { Res = State(call) };

        var fighters = TeamRequests.Fighters(player, Team, day);
        var beast = TeamRequests.Guardian(player, Team);
        Condition.Read(request.UserActorHpMp, fighters, climb.Heroes);
        Condition.Read(request.ShenShouHp, beast, climb.Beasts);
        if (request.LevelClear)
        {
            if (climb.Foes == "")
                CheckVictory(call, battle, fighters);
            player.HighestStorey = Math.Max(player.HighestStorey, climb.Storey);
            climb.Storey++;
            call.GiveCoins(LevelType.ELTYPE_DEMON);
            climb.Foes = "";
            if (day != player.Today)
                call.SendUnopenedChests(day);
        }
        else
        {
            climb.Foes = request.BossHpMp.Within(LongestText);
            player.Teams[(int)Team] = new Team("");
        }

        return new()
        {
            Result = request.LevelClear, OwnedCardInfo = { fighters.Select(call.Card) }, OwnedShenShouInfo = beast is null ? null : call.Card(beast),
            PlayerInfo = call.Profile(), Res = State(call),
        };
    }

    /// <summary>Refuses a victory over foes without wounds that no skill can bring, since the tower has a ranking.</summary>
    private static void CheckVictory(Call call, Battle battle, Hero[] fighters)
    {
        float odds = call.OddsAgainst(call.Rules.Levels[battle.Level].Number("RECOMMEND_FIGHT_NUM"), fighters);
        call.CheckVictory(battle.Began, odds);
        // The clock may have been set back since.
        if (call.Now - battle.Began is var seconds and >= 0 && seconds < odds * ShortestVictory)
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"nobody so weak wins level {battle.Level} so fast");
    }

    /// <summary>Opens what is still closed, and tells what was in it.</summary>
    public static Award[] OpenAll(Call call, Climb climb) => Open(call, climb, [.. Waiting(call, climb)]);

    private static DemonTowerBoxRewardResponse OpenBox(Call call, DemonTowerBoxRewardRequest request)
    {
        if (Waiting(call).FirstOrDefault(storey => storey.Id == request.Layer) is not { } storey)
            throw new RefusedException(ErrorCode.AWARD_HAD_REWARD);

        var rewards = Give(call, [storey]);
        return new() { Rewards = rewards, Res = State(call) };
    }

    /// <summary>Up to the highest storey that was ever won, which has to be won again.</summary>
    private static DemonTowerSkipLayerResponse Skip(Call call, DemonTowerSkipLayerRequest request)
    {
        var climb = call.Player.Today.Tower;
        if (climb.Storey >= call.Player.HighestStorey)
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, "there is nothing to skip");

        int from = climb.Storey;
        (climb.Storey, climb.Foes) = (call.Player.HighestStorey, "");
        call.Count(ActivityType.ANY_DEMON_TOWER_COUNT);
        call.GiveCoins(LevelType.ELTYPE_DEMON, climb.Storey - from);
        var rewards = Give(call, [.. Waiting(call).Where(storey => storey.Id >= from)]);
        return new() { Rewards = rewards, Res = State(call) };
    }

    private static CommonRewardRes Give(Call call, Row[] storeys)
    {
        call.Give(Open(call, call.Player.Today.Tower, storeys));
        return call.Gains();
    }

    private static Award[] Open(Call call, Climb climb, Row[] storeys)
    {
        climb.Opened.UnionWith(storeys.Select(static storey => storey.Id));
        return [.. storeys.SelectMany(storey => Awards.Of(storey.Numbers("AWARD")).Concat(VipAwards(call, storey)))];
    }

    /// <summary>What a storey holds besides for the highest VIP level that the player has reached.</summary>
    private static IEnumerable<Award> VipAwards(Call call, Row storey)
    {
        int[] levels = [.. storey["VIP_LEVEL"].Split('|', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        int place = Array.FindLastIndex(levels, level => level <= call.VipLevel());
        return place < 0 ? [] : Awards.Of(Row.ToNumbers(storey["VIP_AWARD"].Split('|')[place]));
    }

    private static IEnumerable<Row> Waiting(Call call) => Waiting(call, call.Player.Today.Tower);

    /// <summary>Storeys that were won on a day and still hold their reward.</summary>
    private static IEnumerable<Row> Waiting(Call call, Climb climb) =>
        call.Rules.Storeys.Where(storey => storey.Id < climb.Storey && storey["AWARD"] != "" && !climb.Opened.Contains(storey.Id));

    /// <summary>0 above the highest storey.</summary>
    private static int LevelOf(Call call, int storey) => call.Rules.Storeys.FirstOrDefault(row => row.Id == storey)?.Number("LEVEL_ID") ?? 0;

    private static Row Present(Call call, int level)
    {
        int storey = call.Player.Today.Tower.Storey;
        return LevelOf(call, storey) == level
            ? call.Rules.Levels[level]
            : throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"level {level} isn't storey {storey}");
    }
}
