using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;
using Client.Game;

namespace Content;

/// <summary>Finds columns that neither the game nor the server asks for: a misspelt one is as good as empty.</summary>
public static partial class ColumnCheck
{
    /// <param name="content">Where people write.</param>
    public static IEnumerable<string> Faults(string content)
    {
        var asked = Texts(typeof(NGlobal)).Concat(Texts(typeof(Server.Economy))).Select(WithoutNumber).ToHashSet();
        return from file in Directory.GetFiles(Path.Combine(content, "Text"), "*.bytes", SearchOption.AllDirectories)
               let columns = File.ReadLines(file).FirstOrDefault("").Split('@')
               where columns.Length > 1
               from column in columns
               where !asked.Contains(WithoutNumber(column)) && !Growth().IsMatch(column)
               select $"{Path.GetRelativePath(content, file)}:1 nothing asks for the column '{column}'";
    }

    /// <summary>All texts in a program's code, among them the columns that it asks for.</summary>
    private static IEnumerable<string> Texts(Type ofProgram)
    {
        using var program = new PEReader(File.OpenRead(ofProgram.Assembly.Location));
        var code = program.GetMetadataReader();
        for (var text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = code.GetNextHandle(text))
            yield return code.GetUserString(text);
    }

    /// <summary>Numbers count what there is several times.</summary>
    private static string WithoutNumber(string column) => column.TrimEnd([.. "0123456789"]);

    /// <summary>The code puts these names together.</summary>
    [GeneratedRegex("^DEFAULT_.+_GROWTH$")]
    private static partial Regex Growth();
}
