/*
 * Answers one call with up to eight hero cards, the requested hero first and the others drawn by
 * shuffling, all made for the answer and not added to the player.
 */
namespace Server;

/// <summary>Lends a hero whom the player may not have yet, with three companions, and four others to fight.</summary>
internal static class TryOutRequests
{
    private const int Companions = 3, Opponents = 4;
    private const int Level = 20, Quality = 40, Star = 3;

    public static void Add(RequestTable table) => table.Add(Rpcs.TryPlay, Lend);

    private static TryPlayResponse Lend(Call call, TryPlayRequest request)
    {
        if (!call.Rules.HeroKinds.Contains(request.ActorId))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no hero {request.ActorId}");

        // Without the requested hero, who is put in front later and would otherwise appear twice.
        int[] others = [.. call.Rules.HeroKinds.Where(kind => kind != request.ActorId)];
        call.World.Dice.Shuffle(others);
        // Ids follow the place: the requested hero gets 1, the seven others 2 to 8.
        return new()
        {
            OwnedCardInfo =
            {
                others.Take(Companions + Opponents).Prepend(request.ActorId).Select((kind, place) => HeroCards.Card(
                    call.Rules, new Hero { Id = place + 1, Kind = kind, Level = Level, Quality = Quality, Star = Star, Skills = [Level, Level, Level, Level] }, 0, [])),
            },
        };
    }
}
