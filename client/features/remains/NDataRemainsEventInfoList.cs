namespace Client.Features;

public sealed class NDataRemainsEventInfoList : NData<NDataRemainsEventInfo>
{
    public NDataRemainsEventInfo? GetRemainsEventInfoById(int id)
    {
        if (this[id] is { } info)
            return info;

        Log.Error($"Can not get remainsEventInfo data by id:{id}");
        return null;
    }

    /// <summary>The events that can follow; none for an unknown one.</summary>
    public List<int> GetNextEventIds(int eventId) => [.. (this[eventId]?.NextEventId ?? []).Where(static id => id > 0)];
}
