/*
 * Numbers each side's places row by row from configured values: a start point, an interval and the
 * counts of rows and columns. Both sides share one builder, which returns an empty grid when there
 * are no rows or the start has fewer than three numbers.
 */
namespace Client.Battle;

/// <summary>The places of a side's formation by their number, as the client's configuration lays them out.</summary>
public static class StanceGrid
{
    public static Dictionary<int, TSVector> AttackPos() => Build("gamestance_attack_startpos", 1);

    public static Dictionary<int, TSVector> DefencePos() => Build("gamestance_defence_startpos", -1);

    private static Dictionary<int, TSVector> Build(string start, int towards)
    {
        var grid = new Dictionary<int, TSVector>();
        var config = NGlobal.SysConfig;
        int rows = config.GetIntConfigValue("row_count"), columns = config.GetIntConfigValue("column_count");
        if (rows <= 0 || config.GetFloatArrayValue(start) is not [var x, var y, var z, ..])
            return grid;

        var interval = FP.FromFloat(config.GetFloatValue("interval")) * towards;
        for (int i = 0; i < rows; i++)
        {
            // With 3 columns, row 1 and column 2 make place 5.
            for (int j = 0; j < columns; j++)
                grid[i * columns + j] = new(FP.FromFloat(x) + interval * j, FP.FromFloat(y), FP.FromFloat(z) - interval * i);
        }

        return grid;
    }
}
