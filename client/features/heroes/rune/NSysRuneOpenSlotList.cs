/*
 * Arranges the loaded places in three steps, hero, then line, then number in the line, and looks
 * them up the same way. Load fills the tree and must come first; a second Load starts it afresh.
 * The fetter lists are worked out from the tree at each call and may name a partner more than
 * once, if several places wait for the same one.
 */
namespace Client.Features;

/// <summary>The places for runes of all heroes.</summary>
public sealed class NSysRuneOpenSlotList : NData<OneSlotInfo>
{
    private readonly Dictionary<int, OneActorSlotInfo> m_slotInfo = [];

    public override void Load(string text)
    {
        base.Load(text);
        m_slotInfo.Clear();
        foreach (var slot in ElementList)
        {
            // Hero and line are made when their first row turns up, so the rows may come in any
            // order. A second row for the same place throws in AddOneSlotInfo.
            if (GetSlotInfoByActorId(slot.ID) is not { } hero)
                AddOneActorSlotInfo(slot.ID, hero = new());
            if (hero.GetSlotInfoByQuality(slot.Quality) is not { } line)
                hero.AddOneQualitySlotInfo(slot.Quality, line = new());
            line.AddOneSlotInfo(slot.Sequence, slot);
        }
    }

    public void AddOneActorSlotInfo(int actorId, OneActorSlotInfo info) => m_slotInfo.Add(actorId, info);

    public OneActorSlotInfo? GetSlotInfoByActorId(int actorId) => m_slotInfo.GetValueOrDefault(actorId);

    /// <summary>
    /// Null as soon as hero, line or place is unknown, so callers needn't check each step.
    /// </summary>
    public OneSlotInfo? GetSlotInfo(int actorId, int quality, int sequence) =>
        GetSlotInfoByActorId(actorId)?.GetSlotInfoByQuality(quality)?.GetSlotInfoBySequence(sequence);

    /// <summary>The other heroes that a line of places waits for; nothing without such a line.</summary>
    public List<int>? GetAllFetterActorIdForOneQualityRune(int actorId, int quality) => GetSlotInfoByActorId(actorId)?.GetSlotInfoByQuality(quality) is not { } line ? null
        : [.. from sequence in Enumerable.Range(1, NDataRunePackage.SlotsPerLine)
              let partner = line.GetSlotInfoBySequence(sequence)?.UnlockFetterActorId ?? 0
              where partner > 0 && partner != actorId
              select partner];

    /// <summary>Those that all lines wait for; nothing for none.</summary>
    public List<int>? GetAllFetterActorIdForOneQualityRune(int actorId) =>
        NDataRunePackage.Lines.SelectMany(quality => GetAllFetterActorIdForOneQualityRune(actorId, quality) ?? []).ToList() is { Count: > 0 } all ? all : null;
}
