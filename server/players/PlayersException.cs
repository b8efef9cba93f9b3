namespace Server;

/// <summary>The players can't be used. Whoever tells it in another language goes by what is wrong.</summary>
public sealed class PlayersException(PlayersFault wrong, string place, string details, Exception? cause = null)
    : IOException($"The players in {place} can't be used: {details}", cause)
{
    public PlayersFault Wrong { get; } = wrong;

    /// <summary>Their file, or the folder where it should be.</summary>
    public string Place { get; } = place;
}
