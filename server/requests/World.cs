namespace Server;

/// <summary>What all requests share.</summary>
internal sealed record World(Rules Rules, PlayerStore Players, ServerAddresses Addresses, TimeProvider Clock, Random Dice)
{
    public Seal Seal { get; } = new(Players.Secret);
}
