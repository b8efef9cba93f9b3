/*
 * Sorts a list in place by properties looked up by name at run time, each rising or falling.
 */
using System.Reflection;

namespace Client.Game;

public sealed partial class NManagerGame
{
    /// <summary>Sorts by properties that scripts and panels name; the first one in which two records differ decides.</summary>
    public static void ListSort<T>(List<T> infos, List<SortProperty> sorts)
    {
        var keys = new List<(PropertyInfo Property, int Direction)>();
        foreach (var sort in sorts)
        {
            // An unknown name is logged and skipped, and the remaining keys still sort.
            if (typeof(T).GetProperty(sort.property) is { } property)
                keys.Add((property, sort.up ? 1 : -1));
            else
                Log.Error($"{typeof(T).Name} can't be sorted by {sort.property}.");
        }

        // List.Sort isn't stable: records equal in all keys may change places.
        infos.Sort((a, b) => keys.Select(key => key.Direction * Compare(key.Property.GetValue(a), key.Property.GetValue(b)))
            .FirstOrDefault(order => order != 0));
    }

    /// <summary>
    /// Numbers compare by value, 9 before 10; other types compare as ordinal text, "10" before "9".
    /// </summary>
    private static int Compare(object? a, object? b) => a is int or float or double
        ? Convert.ToDouble(a).CompareTo(Convert.ToDouble(b))
        : string.Compare(a?.ToString(), b?.ToString(), StringComparison.Ordinal);
}
