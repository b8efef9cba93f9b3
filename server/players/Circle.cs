namespace Server;

/// <summary>Whom a player knows, by their numbers.</summary>
internal sealed class Circle
{
    public List<long> Friends { get; set; } = [];

    /// <summary>Those who want to be a friend.</summary>
    public List<long> Asking { get; set; } = [];
    public List<long> Blocked { get; set; } = [];

    /// <summary>Those with whom there is a private talk.</summary>
    public List<long> Partners { get; set; } = [];

    /// <summary>Those of them who have said something while the player was away.</summary>
    public List<long> Unheard { get; set; } = [];

    /// <summary>Who gave the hearts that wait: a friend can be there several times, once for each day.</summary>
    public List<long> Hearts { get; set; } = [];

    public List<Gift> Gifts { get; set; } = [];
    public int LastGift { get; set; }
    public bool NoWishes { get; set; }
}
