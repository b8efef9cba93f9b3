namespace Client.Features;

/// <summary>The three teams that the player attacks or defends with.</summary>
internal sealed class ArenaLineup
{
    public const int Attack = 1;
    public const int Defence = 2;

    private const int Size = 3;

    public string[] Teams { get; } = ["", "", ""];
    public string[] Stances { get; } = ["", "", ""];

    /// <summary>There is no fourth team.</summary>
    public void Set(string[] texts, int teamIndex, string text)
    {
        if (teamIndex is >= 1 and <= Size)
            texts[teamIndex - 1] = text;
    }
}
