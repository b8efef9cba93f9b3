using System.Text.Json;
using static Protocol.ErrorCode;

namespace Server;

/// <summary>A ranking that is fought for: who beats somebody above changes places with them.</summary>
/// <param name="freeFights">The setting that says how many fights a day there are.</param>
/// <param name="heroes">How many can take part.</param>
/// <param name="defence">The team of whoever is challenged, or the first one where there are more.</param>
/// <param name="isAbroad">It is fought with people of other servers, who need no rest.</param>
internal sealed class Arena(LevelType type, string freeFights, PurchaseCountType fightPrice, PurchaseCountType rivalsPrice, int heroes, PlayerTeamIndex defence, bool isAbroad = false)
{
    /// <summary>Each player has one team here, and three in the next one.</summary>
    public static readonly Arena Solo = new(LevelType.ELTypePVP, "Free_Competition_num",
        PurchaseCountType.COMPETITION_BUY_COUNT, PurchaseCountType.COMPETITION_REFRESH_COUNT, heroes: 4, PlayerTeamIndex.PlayerTeam_Pvp_Defend);

    public static readonly Arena Trio = new(LevelType.ELTypeAPVP, "Free_APVP_num",
        PurchaseCountType.APVP_BUY_COUNT, PurchaseCountType.APVP_REFRESH_COUNT, heroes: 12, PlayerTeamIndex.PlayerTeam_APVP_Defence_team1);

    public static readonly Arena Masters =
        new(LevelType.ELTypeCrossServerMasterPvp, "Free_Master_num",
            PurchaseCountType.COMPETITION_BUY_COUNT, PurchaseCountType.COMPETITION_REFRESH_COUNT, heroes: 4,
            PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Defend, isAbroad: true);

    /// <summary>Rivals come from so many places above the player, and more from further down.</summary>
    private const int NearestPlaces = 5;
    private const int Tenth = 10;

    /// <summary>What part of a newcomer's strength those just above have.</summary>
    private const double FirstRivals = 0.6;

    private static readonly Arena[] All = [Solo, Trio, Masters];

    private readonly string _name = $"places {type}";

    public LevelType Type => type;

    public static Arena Of(LevelType type) => All.FirstOrDefault(arena => arena.Type == type) ?? throw new RefusedException(CLIENT_REQUEST_PARAM_ERROR, $"no arena {type}");

    /// <summary>Whoever has never been here gets an empty one, which says the same as none. So does the day.</summary>
    public ArenaRecord Record(Player player) => player.Arenas.TryGetValue(type, out var record) ? record : player.Arenas[type] = new();

    public ArenaDay Day(Player player) => player.Today.Arenas.TryGetValue(type, out var day) ? day : player.Today.Arenas[type] = new();

    /// <summary>0 also if it would take longer than a rest does: then the clock was set back since it began.</summary>
    public int SecondsToRest(Call call) => Record(call.Player).Rested - call.Now is > 0 and var left && left <= call.Economy.Arena.Rest ? (int)left : 0;

    /// <summary>The player's rank. Who comes for the first time gets a place from which the next ones up can be beaten.</summary>
    public int Enter(Call call)
    {
        var places = Places(call);
        int place = places.IndexOf(call.Player.Id);
        if (place >= 0)
            return place + 1;

        double power = FirstRivals * call.PowerOf(call.Player, heroes);
        place = places.FindIndex(places.FindLastIndex(id => Townsfolk.Has(id) && call.PowerOf(call.Meet(id), heroes) > power) + 1, Townsfolk.Has);
        places.Add(place < 0 ? call.Player.Id : places[place]);
        if (place < 0)
            place = places.Count - 1;
        places[place] = call.Player.Id;
        Keep(call, places);
        return Record(call.Player).Best = place + 1;
    }

    /// <returns>0 for whoever has never been here.</returns>
    public int RankOf(Call call) => Places(call).IndexOf(call.Player.Id) + 1;

    /// <summary>Whom the player may challenge, the highest first.</summary>
    public IEnumerable<(Player Rival, int Rank)> Rivals(Call call)
    {
        var places = Places(call);
        return Record(call.Player).Rivals.Select(id => (Rival: call.Meet(id), Rank: places.IndexOf(id) + 1)).OrderBy(static rival => rival.Rank);
    }

    /// <summary>Chooses them. They stay until one of them was fought or fell behind.</summary>
    /// <param name="others">They go at once, as far as there are others.</param>
    public void ChooseRivals(Call call, bool others = false)
    {
        var record = Record(call.Player);
        int rank = Enter(call);
        var places = Places(call);
        int count = Math.Min(call.Economy.Arena.Rivals, rank - 1);
        if (others || record.Rivals.Count(id => places.IndexOf(id) < rank - 1 && call.MeetOrNone(id) != null) != count)
        {
            int[] near = [.. Enumerable.Range(1, Math.Min(rank - 1, NearestPlaces + rank / Tenth))];
            call.World.Dice.Shuffle(near);
            record.Rivals = [.. near.Select(distance => places[rank - 1 - distance]).Where(id => call.MeetOrNone(id) != null).OrderBy(id => record.Rivals.Contains(id)).Take(count)];
        }
    }

