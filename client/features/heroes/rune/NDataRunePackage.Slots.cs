namespace Client.Features;

/// <summary>What can be done with a hero's places for runes.</summary>
public sealed partial class NDataRunePackage
{
    private static IEnumerable<(int Quality, int Sequence)> AllSlots =>
        from quality in Lines
        from sequence in Enumerable.Range(1, SlotsPerLine)
        select (quality, sequence);

    /// <summary>An <see cref="ERuneSloyState"/>. Whoever isn't there yet has no place open.</summary>
    public int GetSlotState(int actorId, int quality, int sequence) => (int)StateOf(actorId, quality, sequence);

    public bool IsUnlockOneQualityRuneSlot(int actorId, int quality)
    {
        if (Heroes.GetOwnedCardInfo(actorId) is { } hero)
            return hero.Quality >= GetUnlockQuality(quality);

        Log.Warning($"The actor is not exist, but you want to get it's rune info, actorId = {actorId}");
        return false;
    }

    /// <summary>The bag holds a better rune than the one that is worn.</summary>
    public bool CanCover(int actorId, int quality, int sequence) =>
        GetRuneInfo(actorId, quality, sequence) is { RuneStar: var star } && star < NGlobal.SysConfig.GetIntConfigValue("runeMaxStar")
        && NGlobal.SysRuneOpenSlotList.GetSlotInfo(actorId, quality, sequence) is { } slot
        && Bag.GetAllRuneByQualityAndSubType(quality, slot.SubType, star).Count > 0;

    public bool CanUpdate(int actorId, int quality, int sequence) =>
        GetRuneInfo(actorId, quality, sequence) is { } rune && rune.Rank < NGlobal.SysRuneAttrList.GetRuneAttrByItemId(rune.ItemId)?.GetMaxRank();

    public bool CanCoverRuneByActorId(int actorId) => AllSlots.Any(slot => CanCover(actorId, slot.Quality, slot.Sequence));

    public bool CanPutRuneByActor(int actorId) => AllSlots.Any(slot => StateOf(actorId, slot.Quality, slot.Sequence) == ERuneSloyState.CanPut);

    /// <summary>The first hero who can wear a better rune, or -1.</summary>
    public int HasActorCanCoverRune() => Heroes.GetOwnedCardIdsBySort().FirstOrDefault(CanCoverRuneByActorId, -1);

    /// <summary>The first hero with a place for a rune of the bag, or 0.</summary>
    public int GetCardIdCanPutRune() => Heroes.GetOwnedCardIdsBySort().Find(CanPutRuneByActor);

    /// <summary>Some hero who has got beyond the first line can put a rune on, or a better one.</summary>
    public bool HasOperateRuneSlot() => Heroes.GetOwnedCards().Exists(hero => hero.Quality > Lines.FirstOrDefault() && Lines.Any(line => CanOperate(hero.ActorId, line)));

    /// <summary>The player may use runes, and a hero's have something to do.</summary>
    public bool HasPoint(int actorId) => Lines.Any(line => HasPoint(actorId, line));

    internal bool HasPoint(int actorId, int quality) => NGlobal.FunctionList.IsOpen(EFunctionType.Rune) && CanOperate(actorId, quality);

    /// <summary>The heroes whom a hero's places wait for; nothing for whoever has no places.</summary>
    public List<RuneUnlockFetterActorInfo>? GetAllRuneFetterActorInfo(int actorId) => NGlobal.SysRuneOpenSlotList.GetSlotInfoByActorId(actorId) is not { } hero ? null
        : [.. from slot in AllSlots
              let row = hero.GetSlotInfoByQuality(slot.Quality)?.GetSlotInfoBySequence(slot.Sequence)
              where row?.UnlockFetterActorId > 0 && row.UnlockFetterActorId != actorId
              select new RuneUnlockFetterActorInfo
              {
                  FetterActorId = row.UnlockFetterActorId,
                  FetterActorQuality = row.UnlockFetterActorQuality,
                  ActorId = actorId,
                  RuneQuality = slot.Quality,
                  RuneSeq = slot.Sequence,
                  RuneType = row.SubType,
              }];

    internal ERuneSloyState StateOf(int actorId, int quality, int sequence)
    {
        if (Heroes.GetOwnedCardInfo(actorId) is not { } hero)
        {
            Log.Error($"Player don't have the card, id = {actorId}");
            return ERuneSloyState.ActorQualityLock;
        }

        if (NGlobal.SysRuneOpenSlotList.GetSlotInfo(actorId, quality, sequence) is not { } slot || hero.Quality < slot.UnlockActorQuality)
            return ERuneSloyState.ActorQualityLock;
        if (hero.Level < slot.UnlockActorLevel)
            return ERuneSloyState.ActorLevelLock;
        if (slot.UnlockFetterActorId > 0)
        {
            if (Heroes.GetOwnedCardInfo(slot.UnlockFetterActorId) is not { } partner)
                return ERuneSloyState.FetterActorLock;
            if (partner.Quality < slot.UnlockFetterActorQuality)
                return ERuneSloyState.FetterActorQuality;
        }

        return GetRuneInfo(actorId, quality, sequence) != null ? ERuneSloyState.HasPut
            : Bag.HasRuneByQualityAndSubType(quality, slot.SubType) ? ERuneSloyState.CanPut
            : Bag.HasNoCheckupRuneByQuality(quality) ? ERuneSloyState.HasNoCheckupRune
            : ERuneSloyState.LackRune;
    }

    private bool CanOperate(int actorId, int quality) => Enumerable.Range(1, SlotsPerLine).Any(sequence => StateOf(actorId, quality, sequence) switch
    {
        ERuneSloyState.CanPut => true,
        ERuneSloyState.HasPut => CanCover(actorId, quality, sequence),
        _ => false,
    });
}
