namespace Client.Ui;

/// <summary>What <see cref="Views.Explain"/> tells of, as "type" says it to the tip's script.</summary>
public static class TipKind
{
    public const int Monster = 1;
    public const int Hero = 2;
    public const int Item = 3;

    /// <summary>An item from which another one is made.</summary>
    public const int Part = 5;
}
