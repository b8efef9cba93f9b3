namespace Client.Battle;

/// <summary>What charges a hero's active skill.</summary>
public static class AngerType
{
    public const int PerPhase = 1;
    public const int Attack1 = 2;
    public const int Hit = 3;
    public const int PerTurn = 4;
    public const int Attack2 = 5;
    public const int NoShenShou = 6;
}
