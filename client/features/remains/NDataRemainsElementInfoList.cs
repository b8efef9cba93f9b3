/*
 * Looks up a kind of thing by ID; an unknown ID is logged and gives null.
 */
namespace Client.Features;

public sealed class NDataRemainsElementInfoList : NData<NDataRemainsElementInfo>
{
    public NDataRemainsElementInfo? GetRemainsElementInfoById(int id)
    {
        if (this[id] is { } element)
            return element;

        Log.Error($"Can not get remainsElementInfo data by id:{id}");
        return null;
    }
}
