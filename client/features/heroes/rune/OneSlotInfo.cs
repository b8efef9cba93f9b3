namespace Client.Features;

/// <summary>A place for a rune: which kind it takes, and what opens it. Its id is the hero.</summary>
[Keys("SYS_ACTOR_ID", "")]
public sealed partial class OneSlotInfo : NDataElement
{
    /// <summary>The row of places, and the place in it from 1.</summary>
    [Column("QUALITY")] public int Quality { get; set; } = -1;
    [Column("SEQ")] public int Sequence { get; set; } = -1;

    [Column("SUB_TYPE")] public int SubType { get; set; } = -1;
    [Column("UNLOCK_ACTOR_LEVEL")] public int UnlockActorLevel { get; set; } = -1;
    [Column("UNLOCK_ACTOR_QUALITY")] public int UnlockActorQuality { get; set; } = -1;

    /// <summary>Another hero that the player must own, at a quality; 0 or less for none.</summary>
    [Column("UNLOCK_FETTER_ACTOR_ID")] public int UnlockFetterActorId { get; set; } = -1;
    [Column("UNLOCK_FETTER_ACTOR_QUALITY")] public int UnlockFetterActorQuality { get; set; } = -1;
}
