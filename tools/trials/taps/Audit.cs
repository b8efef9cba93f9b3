using System.Collections;
using System.Globalization;
using Client.Game;
using Google.Protobuf;
using Server;

namespace Trials;

/// <summary>
/// Finds out where the client believes something else than the server keeps, and tells each such difference once. Rewards that
/// are still being shown may count later, so a difference has to last for a while.
/// </summary>
internal sealed class Audit(GameServer server, Action<string> tell)
{
    private const int Patience = 20;
    private const int MostParts = 4;

    private readonly HashSet<(string, string)> _told = [];

    /// <summary>The requests that brought each difference, and how often it was found since.</summary>
    private Dictionary<(string Belief, string Part), (string Asked, int Times)> _known = [];

    /// <summary>A difference was found that may still go by itself.</summary>
    public bool HasDoubts { get; private set; }

    /// <param name="requests">Those that were answered since the last time.</param>
    public void Compare(string[] requests)
    {
        var differences = Differences();
        string asked = string.Join(", ", requests);
        _known = differences.Keys.ToDictionary(static what => what, what => _known.TryGetValue(what, out var known) ? known with { Times = known.Times + 1 } : (asked, 0));
        HasDoubts = _known.Values.Any(static known => known.Times < Patience);
        foreach (var lasting in _known.Where(static known => known.Value.Times == Patience).GroupBy(static known => (known.Key.Belief, known.Value.Asked)))
        {
            if (_told.Add(lasting.Key))
                tell($"{string.Join("; ", lasting.Take(MostParts).Select(part => part.Key.Belief + part.Key.Part + differences[part.Key]))}, since {lasting.Key.Asked}");
        }
    }

    private Dictionary<(string Belief, string Part), string> Differences()
    {
        var differences = new Dictionary<(string, string), string>();
        server.Look(world =>
        {
            var truth = new Truth(world, NGlobal.MGame.UserID);
            foreach (var belief in Beliefs.All)
            {
                var (client, kept) = (Parts(belief.Client(NGlobal.MGame)), Parts(belief.Server(truth)));
                foreach (string part in client.Keys.Union(kept.Keys).Where(part => client.GetValueOrDefault(part) != kept.GetValueOrDefault(part)))
                    differences[(belief.Name, part)] = $": the client says {client.GetValueOrDefault(part, "nothing")}, the server {kept.GetValueOrDefault(part, "nothing")}";
            }
        });
        return differences;
    }

    /// <summary>A record by its fields, a list by its places, a table by its keys; what is nothing isn't there.</summary>
    private static Dictionary<string, string> Parts(object? value)
    {
        var parts = new Dictionary<string, string>();
        Add("", value);
        return parts;

        void Add(string name, object? part)
        {
            switch (part)
            {
                case null or 0 or 0L or 0f or false or "":
                    break;
                case IMessage record:
                    foreach (var field in record.Descriptor.Fields.InFieldNumberOrder())
                        Add($"{name}.{field.Name}", field.Accessor.GetValue(record));
                    break;
                case IDictionary table:
                    foreach (DictionaryEntry entry in table)
                        Add($"{name}[{entry.Key}]", entry.Value);
                    break;
                case IEnumerable list and not string:
                    int place = 0;
                    foreach (object? item in list)
                        Add($"{name}[{place++}]", item);
                    break;
                case float number:
                    parts[name] = number.ToString("G4", CultureInfo.InvariantCulture);
                    break;
                default:
                    parts[name] = Convert.ToString(part, CultureInfo.InvariantCulture)!;
                    break;
            }
        }
    }
}
