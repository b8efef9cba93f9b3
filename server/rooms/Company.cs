using System.Globalization;

namespace Server;

/// <summary>Sees to it that nobody waits alone for long: a companion is asked in, about as strong as the player who waits.</summary>
internal sealed class Company(World world, Action<Invitation> invite)
{
    /// <summary>Between two looks. All other times here are counted in looks.</summary>
    public static readonly TimeSpan Pause = TimeSpan.FromSeconds(2);

    /// <summary>The time until it asks somebody in. Whoever else plays now may want to come first.</summary>
    private const int Patience = 3, PatienceWithOthers = 15;

    /// <summary>The time that a companion may take to come into a room. Nobody else is asked meanwhile, since two companions who meet there both leave.</summary>
    private const int LongestWay = 60;

    /// <summary>Companions by their names, where they were asked to come, and at which look.</summary>
    private readonly Dictionary<string, (string Where, int Look)> _asked = [];
    private int _looks;

    /// <summary>Who was last seen waiting for a fair match.</summary>
    private PlayerMes? _waiting;
    private readonly WaitAlone _wait = new();

    public void Look(Call call)
    {
        _looks++;
        foreach (var room in world.Rooms.All.Where(static room => room is { IsOpen: true, WantsNoCompany: false }))
        {
            if (room is not { IsStarted: false, Members.Count: 1 })
            {
                room.Wait.End();
                continue;
            }

            if (!room.Wait.IsTooLong(PatienceFor(room.Owner), LongestWay))
                continue;

            int level = call.Meet(room.Owner).Level;
            if (room.Game == RoomGameType.MPVP)
                Invite(Invitation.Opponent + room.Id, Math.Max(level, LoginRequests.GrownUp));
            else
                Invite(room.Id, level);
        }

        if (_waiting != world.Fair.Waiting?.Team)
        {
            _waiting = world.Fair.Waiting?.Team;
            _wait.End();
        }

        if (_waiting != null && !world.IsCompanion(_waiting.UserId) && _wait.IsTooLong(PatienceFor(_waiting.UserId), PatienceWithOthers))
            Invite(Invitation.FairMatch, call.Meet(_waiting.UserId).Level);
    }

    private int PatienceFor(long player) =>
        world.Presence.Here.Any(other => other != player && !world.IsCompanion(other)) ? PatienceWithOthers : Patience;

    /// <param name="where">A room, or a fair match.</param>
    private void Invite(string where, int level)
    {
        string guest = Enumerable.Range(1, int.MaxValue)
            .Select(number => string.Create(CultureInfo.InvariantCulture, $"{Invitation.Companion}{level}-{number}"))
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
