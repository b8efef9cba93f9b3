namespace Client.Features;

/// <summary>How scripts read whether the player has the reward of a rank.</summary>
internal static class AwardState
{
    public const int Taken = 0;
    public const int Waits = 1;
    public const int NotReached = 2;
}
