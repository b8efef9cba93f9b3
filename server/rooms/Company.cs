using System.Globalization;

namespace Server;

/// <summary>Sees to it that nobody waits alone for long: a companion is asked in, about as strong as the player who waits.</summary>
internal sealed class Company(World world, Action<Invitation> invite)
{
    /// <summary>How often it looks before it asks somebody in. Whoever else plays now may want to come first.</summary>
    private const int Patience = 3, PatienceWithOthers = 15;

    /// <summary>How often it looks before it asks somebody else into a room. Of two companions there both leave, so even a slow one has time to come.</summary>
    private const int LongestWay = 60;

    /// <summary>Companions by their names, where they were asked to come, and at which look.</summary>
    private readonly Dictionary<string, (string Where, int Look)> _asked = [];
    private int _looks;

    /// <summary>Who was last seen waiting for a fair match, and how often.</summary>
    private PlayerMes? _waiting;
    private int _alone;

    public void Look(Call call)
    {
        _looks++;
        foreach (var room in world.Rooms.All.Where(static room => room is { IsOpen: true, WantsNoCompany: false }))
        {
            room.Alone = room is { IsStarted: false, Members.Count: 1 } ? room.Alone + 1 : 0;
            if (room.Alone <= PatienceFor(room.Owner))
                continue;

            room.Alone = -LongestWay;
            int level = call.Meet(room.Owner).Level;
            if (room.Game == RoomGameType.MPVP)
                Invite(Invitation.Opponent + room.Id, Math.Max(level, LoginRequests.GrownUp));
            else
                Invite(room.Id, level);
        }

        if (_waiting != world.Fair.Waiting?.Team)
            (_waiting, _alone) = (world.Fair.Waiting?.Team, 0);
        if (_waiting != null && ++_alone > PatienceFor(_waiting.UserId) && !world.IsCompanion(_waiting.UserId))
        {
            Invite(Invitation.FairMatch, call.Meet(_waiting.UserId).Level);
            // Should nobody come, somebody else is asked in later.
            _alone = -PatienceWithOthers;
        }
    }

    private int PatienceFor(long player) =>
        world.Presence.Here.Any(other => other != player && !world.IsCompanion(other)) ? PatienceWithOthers : Patience;

    /// <param name="where">A room, or a fair match.</param>
    private void Invite(string where, int level)
    {
        string guest = Enumerable.Range(1, int.MaxValue)
            .Select(number => string.Create(CultureInfo.InvariantCulture, $"companion-{level}-{number}"))
            .First(IsFree);
        _asked[guest] = (where, _looks);
        world.Companions[guest] = level;
        invite(new(guest, world.Addresses.Web, $"{world.Addresses.Host}:{world.Addresses.Lobby}", where));
    }

    /// <summary>Neither here nor on the way to somebody.</summary>
    private bool IsFree(string guest) => !IsOnTheWay(guest) && (world.Players.Find(guest) is not { } player || !world.Presence.IsHere(player.Id));

    /// <summary>Also when whoever waited has given up meanwhile: the companion still signs in.</summary>
    private bool IsOnTheWay(string guest) => _asked.TryGetValue(guest, out var asked) && (_looks - asked.Look < LongestWay || IsAwaited(asked.Where));

    private bool IsAwaited(string where) =>
        where == Invitation.FairMatch ? world.Fair.Waiting != null : world.Rooms.Find(where.Replace(Invitation.Opponent, "")) != null;
}