    public void ChangeRivals(Call call)
    {
        var before = Record(call.Player).Rivals;
        ChooseRivals(call, others: true);
        // Near the top there are no others.
        if (!Record(call.Player).Rivals.Except(before).Any())
            throw new RefusedException(COMPETITION_HAVE_BEEN_NUMONE);

        call.Player.PayGold(call.Rules.Price(rivalsPrice, Day(call.Player).Refreshed++));
    }

    public void BuyFight(Call call)
    {
        var day = Day(call.Player);
        if (day.Fights < call.Rules.Setting(freeFights))
            throw new RefusedException(COMPETITION_IN_FREE_TIME);
        if (day.Bought >= call.May(Privilege.ArenaFights))
            throw new RefusedException(NOT_BUY_MORE);

        call.Player.PayDiamonds(call.Rules.Price(fightPrice, day.Bought++));
        day.Fights--;
        Record(call.Player).Rested = 0;
    }

    public void EndRest(Call call)
    {
        if (SecondsToRest(call) == 0)
            return;

        call.Player.PayDiamonds(call.Rules.Setting("buyTimePrice"));
        Record(call.Player).Rested = 0;
    }

    /// <summary>Takes one of the day's fights.</summary>
    /// <param name="rank">Where the player has seen the rival.</param>
    public (Player Rival, string Sign) Begin(Call call, long rival, int rank)
    {
        var (record, day) = (Record(call.Player), Day(call.Player));
        // The game's count of the rest can end a moment before this one.
        if (SecondsToRest(call) > Call.Lag.Seconds)
            throw new RefusedException(COMPETITION_NOT_COOL_DOWN);
        if (day.Fights >= call.Rules.Setting(freeFights))
            throw new RefusedException(COMPETITION_OVER_FREE_TIME);
        if (!record.Rivals.Contains(rival) || Places(call).IndexOf(rival) + 1 is var now && (now != rank || now > Enter(call)))
            throw new RefusedException(COMPETITION_START_RANK_CHANGE);

        day.Fights++;
        var defender = call.Meet(rival);
        float odds = call.OddsAgainst(Defenders(defender).Sum(hero => call.Card(defender, hero).FightNum), call.Player.Heroes, heroes);
        record.Fight = new Challenge(Guid.NewGuid().ToString("N"), rival, call.Now, odds);
        return (defender, record.Fight.Sign);
    }

    public int SecondsOf(Call call, string sign) => (int)Math.Max(0, call.Now - Fight(call, sign).Began);

    /// <summary>Gives the winner the better place.</summary>
    /// <returns>The rival, and the places that were won.</returns>
    public (Player Rival, int Places) End(Call call, string sign, bool won)
    {
        var (record, fight) = (Record(call.Player), Fight(call, sign));
        if (won)
            call.CheckVictory(fight.Began, fight.Odds);

        var rival = call.Meet(fight.Rival);
        (record.Fight, record.Rivals, record.Rested) = (null, [], isAbroad ? 0 : call.Now + call.Economy.Arena.Rest);
        if (!won)
            return (rival, 0);

        record.Wins++;
        call.GiveCoins(type);
        var places = Places(call);
        int mine = places.IndexOf(call.Player.Id), theirs = places.IndexOf(rival.Id);
        if (theirs > mine)
            return (rival, 0);

        (places[mine], places[theirs]) = (places[theirs], places[mine]);
        Keep(call, places);
        record.Best = Math.Min(record.Best, theirs + 1);
        return (rival, mine - theirs);
    }

    /// <summary>Tells a player of an attack, now or at the next login.</summary>
    public void Warn(Call call, Player attacked)
    {
        if (Townsfolk.Has(attacked.Id))
            return;

        Record(attacked).Attacked = true;
        call.World.Players.Save(attacked);
        call.Tell(Pushes.SocketSyncPointPush, new() { SyncPoint = attacked.News() }, attacked.Id);
    }

    public static CompetitorActor Outline(OwnedCardInfo hero) =>
        new() { PlayerActorId = hero.Id, ActorId = hero.ActorId, Quality = hero.Quality, Star = hero.Star, Level = hero.Level, SkinId = hero.SkinId };

    /// <summary>Whoever stands first.</summary>
    public IEnumerable<Player> First(Call call, int count) => Places(call).Select(call.MeetOrNone).OfType<Player>().Take(count);

    private IEnumerable<Hero> Defenders(Player rival) => heroes > TeamRequests.TeamSize
        ? Lineup.Of(rival, defence).SelectMany(team => TeamRequests.Members(rival, team.Heroes))
        : TeamRequests.Fighters(rival, defence);

    private Challenge Fight(Call call, string sign) =>
        Record(call.Player).Fight is { } fight && fight.Sign == sign ? fight : throw new RefusedException(COMPETITION_NOT_RIGHT_TOKEN);

    private List<long> Places(Call call) => call.World.Players.Shared(_name) is { } kept
        ? JsonSerializer.Deserialize<List<long>>(kept)!
        : [.. Enumerable.Range(1, call.Economy.Arena.Places).Select(place => isAbroad ? Foreigners.At(call, place) : place)];

    private void Keep(Call call, List<long> places) => call.World.Players.Share(_name, JsonSerializer.SerializeToUtf8Bytes(places));
}
