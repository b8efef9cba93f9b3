/*
 * Answers what lies and stands on the cells of one level: where the hero starts, which cells
 * touch, what a step costs and which events a cell offers. The constructor picks the level's
 * grounds and things out of the rules and keys them by cell. These don't change afterwards; what a
 * player has altered comes in through his Exploration, so callers ask Thing first and hand its
 * result to Blocks or Offers.
 */
namespace Server;

/// <summary>The cells of a map, counted from 1 in rows.</summary>
internal sealed class RemainsMap
{
    private const int StartPoint = 1;
    /// <summary>
    /// As an event's RESULT, this empties the cell. A RESULT of 0 leaves the thing that stood there
    /// at first, and any other number is the thing that replaces it.
    /// </summary>
    private const int Gone = -1;

    private readonly Rules _rules;
    private readonly int _width;
    private readonly Dictionary<int, int> _grounds;
    private readonly Dictionary<int, int> _things;

    public RemainsMap(Rules rules, int level)
    {
        _rules = rules;
        _width = rules.RemainsLevels[level].Numbers("MAP_SIZE")[1];
        _grounds = rules.RemainsGrounds.Where(row => row.Number("LEVEL_ID") == level).ToDictionary(row => row.Number("INDEX"), GroundId);
        // The id is put together from digits: an ITEM_TYPE of 5 and an ELEMENT_ID of 42 give
        // 20500042. RemainsThingKinds is looked up by it.
        _things = rules.RemainsThings.Where(row => row.Number("LEVEL_ID") == level)
            .ToDictionary(row => row.Number("INDEX"), row => int.Parse($"2{row.Number("ITEM_TYPE"):00}{row.Number("ELEMENT_ID"):00000}"));
    }

    public int Start => _things.First(thing => Kind(thing.Value) == StartPoint).Key;

    /// <summary>
    /// Cells touch up and down or within a row, not diagonally. At a width of 5, cells 7 and 12
    /// touch, but 5 and 6 don't, since they lie in different rows. Whether a cell exists isn't
    /// checked here; Cost gives null for one without ground.
    /// </summary>
    public bool Beside(int cell, int other) => Math.Abs(cell - other) == _width || Math.Abs(cell - other) == 1 && (cell - 1) / _width == (other - 1) / _width;

    /// <summary>What a step there costs; null where nobody can go.</summary>
    public int? Cost(int cell) =>
        _grounds.TryGetValue(cell, out var id) && _rules.RemainsGroundKinds[id] is var ground && ground.Number("MOVE") == 0 ? ground.Number("MOVE_CONSUME") : null;

    /// <summary>What stands on a cell by now; 0 for nothing.</summary>
    public int Thing(int cell, Exploration state) =>
        state.Done.TryGetValue(cell, out var done) && _rules.RemainsEvents.Find(done)?.Number("RESULT") is { } left and not 0
            ? left == Gone ? 0 : left
            : _things.GetValueOrDefault(cell);

    /// <summary>Whether it keeps the hero off its cell.</summary>
    public bool Blocks(int thing) => thing != 0 && Kind(thing) != StartPoint && _rules.RemainsThingKinds[thing].Number("SHOW") == 1;

    /// <summary>Whether an event is one of a thing's own, or follows one of them.</summary>
    public bool Offers(int thing, int wanted)
    {
        if (thing == 0)
            return false;

        var known = new HashSet<int>();
        var open = new Stack<int>(_rules.RemainsThingKinds[thing].Numbers("EVENTID"));
        while (open.TryPop(out var id))
        {
            // Skips numbers that name no event, and events already seen, without which a chain
            // that leads back to itself would never end.
            if (id <= 0 || !known.Add(id))
                continue;
            if (id == wanted)
                return true;

            foreach (var next in _rules.RemainsEvents[id].Numbers("EVENT"))
                open.Push(next);
        }

        return false;
    }

    /// <summary>
    /// Only the part of the name after the last underscore counts: a TERRAIN_TYPE of 3 and a name
    /// ending in "_7" give 103007.
    /// </summary>
    private static int GroundId(Row row) =>
        int.Parse($"1{row.Number("TERRAIN_TYPE"):00}{row["TERRAIN_NAME"].Split('_')[^1].PadLeft(3, '0')}");

    private int Kind(int thing) => _rules.RemainsThingKinds[thing].Number("ELE_TYPE");
}
