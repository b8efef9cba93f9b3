using Google.Protobuf;

namespace Server;

/// <summary>The last fights of each player in the arena, for both sides to watch again.</summary>
internal static class ArenaHistory
{
    private const int Kept = 10;

    /// <summary>
    /// Records are sent all at once, and everybody else at the player's address waits meanwhile. So where fights were long, only the last ones can be watched.
    /// </summary>
    public const int MostRecorded = 200_000;

    /// <summary>More than a fight of three minutes takes.</summary>
    private const int LongestRecord = 60_000;

    public static CompetitionHistoryListResponse Of(Call call, long player)
    {
        var fights = Read<CompetitionHistoryListResponse>(call, Fights(player)) ?? new();
        int recorded = 0;
        foreach (var fight in fights.CompetitionHistorys)
        {
            fight.IsDisplay &= fight.CompetitionedTime >= call.World.ReplaysSince && (recorded += fight.Video.Data.Length) <= MostRecorded;
            if (!fight.IsDisplay)
                fight.Video.Data = ByteString.Empty;
        }

        return fights;
    }

    /// <summary>Keeps the heroes as they are at the beginning, since they can change before somebody watches.</summary>
    public static void Begin(Call call, StartCompetitionResponse fight) => call.World.Players.Share(Running(call.Player.Id), Wire.Encode(new CompetitionVideo
    {
        Attack = { fight.OwnedCardInfo },
        Defence = { fight.OwnedCardInfos },
        CompetitorShenShouAttack = fight.OwnedShenShouInfoAttack,
        CompetitorShenShouDefence = fight.OwnedShenShouInfoDefend,
    }));

    /// <param name="record">How it went, as the client has written it down.</param>
    public static void End(Call call, Competitor attacker, Competitor defender, bool won, int places, ByteString record)
    {
        var video = Read<CompetitionVideo>(call, Running(call.Player.Id)) ?? new();
        video.Data = record.Length <= LongestRecord ? record : ByteString.Empty;
        foreach (var (player, hasWon) in new[] { (attacker.UserId, won), (defender.UserId, !won) })
        {
            if (Townsfolk.Has(player))
                continue;

            var fights = Of(call, player);
            fights.CompetitionHistorys.Insert(0, new CompetitionHistory
            {
                UserCompetitor = attacker,
                Competitor = defender,
                Result = hasWon,
                RankingUpOrDown = places,
                CompetitionedTime = (int)call.Now,
                Video = video,
                IsDisplay = video.Data.Length > 0,
            });
            while (fights.CompetitionHistorys.Count > Kept)
                fights.CompetitionHistorys.RemoveAt(Kept);
            call.World.Players.Share(Fights(player), Wire.Encode(fights));
        }
    }

    private static T? Read<T>(Call call, string name) where T : class, IMessage<T>, new() =>
        call.World.Players.Shared(name) is { } bytes ? Wire.Decode<T>(bytes) : null;

    private static string Running(long player) => $"arena fight {player}";

    private static string Fights(long player) => $"arena fights {player}";
}
