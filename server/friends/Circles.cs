namespace Server;

/// <summary>What players do to one another.</summary>
internal static class Circles
{
    /// <summary>Of friends, of those who want to be, and of those who are blocked.</summary>
    public const int Most = 50;

    public static Player? Find(this Call call, string name) => call.World.Players.Find(ChatNames.PlayerOf(name));

    /// <summary>
    /// Does something to each of the named players but the asking one, and keeps what it has changed. Who is refused holds nobody else up;
    /// if all are, the asking player hears why the first one was.
    /// </summary>
    /// <returns>The names of those with whom it went well.</returns>
    public static List<string> Each(this Call call, IEnumerable<string> names, Func<Call, Player, bool> act)
    {
        var done = new List<string>();
        RefusedException? refusal = null;
        foreach (var name in names.Distinct().Take(Most))
        {
            try
            {
                if (call.Find(name) is not { } player || player.Id == call.Player.Id || !act(call, player))
                    continue;

                call.World.Players.Save(player);
                done.Add(name);
            }
            catch (RefusedException refused)
            {
                refusal ??= refused;
            }
        }

        return done.Count > 0 || refusal is null ? done : throw refusal;
    }

    /// <summary>
    /// Adds somebody to one of the lists that others fill. When it is full, one who is no friend makes room: the first of the household that has most
    /// of the places.
    /// </summary>
    /// <returns>False if he was there already.</returns>
    public static bool Remember(this Call call, Circle circle, List<long> list, long player)
    {
        if (list.Contains(player))
            return false;

        if (list.Count >= Most)
            list.Remove(list.Except(circle.Friends).DefaultIfEmpty(list[0]).FirstOfMost(one => call.World.Players.Find(one)?.Household()));
        list.Add(player);
        return true;
    }

    /// <summary>False if it is there already, or there are too many.</summary>
    public static bool AddOnce(this List<long> players, long player)
    {
        if (players.Contains(player) || players.Count >= Most)
            return false;

        players.Add(player);
        return true;
    }

    /// <summary>Nobody could grant the wishes of a friend who is none any more.</summary>
    /// <returns>Whether it was one.</returns>
    public static bool Forget(this Circle circle, long friend)
    {
        circle.Hearts.RemoveAll(giver => giver == friend);
        circle.Gifts.RemoveAll(gift => gift.From == friend && gift is { IsWish: true, Done: false });
        return circle.Friends.Remove(friend);
    }
}
