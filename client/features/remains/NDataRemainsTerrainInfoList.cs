/*
 * Looks up kinds of ground by ID, and answers movement questions even for unknown ones.
 */
namespace Client.Features;

public sealed class NDataRemainsTerrainInfoList : NData<NDataRemainsTerrainInfo>
{
    private const int Blocked = 1;

    public NDataRemainsTerrainInfo? GetRemainsTerrainInfoById(int id)
    {
        if (this[id] is { } ground)
            return ground;

        Log.Error($"Can not get remainsTerrainInfo data by id:{id}");
        return null;
    }

    /// <summary>
    /// Unknown ground counts as blocked, and unlike the lookup above nothing is logged.
    /// </summary>
    public int GetRemainsTerrainInfoMoveType(int id) => this[id]?.MoveLimit ?? Blocked;

    public int GetRemainsTerrainInfoMoveConsume(int id) => this[id]?.MoveConsume ?? 0;
}
