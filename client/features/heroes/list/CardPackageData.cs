namespace Client.Features;

/// <summary>An entry of the list of heroes: one that the player has, or one that is still being collected.</summary>
public sealed class CardPackageData
{
    public enum DataType
    {
        DT_NONE = 0,
        DT_HAVE = 1,

        /// <summary>Some of the hero's soul stones are missing.</summary>
        DT_NOHAVE = 2,
        DT_CANCALL = 3,
    }

    public OwnedCardInfo? ownedInfo { get; init; }
    public WantedCardInfo? wantedInfo { get; init; }
    public DataType type { get; init; }

    public int ActorId => ownedInfo?.ActorId ?? wantedInfo?.ActorId ?? 0;
}
