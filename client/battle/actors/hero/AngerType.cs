namespace Client.Battle;

/// <summary>What charges a hero's active skill.</summary>
public static class AngerType
{
    public const int PerPhase = 1;

    /// <summary>A blow that the hero deals.</summary>
    public const int Attack1 = 2;

    /// <summary>A blow that it takes.</summary>
    public const int Hit = 3;
    public const int PerTurn = 4;

    /// <summary>A blow between players' heroes, besides the others.</summary>
    public const int Attack2 = 5;

    /// <summary>Sparks that fallen monsters and some skills leave. They don't feed guardian beasts.</summary>
    public const int NoShenShou = 6;
}
