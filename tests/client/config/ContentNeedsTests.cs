/*
 * Guards the names that templates, scripts, tables and requests rely on within one game version.
 * Needs reads the content as text, collects its identifiers and matches them by reflection against
 * the types of three assemblies. The test writes the result to a record when there is none or it
 * belongs to another version. Otherwise it compares both ways: content may not need something new,
 * and the code may not drop something recorded.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Client.Tests.Config;

/// <summary>
/// A game takes over the templates, scripts and tables of its server, so these may only use what every program of that version has. What they use
/// is recorded with the version, by class.
/// </summary>
public partial class ContentNeedsTests
{
    /// <summary>
    /// DeclaredOnly files a member under the class that declares it, not under all its descendants
    /// as well.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Unlike Own this includes base classes, so a member that has moved up to one still counts as
    /// present.
    /// </summary>
    private const BindingFlags Inherited = BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.FlattenHierarchy;

    private static readonly string Record = Path.GetFullPath("../tests/client/config/content_needs.txt", GameData.Folder);

    /// <summary>
    /// A lookup, because classes of different namespaces may share a name, and because an unknown
    /// name gives an empty group instead of an exception. Cutting at the backquote turns "NData`1"
    /// into "NData", as content would write it.
    /// </summary>
    private static readonly ILookup<string, Type> Classes =
        new[] { typeof(NGlobal), typeof(Node), typeof(Rpcs) }.SelectMany(static type => type.Assembly.GetTypes()).ToLookup(static type => type.Name.Split('`')[0]);

    [Fact]
    public void Content_and_requests_need_nothing_that_another_program_of_the_same_version_lacks()
    {
        string version = GameVersion.Of(GameVersion.Current).ToString();
        var needs = Needs();
        // The first line of the record is its version, so a raised version replaces the record and
        // the run passes.
        if (!File.Exists(Record) || File.ReadLines(Record).First() != version)
        {
            File.WriteAllLines(Record, [version, .. needs.Select(static need => $"{need.Key}: {string.Join(' ', need.Value)}")]);
            return;
        }

        // A class without used members is written as "Name: ", which reads back as an empty array.
        var known = File.ReadLines(Record).Skip(1).Select(static line => line.Split(": ")).ToDictionary(static cells => cells[0], static cells => cells[1].Split(' ', StringSplitOptions.RemoveEmptyEntries));
        // A new class falls back on its own members and is thus reported once, not once for each
        // member. What is gone is looked up in the code and not in the present needs, so content
        // may stop using a name freely.
        string[] changes =
        [
            .. needs.Keys.Except(known.Keys).Select(static name => $"{name} is new"),
            .. from need in needs from name in need.Value.Except(known.GetValueOrDefault(need.Key, need.Value)) select $"{need.Key}.{name} is new",
            .. known.Keys.Where(static name => !Classes.Contains(name)).Select(static name => $"{name} is gone"),
            .. from need in known from name in need.Value where !Classes[need.Key].Any(type => type.GetMember(name, Inherited).Length > 0) select $"{need.Key}.{name} is gone",
        ];
        Assert.True(changes.Length == 0, $"""
            Games and servers of version {version} don't go together any more:
            {string.Join('\n', changes)}
            Raise the second number in protocol/GameVersion.cs and run this test again, which writes {Record} anew.
            If nobody has got version {version} yet, delete that file instead.
            """);
    }

    private static SortedDictionary<string, string[]> Needs()
    {
        // Remarks are cut off first, or words in them would count as needs.
        string templates = Text("ui", "*.ui", "//"), scripts = Text("Lua", "*.lua", "--");
        HashSet<string> named = [.. Names().Matches(templates + scripts).Select(static word => word.Value)];
        HashSet<string> called = [.. Calls().Matches(scripts).Concat(Values().Matches(templates)).Select(static word => word.Value)];
        // The requests are recorded in full, whether or not a script names them. Ordinal order
        // keeps the record the same under any culture.
        var needs = new SortedDictionary<string, string[]>(StringComparer.Ordinal) { [nameof(Rpcs)] = [.. typeof(Rpcs).GetFields().Select(static rpc => rpc.Name).Order(StringComparer.Ordinal)] };
        foreach (var type in Classes.Where(type => named.Contains(type.Key)))
        {
            needs[type.Key] =
                [.. type.SelectMany(static type => type.GetMembers(Own)).Where(IsUsed).Select(static member => member.Name).Distinct().Order(StringComparer.Ordinal)];
        }

        // Tables may name any value of the enumerations that their columns hold, also one that no row has named yet.
        var columns = Classes.SelectMany(static type => type).SelectMany(static type => type.GetProperties(Own)).Where(static property => property.IsDefined(typeof(ColumnAttribute)));
        // The type's full text is searched for words, so an enumeration inside a list, dictionary
        // or array is found as well.
        HashSet<string> kinds = [.. Names().Matches(string.Join(' ', columns.Select(static column => column.PropertyType))).Select(static word => word.Value)];
        // This replaces an entry made above for the same enumeration, which held just the values
        // in use, by all its values.
        foreach (var kind in Classes.SelectMany(static type => type).Where(type => type.IsEnum && kinds.Contains(type.Name)))
            needs[kind.Name] = kind.GetEnumNames();

        return needs;

        // Members count by name alone, whatever object a script calls them on, so the list errs
        // towards too many. Authored members need merely be mentioned somewhere.
        bool IsUsed(MemberInfo member) => called.Contains(member.Name) || member.IsDefined(typeof(AuthoredAttribute)) && named.Contains(member.Name);
    }

    private static string Text(string folder, string files, string remark) => string.Join('\n', Directory
        .GetFiles(Path.Combine(GameData.Folder, folder), files, SearchOption.AllDirectories).SelectMany(File.ReadLines).Select(line => line.Split(remark)[0]));

    [GeneratedRegex(@"[A-Za-z_]\w*")]
    private static partial Regex Names();

    /// <summary>What a script asks of something.</summary>
    [GeneratedRegex(@"(?<=\w[.:])[A-Za-z_]\w*")]
    private static partial Regex Calls();

    /// <summary>What a button of a template does.</summary>
    [GeneratedRegex(@"(?<==(\w+:)?)[A-Za-z_]\w*")]
    private static partial Regex Values();
}
