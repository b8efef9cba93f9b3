using System.Runtime.CompilerServices;

namespace Client.Config;

/// <summary>
/// Reads a property of a row from the table column of the same name, or of the name given.
/// A column that the file lacks and an empty cell leave the property as the row was created.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class ColumnAttribute([CallerMemberName] string name = "") : Attribute
{
    public string Name => name;

    /// <summary>
    /// The characters between the pieces of a list, the outermost first. The last level needs none:
    /// plain values, and the numbers of a vector, stand between commas; lists of lists and maps use ";".
    /// </summary>
    public string Split { get; init; } = "";

    public Pieces Pieces { get; init; }

    /// <summary>An empty cell is read like any other, and so fails where the format needs a value.</summary>
    public bool Required { get; init; }
}
