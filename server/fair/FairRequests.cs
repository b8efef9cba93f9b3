/*
 * Pairs waiting players into fair matches and carries their launches to both ends through the
 * shared state in World.Fair. A player enters through Match, which queues him and lets PairUp look
 * for an opponent; Pair then begins the match and pushes the start to both. After Ready has come
 * from both sides, Launch takes a launch only while a turn is open, and FinishLaunch and End
 * record what a player has seen and let FairPlay.Settle open the next turn or end the match.
 * Umpire works on the same matches by the clock, so a turn or a whole match can be over before a
 * request comes in.
 */
using static Protocol.ErrorCode;

namespace Server;

/// <summary>Fair matches: how players are paired, and how their launches reach both ends in one order.</summary>
internal static class FairRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.MatchFairBattle, Match);
        table.Add(Rpcs.CancelMatchFairBattle, (call, _) =>
        {
            // Takes the player out of the queue only. A match that has already begun isn't
            // touched, and ends by End or by the umpire.
            call.World.Fair.StopWaiting(call.Player.Id);
            return new();
        });
        table.Add(Rpcs.CheckPlayerFairBattleExist, (call, _) =>
            call.World.Fair.Of(call.Player.Id) is { } match ? new() { IsExist = true, RoomId = match.Id } : new() { IsExist = false });
        table.Add(Rpcs.PlayerRequireBattleMesAgain, Again);
        table.Add(Rpcs.FairBattleLevelReady, Ready);
        table.Add(Rpcs.FairBattleLevelFattingFinished, (call, _) => FinishLaunch(call));
        table.Add(Rpcs.PlayerBattleMes, Launch);
        // This and the heartbeat get an empty answer and change nothing in the match.
        table.Add(Rpcs.SyncFairBattle, static (_, _) => new());
        table.Add(Rpcs.FairBattleHeartBeat, static (_, _) => new());
        table.Add(Rpcs.FairBattleLevelEnd, End);
    }

    private static FairBattleLevelFattingFinishedResponse FinishLaunch(Call call)
    {
        var match = call.World.Fair.Mine(call.Player.Id);
        // Settle reads States for this player by index, so without an entry there it would fail on
        // the missing key.
        if (!match.States.ContainsKey(call.Player.Id))
            return new();

        // Must come before Settle, which goes on only when everybody present is in Done.
        match.Done.Add(call.Player.Id);
        // The player is named so that, if a turn is already open, Settle compares his state with
        // the record and sends PlayNext to him alone.
        call.Settle(match, call.Player.Id);
        return new();
    }

    private static MatchFairBattleResponse Match(Call call, MatchFairBattleRequest request)
    {
        var (player, fair) = (call.Player, call.World.Fair);
        // Of finds a single match for a player, so nobody may queue while one of his is running.
        if (fair.Of(player.Id) != null)
            throw new RefusedException(ROOM_GAME_STARTED);
        if (IsBarred(call, player.Id))
            throw new RefusedException(OwnError.MissedMatch);
        call.CheckConnection();

        // Distinct comes before Take, so that a hero named twice fills one place: 7, 7, 8 counts
        // as two heroes. Too few different ones are refused below.
        Hero[] heroes = [.. request.PlayerActorIds.Distinct().Take(TeamRequests.TeamSize).Select(player.Hero)];
        if (heroes.Length < TeamRequests.TeamSize)
            throw new RefusedException(NOT_ENOUGH_ACTOR);

        var team = new PlayerMes
        {
            UserId = player.Id, ZoneId = ChatNames.Zone, Stance = request.Stance.Within(TeamRequests.LongestText), OwnedCardInfo = { heroes.Select(hero => FairCard(call, hero)) },
        };
        var who = new FairBattleUserInfo
        {
            UserId = player.Id, NickName = player.Name, Icon = player.Icon, IconKuang = player.Frame, UserRank = player.Level, ZoneId = ChatNames.Zone,
        };
        // Asking again replaces the old entry and puts the player at the end of the queue. With
        // two entries he could be paired with himself.
        fair.StopWaiting(player.Id);
        fair.Waiting.Add((team, who));
        PairUp(call);
        return new();
    }

    /// <summary>Brings two of those together who wait and are still there.</summary>
    public static void PairUp(Call call)
    {
        var waiting = call.World.Fair.Waiting;
        // Waiting is the live list of World.Fair, so whoever has lost the game connection loses
        // his place for good and must ask again.
        waiting.RemoveAll(one => !call.World.Presence.Reaches(Connection.Game, one.Team.UserId));
        foreach (var (place, second) in waiting.Index())
        {
            // Searches only the places before this one, so each pair is tried once and the longest
            // waiting comes first. With A, B, C in the queue and A and B kept apart, place 1 tries
            // A for B in vain, then place 2 tries A for C, and B after that.
            int first = waiting.FindIndex(0, place, one => MayMeet(call, one.Team.UserId, second.Team.UserId));
            if (first < 0)
                continue;

            // Begin takes both out of Waiting, and going on with the loop over the changed list
            // would throw. So one call makes one pair at most; later calls, also from Umpire.Look,
            // make the next.
            Pair(call, waiting[first], second);
            return;
        }
    }

    /// <summary>Whoever already waits when his address is barred goes on waiting, and only a companion comes until that is over.</summary>
    private static bool MayMeet(Call call, params long[] players) =>
        !Array.Exists(players, player => IsBarred(call, player)) && !Umpire.AreApart(call, players) || Array.Exists(players, call.World.CompanionPlayers.Contains);

    /// <summary>
    /// A player who isn't found or has no address isn't barred. A missing entry counts as 0, which
    /// is never later than the uptime, and a bar until 300 is over at 300 exactly.
    /// </summary>
    private static bool IsBarred(Call call, long player) =>
        call.World.Players.Find(player)?.Address is { } address && call.World.Fair.Barred.GetValueOrDefault(address) > call.Uptime;

    /// <summary>Everybody's heroes are equally grown, whatever they are at home.</summary>
    private static OwnedCardInfo FairCard(Call call, Hero hero)
    {
        var rules = call.Economy.Fair;
        // Only the id and kind come from the player's own hero. Level, star and quality are those
        // of the rules, and all four skills get the rules' level.
        return HeroCards.Card(call.Rules, new()
        {
            Id = hero.Id, Kind = hero.Kind, Level = rules.Level, Star = rules.Star, Quality = rules.Quality, Skills = [rules.Level, rules.Level, rules.Level, rules.Level],
        }, call.Player.Id, []);
    }

    private static void Pair(Call call, (PlayerMes Team, FairBattleUserInfo Player) first, (PlayerMes Team, FairBattleUserInfo Player) second)
    {
        var start = new FairBattleLevelStartPush
        {
            PlayerMes = { first.Team, second.Team }, StartUserInfo = first.Player, RandomSeed = call.World.Dice.Next(20, int.MaxValue), BattleRoomStartTime = (int)call.Now,
        };
        // Begin writes the room id into start, so it has to run before the copies below are made.
        // It also ends the waiting of both.
        call.World.Fair.Begin(start, first.Team.UserId, second.Team.UserId, call.Uptime, call.Rules.Setting("FPVP_Time"));
        foreach (var (player, rival) in ((long, FairBattleUserInfo)[])[(first.Team.UserId, second.Player), (second.Team.UserId, first.Player)])
        {
            // Each side gets the other as its rival, so each needs a copy of its own. Setting the
            // rival on start itself would change the object that was handed to the match.
            var own = start.Clone();
            own.MatchUserInfo = rival;
            call.Tell(Pushes.FairBattleLevelStartPush, own, player);
        }
    }

    private static PlayerRequireBattleMesAgainResponse Again(Call call, PlayerRequireBattleMesAgainRequest request)
    {
        var match = call.World.Fair.Mine(call.Player.Id);
        match.Return(call.Player.Id, call.Uptime);
        // Launches count from 1, so a start at 3 skips two of them, while 0 and 1 both bring all.
        return new() { FairBattleLevelSatrt = match.Start, BattleMes = { match.Launches.Skip(Math.Max(0, request.StartPlayNum - 1)) } };
    }

    private static FairBattleLevelReadyResponse Ready(Call call, FairBattleLevelReadyRequest request)
    {
        var match = call.World.Fair.Mine(call.Player.Id);
        // Add gives false if the player was ready before, which means that he has loaded the
        // battle anew. While the other isn't ready, either case ends with the empty answer below.
        bool comesBack = !match.Ready.Add(call.Player.Id);
        if (match.Ready.Count < match.Players.Length)
            return new();

        // The umpire measures the longest wait from Waits. It starts afresh when the second player
        // becomes ready, but not when somebody merely repeats it, which would put the limit off.
        if (!comesBack)
            match.Waits = call.Uptime;
        call.Tell(Pushes.FairBattleLevelReadyFinishedPush, new(), comesBack ? [call.Player.Id] : match.Players);
        return new();
    }

    private static PlayerBattleMesResponse Launch(Call call, PlayerBattleMesRequest request)
    {
        var match = call.World.Fair.Mine(call.Player.Id);
        var launch = request.BattleMes;
        // After four launches only number 5 is taken, from the player whose turn it is. A repeated
        // launch, or one that comes after the umpire has played the turn for him, has an old
        // number and is turned down in the answer instead of by an exception.
        if (match.Open is null || match.Turn != call.Player.Id || launch.PlayNum != match.Launches.Count + 1)
            return new() { Res = false, Error = "it isn't your turn" };

        // The sender is set from the connection's player, whatever the message says, before Play
        // stores the launch and sends it to both.
        launch.AttckUserId = call.Player.Id;
        call.Play(match, launch);
        return new() { Res = true };
    }

    private static FairBattleLevelEndResponse End(Call call, FairBattleLevelEndRequest request)
    {
        // Uses Of instead of Mine because the other's report may already have ended the match. The
        // later report then gets an empty answer and no error.
        if (call.World.Fair.Of(call.Player.Id) is not { } match)
            return new();

        // Recorded before Winner is read below.
        match.ReportEnd(call.Player.Id, request.LevelEndRequest.LevelClear);
        if (request.IsGiveUp)
        {
            // Giving up makes the other the winner at once, with left set so that he is told his
            // rival is gone. Otherwise the match ends if a winner is known, and if not, Settle
            // decides; it does nothing while a turn is open.
            Umpire.CountGivenUp(call, match);
            call.Finish(match, match.Other(call.Player.Id), left: true);
        }
        else if (match.Winner is { } winner)
            call.Finish(match, winner, left: false);
        else
            call.Settle(match);
        return new();
    }
}
