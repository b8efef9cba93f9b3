using System.Globalization;

namespace Server;

/// <summary>Sees to it that nobody waits alone for long: a companion is asked in, about as strong as the player who waits.</summary>
internal sealed class Company : IDisposable
{
    private static readonly TimeSpan Often = TimeSpan.FromSeconds(2);

    /// <summary>How often it looks before it asks somebody in. Whoever else plays now may want to come first.</summary>
    private const int Patience = 3, PatienceWithOthers = 15;

    private readonly World _world;
    private readonly Action<Invitation> _invite;
    private readonly Timer _timer;

    /// <summary>Companions by their names, and the rooms that they were asked into.</summary>
    private readonly Dictionary<string, string> _busy = [];

    /// <summary>Who was last seen waiting for a fair match, and how often.</summary>
    private PlayerMes? _waiting;
    private int _alone;

    public Company(World world, Dispatcher dispatcher, Action<Invitation> invite)
    {
        (_world, _invite) = (world, invite);
        _timer = new(_ => _ = world.Rooms.IsEmpty && world.Fair.Waiting is null ? Task.CompletedTask : dispatcher.Do(Look), null, Often, Often);
    }

    public void Dispose() => _timer.Dispose();

    private void Look(Call call)
    {
        foreach (var room in _world.Rooms.All.Where(static room => !room.HadCompany))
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

        if (_waiting != _world.Fair.Waiting?.Team)
            (_waiting, _alone) = (_world.Fair.Waiting?.Team, 0);
        if (_waiting != null && ++_alone > PatienceFor(_waiting.UserId))
        {
            Invite(Invitation.FairMatch, call.Meet(_waiting.UserId).Level);
            // Should nobody come, somebody else is asked in later.
            _alone = -PatienceWithOthers;
        }
    }

    private int PatienceFor(long player) =>
        _world.Presence.Here.Any(other => other != player && !_world.IsCompanion(other)) ? PatienceWithOthers : Patience;

    /// <param name="where">A room, or a fair match.</param>
    private void Invite(string where, int level)
    {
        string guest = Enumerable.Range(1, int.MaxValue)
            .Select(number => string.Create(CultureInfo.InvariantCulture, $"companion-{level}-{number}"))
            .First(IsFree);
        _busy[guest] = where;
        _world.Companions[guest] = level;
        _invite(new(guest, _world.Addresses.Web, $"{_world.Addresses.Host}:{_world.Addresses.Lobby}", where));
    }

    private bool IsFree(string guest) =>
        (!_busy.TryGetValue(guest, out var where) || _world.Rooms.Find(where.Replace(Invitation.Opponent, "")) is null)
        && (_world.Players.Find(guest) is not { } player || !_world.Presence.IsHere(player.Id));
}
