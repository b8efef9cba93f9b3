/*
 * Looks up war places by id; an unknown place gives an empty name, a missing big fort 0.
 */
namespace Client.Features;

public sealed class NGuildFortList : NData<NGuildFortInfo>
{
    private const int BigFort = 9;

    public NGuildFortInfo? GetInfoByFortID(int fortID) => this[fortID];

    public string GetPointNameByPointId(int point) => this[point]?.Name ?? "";

    public int GetBigFortId() => ElementList.Find(fort => fort.type == BigFort)?.FortID ?? 0;
}
