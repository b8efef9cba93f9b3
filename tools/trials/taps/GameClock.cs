using Engine;

namespace Trials;

/// <summary>Lets the server live in the game's time, which passes more quickly here than it does.</summary>
internal sealed class GameClock : TimeProvider
{
    public override DateTimeOffset GetUtcNow() => Time.UtcNow;
}
