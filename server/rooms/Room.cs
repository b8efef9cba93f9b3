namespace Server;

/// <summary>Players who have met for a battle, together or against each other. It is forgotten when the server stops.</summary>
internal sealed class Room(string id, RoomGameType game, long owner)
{
    public string Id => id;
    public RoomGameType Game => game;

    /// <summary>Who has opened it, also when that player has left a battle.</summary>
    public long Owner => owner;

    /// <summary>In the order in which they came.</summary>
    public List<long> Members { get; } = [owner];

    public int Level { get; init; }
    public int Become { get; init; }

    /// <summary>What others see of it before they come in. The owner is shown as he was when he opened it, so that a long list takes no time.</summary>
    public RoomGameInfo Sign { get; set; } = new();

    /// <summary>Everybody may join, not only those who were asked.</summary>
    public bool IsOpen { get; set; } = true;

    /// <summary>Whom the owner has asked in, and whom sent away. The last word counts.</summary>
    public Dictionary<long, bool> Welcome { get; } = [];

    /// <summary>Nobody joins any more.</summary>
    public bool IsStarted { get; set; }

    /// <summary>A companion was sent away.</summary>
    public bool WantsNoCompany { get; set; }

    /// <summary>What its members have said.</summary>
    public List<Msg> Lines { get; } = [];

    /// <summary>Who has come to the battle.</summary>
    public HashSet<long> Arrived { get; } = [];

    /// <summary>For whom the battle has ended. The others hear of it only if it goes on for them, and they wait in vain.</summary>
    public List<long> Done { get; } = [];

    /// <summary>Where all wait for all.</summary>
    public MeetingPoint Next { get; } = new();

    /// <summary>What each tells the others in the battle, in letters. Whoever reads slowly would lose the connection if it were more.</summary>
    public Quota<long> Told { get; } = new(200_000, seconds: 10);

    /// <summary>The aims that each shows the others. Games read one message with each picture, so on a slow device more would keep out all else.</summary>
    public Quota<long> Aims { get; } = new(8, seconds: 1);

    /// <summary>The heroes that opponents have chosen so far, by their numbers; none before the choice begins.</summary>
    public Dictionary<long, List<int>> Chosen { get; } = [];

    /// <summary>When both opponents were there for their battle.</summary>
    public long Began { get; set; }

    /// <summary>Each waits for what the others do.</summary>
    public bool IsBusy => IsStarted || Chosen.Count > 0;

    public bool Admits(long player) => Welcome.GetValueOrDefault(player, IsOpen);

    /// <summary>A member comes to the battle. Whoever could do so again would seem to go on with it, and the others would be late.</summary>
    public void Arrive(long player, long now)
    {
        if (!IsStarted || !Arrived.Add(player))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, "nobody comes to a battle before it begins, nor twice");

        Next.Come(this, player, now);
    }

    public long[] Others(long player) => [.. Members.Where(member => member != player)];
}
