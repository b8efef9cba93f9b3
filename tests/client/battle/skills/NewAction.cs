namespace Client.Tests;

/// <summary>Makes actions whose rows aren't in the game's tables.</summary>
internal static class NewAction
{
    private static int _lastID = 999_000;

    /// <param name="kind">The kind of the buff.</param>
    /// <param name="cells">Columns of its row: "column=value;column=value".</param>
    public static NActionInfo Buff(EBuffType kind, string cells = "") =>
        Of<NBuffInfoList, NBuffInfo>(NGlobal.BuffInfoList, EActionType.EAT_Buff, $"Type={kind};{cells}");

    public static NActionInfo Ring(string cells) => Of<NRingInfoList, NRingInfo>(NGlobal.RingInfoList, EActionType.EAT_Ring, cells);

    public static NActionInfo Bolt(string cells) => Of<NBoltInfoList, NBoltInfo>(NGlobal.BoltInfoList, EActionType.EAT_Bolt, cells);

    private static NActionInfo Of<TTable, TRow>(TTable table, EActionType type, string cells)
        where TTable : NData<TRow>, new()
        where TRow : NDataElement, new()
    {
        string heads = "ID", values = $"{++_lastID}";
        foreach (var cell in cells.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = cell.Split('=');
            heads += "@" + parts[0];
            values += "@" + parts[1];
        }

        // An action looks its row up once, so the table needn't keep it.
        var row = GameData.Table<TTable>($"{heads}\n{values}")[_lastID];
        table.AddElement(row);
        var action = new NActionInfo(_lastID, type);
        table.DeleteElement(row);
        return action;
    }
}
