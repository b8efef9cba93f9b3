namespace Client.Features;

/// <summary>Another hero whom a place for a rune waits for.</summary>
public sealed class RuneUnlockFetterActorInfo
{
    public int FetterActorId { get; init; }
    public int FetterActorQuality { get; init; }
    public int ActorId { get; init; }
    public int RuneQuality { get; init; }
    public int RuneSeq { get; init; }
    public int RuneType { get; init; }
}
