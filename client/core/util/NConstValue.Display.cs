namespace Client.Core;

/// <summary>The colours and sizes that players' lines and passing texts choose from.</summary>
public static partial class NConstValue
{
    public static readonly Color[] gameColor = [new(220, 46, 27), new(235, 194, 0), new(32, 208, 43), new(31, 158, 205)];
    public static readonly int[] gameFontSize = [26, 30, 34];
}
