namespace Client.Tests;

/// <summary>Makes buffs that aren't in the game's tables.</summary>
internal static class NewBuff
{
    private static int _lastID = 999_000;

    /// <param name="kind">The kind of the buff.</param>
    /// <param name="cells">Columns of its row: "column=value;column=value".</param>
    public static NActionInfo Of(EBuffType kind, string cells = "")
    {
        string heads = "ID@Type", values = $"{++_lastID}@{kind}";
        foreach (var cell in cells.Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = cell.Split('=');
            heads += "@" + parts[0];
            values += "@" + parts[1];
        }

        // An action looks its row up once, so the table needn't keep it.
        var row = GameData.Table<NBuffInfoList>($"{heads}\n{values}")[_lastID];
        NGlobal.BuffInfoList.AddElement(row);
        var action = new NActionInfo(_lastID, EActionType.EAT_Buff);
        NGlobal.BuffInfoList.DeleteElement(row);
        return action;
    }
}
