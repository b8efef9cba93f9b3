using System.Globalization;

namespace Server;

/// <summary>Sees to it that nobody waits alone for long: a companion is asked in, about as strong as the player who waits.</summary>
/// <param name="invite">Starts a companion. What it returns ends with that one.</param>
internal sealed class Company(World world, Func<Invitation, Task> invite)
{
    /// <summary>Between two looks.</summary>
    public static readonly TimeSpan Pause = TimeSpan.FromSeconds(2);

    /// <summary>Each is a program of its own, which takes as much of this machine as a player's.</summary>
    private const int Most = 4;

    /// <summary>One stranger can wait in many rooms, each for as long as he likes.</summary>
    private const int MostOfHousehold = 2;

    /// <summary>The looks until it asks somebody in. Whoever else plays now may want to come first.</summary>
    private const int Patience = 3, PatienceWithOthers = 15;

    /// <summary>The looks that a companion may take to come. Nobody else is asked meanwhile, since two who meet there both leave.</summary>
    private const int LongestWay = 60;

    /// <summary>Companions by their names, each until its program has ended, with the household that it keeps company.</summary>
    private readonly Dictionary<string, (Task Program, string Household)> _companions = [];

    /// <summary>For how many looks players have been alone.</summary>
    private Dictionary<Place, int> _waits = [];

    /// <summary>Somebody waits alone, or has just ceased to: unless it sees that, he would wait for the last companion the next time.</summary>
    public bool HasToLook => _waits.Count > 0 || !world.Rooms.IsEmpty || world.Fair.Waiting.Count > 0;

    public void Look(Call call)
    {
        foreach (var (gone, _) in _companions.Where(static one => one.Value.Program.IsCompleted).ToArray())
            _companions.Remove(gone);

        long[] people = [.. world.Presence.Here.Except(world.CompanionPlayers)];
        _waits = Lonely().ToDictionary(static place => place, place => _waits.GetValueOrDefault(place) + 1);
        foreach (var (place, _) in _waits.Where(wait => wait.Value > PatienceOf(wait.Key.Player)).ToArray())
        {
            if (_companions.Count >= Most)
                break;

            var player = call.Meet(place.Player);
            string household = player.Household();
            int own = _companions.Values.Count(other => other.Household == household);
            // The last one is for somebody who has none.
            if (own >= MostOfHousehold || own > 0 && _companions.Count == Most - 1)
                continue;

            Invite(place, player.Level, household);
            _waits[place] = -LongestWay;
        }

        int PatienceOf(long player) => Array.Exists(people, other => other != player) ? PatienceWithOthers : Patience;
    }

    private IEnumerable<Place> Lonely()
    {
        foreach (var room in world.Rooms.All)
        {
            if (room is { IsOpen: true, WantsNoCompany: false, IsStarted: false, Members.Count: 1 })
                yield return new(room.Game == RoomGameType.MPVP ? Invitation.Opponent + room.Id : room.Id, room.Owner);
        }

        foreach (long player in world.Fair.Waiting.Select(static one => one.Team.UserId).Except(world.CompanionPlayers))
            yield return new(Invitation.FairMatch, player);
    }

    private void Invite(Place place, int level, string household)
    {
        if (place.Name.StartsWith(Invitation.Opponent, StringComparison.Ordinal))
            level = Math.Max(level, LoginRequests.GrownUp);
        string guest = Enumerable.Range(1, int.MaxValue).Select(number => NameOf(level, number)).First(IsFree);
        world.Companions[guest] = level;
        _companions[guest] = (invite(new(guest, world.Addresses.Web, $"{world.Addresses.Host}:{world.Addresses.Lobby}", place.Name)), household);
    }

    private string NameOf(int level, int number)
    {
        string name = string.Create(CultureInfo.InvariantCulture, $"{Invitation.Companion}{level}-{number}");
        return $"{name}-{world.Seal.Companion(name)}";
    }

    /// <summary>One may still be there whom an earlier server has asked in.</summary>
    private bool IsFree(string guest) => !_companions.ContainsKey(guest) && (world.Players.Find(guest) is not { } player || !world.Presence.IsHere(player.Id));

    /// <param name="Name">As in <see cref="Invitation.Room"/>.</param>
    /// <param name="Player">Who waits there.</param>
    private readonly record struct Place(string Name, long Player);
}
