using System.Globalization;

namespace Server;

/// <summary>Sees to it that nobody waits alone for long: a companion is asked in, about as strong as the player who waits.</summary>
internal sealed class Company(World world, Action<Invitation> invite)
{
    /// <summary>How often it looks before it asks somebody in. Whoever else plays now may want to come first.</summary>
    private const int Patience = 3, PatienceWithOthers = 15;

    /// <summary>Companions by their names, and the rooms that they were asked into.</summary>
    private readonly Dictionary<string, string> _busy = [];

    /// <summary>Who was last seen waiting for a fair match, and how often.</summary>
    private PlayerMes? _waiting;
    private int _alone;

    public void Look(Call call)
    {
        foreach (var room in world.Rooms.All.Where(static room => !room.HadCompany))
        {
            room.Alone = room is { IsStarted: false, IsOpen: true, Members.Count: 1 } ? room.Alone + 1 : 0;
            if (room.Alone <= PatienceFor(room.Owner))
                continue;

            room.HadCompany = true;
            int level = call.Meet(room.Owner).Level;
            if (room.Game == RoomGameType.MPVP)
                Invite(Invitation.Opponent + room.Id, Math.Max(level, LoginRequests.GrownUp));
            else
                Invite(room.Id, level);
        }

        if (_waiting != world.Fair.Waiting?.Team)
            (_waiting, _alone) = (world.Fair.Waiting?.Team, 0);
        if (_waiting != null && ++_alone > PatienceFor(_waiting.UserId))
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
        _busy[guest] = where;
        world.Companions[guest] = level;
        invite(new(guest, world.Addresses.Web, $"{world.Addresses.Host}:{world.Addresses.Lobby}", where));
    }

    private bool IsFree(string guest) =>
        (!_busy.TryGetValue(guest, out var where) || world.Rooms.Find(where.Replace(Invitation.Opponent, "")) is null)
        && (world.Players.Find(guest) is not { } player || !world.Presence.IsHere(player.Id));
}
