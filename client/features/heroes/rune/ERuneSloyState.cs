namespace Client.Features;

/// <summary>What can be done with a place for a rune, or what keeps it shut.</summary>
public enum ERuneSloyState
{
    ActorQualityLock,
    ActorLevelLock,
    FetterActorLock,
    FetterActorQuality,
    CanPut,
    HasNoCheckupRune,
    LackRune,
    HasPut,
}
