namespace Server;

/// <summary>What all requests share.</summary>
internal sealed record World(Rules Rules, PlayerStore Players, TimeProvider Clock, Random Dice)
{
    public Seal Seal { get; } = new(Players.Secret);

    /// <summary>Where clients find the server; known once it listens.</summary>
    public ServerAddresses Addresses { get; set; } = new("", "", 0, 0, 0);
}
