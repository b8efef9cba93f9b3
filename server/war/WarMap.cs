/*
 * Holds one map as a graph that is worked out once in the constructor and then just looked up.
 * Forts are found by id and roads by the fort they start from, and the fewest steps between forts
 * are counted ahead, so that villagers can weigh goals cheaply.
 */
namespace Server;

/// <summary>The forts of a map, and the ways between them.</summary>
internal sealed class WarMap
{
    private readonly Dictionary<int, FortPlace> _forts;
    private readonly Dictionary<int, WarRoad[]> _roads;
    /// <summary>
    /// Keyed by start and goal. A pair with no way between is missing, and Steps then gives
    /// int.MaxValue.
    /// </summary>
    private readonly Dictionary<(int, int), int> _steps = [];

    public WarMap(IEnumerable<FortPlace> forts, IEnumerable<WarRoad> roads)
    {
        _forts = forts.ToDictionary(fort => fort.Id);
        // The tables name a road once, so it is also added turned round: one from 1 to 2 is found
        // under both.
        _roads = roads.SelectMany(road => new[] { road, new WarRoad(road.To, road.From, road.Length) })
            .GroupBy(road => road.From).ToDictionary(ways => ways.Key, ways => ways.ToArray());
        // Needs _roads to be filled, as the count walks along them.
        foreach (int fort in _forts.Keys)
            CountStepsFrom(fort);
    }

    public IReadOnlyCollection<FortPlace> Forts => _forts.Values;

    /// <summary>Where the player's guild starts, and where its enemy does.</summary>
    public int[] Homes => field ??= [.. _forts.Values.Where(fort => fort.Kind == FortKind.Home).Select(fort => fort.Id).Order()];

    public static WarMap Read(Table forts, Table roads, int map) => new(
        from row in forts
        where row.Number("MAP_ID") == map
        select new FortPlace(
            row.Id, (FortKind)row.Number("POINT_TYPE"), row.Fraction("BLOOD_ADD_RATE"),
            row.Number("OCCUPY_SCORE"), row.Number("UNIT_TIME_GUILD_GAIN_SCORE"), row.Number("OCCUPY_ARMY_MAX_COUNT")),
        from row in roads
        where row.Number("MAP_ID") == map
        select new WarRoad(row.Number("POINT_ID_1"), row.Number("POINT_ID_2"), row.Number("DISTANCE")));

    public FortPlace this[int fort] => _forts.GetValueOrDefault(fort) ?? throw new RefusedException(ErrorCode.GUILD_BATTLE_CANNOT_GET_POINT_INFO);

    /// <summary>
    /// A fort without roads gives an empty array, so callers can loop without asking.
    /// </summary>
    public WarRoad[] RoadsFrom(int fort) => _roads.GetValueOrDefault(fort, []);

    public WarRoad? Road(int from, int to) => Array.Find(RoadsFrom(from), road => road.To == to);

    /// <summary>How many roads lead from one fort to another.</summary>
    public int Steps(int from, int to) => _steps.GetValueOrDefault((from, to), int.MaxValue);

    /// <summary>
    /// Searches breadth first, so the first way found to a fort has the fewest roads, whatever
    /// their lengths.
    /// </summary>
    private void CountStepsFrom(int start)
    {
        _steps[(start, start)] = 0;
        var open = new Queue<int>([start]);
        while (open.TryDequeue(out int fort))
        {
            foreach (var road in RoadsFrom(fort))
            {
                // TryAdd fails for a fort already counted, which keeps the smaller number and
                // stops the search from going in circles.
                if (_steps.TryAdd((start, road.To), _steps[(start, fort)] + 1))
                    open.Enqueue(road.To);
            }
        }
    }
}
