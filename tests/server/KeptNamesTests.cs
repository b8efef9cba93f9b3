using System.Text.Json;

namespace Server.Tests;

/// <summary>
/// Players, guilds and wars are kept by the names of their properties. A property with a new name would be empty for all who have played before,
/// and nothing else would say so. The names are recorded for that, each with the way to it.
/// </summary>
public class KeptNamesTests
{
    private static readonly string Record = Path.GetFullPath("../../tests/server/kept_names.txt", TestServer.Content);

    [Fact]
    public void What_players_had_is_still_found_under_its_name()
    {
        string[] names = [.. ((Type[])[typeof(Player), typeof(Guild), typeof(War)]).SelectMany(static type => Names(type, type.Name)).Order(StringComparer.Ordinal)];
        string[] known = File.ReadAllLines(Record);
        string[] gone = [.. known.Except(names)];
        Assert.True(gone.Length == 0, $"""
            Whoever has played before would lose this:
            {string.Join('\n', gone)}
            If it is called otherwise now or has moved, add a step to server/players/PlayerStore.Tables.cs that does the same to what is kept.
            Then, or if nobody needs it any more, take it out of {Record}.
            """);

        if (names.Length > known.Length)
            File.WriteAllLines(Record, names);
    }

    private static IEnumerable<string> Names(Type type, string place)
    {
        var kept = JsonSerializerOptions.Default.GetTypeInfo(Nullable.GetUnderlyingType(type) ?? type);
        return kept.ElementType is { } element
            ? Names(element, place)
            : kept.Properties.Where(static property => property.Set != null)
                .SelectMany(property => Names(property.PropertyType, $"{place}.{property.Name}").Prepend($"{place}.{property.Name}"));
    }
}
