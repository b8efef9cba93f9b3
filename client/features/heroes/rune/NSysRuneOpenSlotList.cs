namespace Client.Features;

/// <summary>The places for runes of all heroes.</summary>
public sealed class NSysRuneOpenSlotList : NData<OneSlotInfo>
{
    private Dictionary<(int Actor, int Quality, int Sequence), OneSlotInfo> _slots = [];

    public override void Load(string text)
    {
        base.Load(text);
        _slots = [];
        foreach (var slot in ElementList)
        {
            if (!_slots.TryAdd((slot.ID, slot.Quality, slot.Sequence), slot))
                throw new FormatException($"the hero {slot.ID} has the place {slot.Quality}, {slot.Sequence} twice");
        }
    }

    public OneSlotInfo? GetSlotInfo(int actorId, int quality, int sequence) => _slots.GetValueOrDefault((actorId, quality, sequence));

    /// <summary>The other heroes that a row of places waits for.</summary>
    public List<int> GetAllFetterActorIdForOneQualityRune(int actorId, int quality) =>
        [.. from slot in ElementList
            where slot.ID == actorId && slot.Quality == quality && slot.UnlockFetterActorId > 0 && slot.UnlockFetterActorId != actorId
            orderby slot.Sequence
            select slot.UnlockFetterActorId];
}
