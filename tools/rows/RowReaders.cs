using Microsoft.CodeAnalysis;

namespace Rows;

/// <summary>
/// Writes the code that reads and saves the rows of tables, from the properties that name a column.
/// Finding those while the game starts would take longer than reading all tables.
/// </summary>
[Generator]
public sealed class RowReaders : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var columns = context.SyntaxProvider.ForAttributeWithMetadataName("Client.Config.ColumnAttribute",
            static (_, _) => true, static (found, _) => Column.Of((IPropertySymbol)found.TargetSymbol, found.Attributes[0]));

        context.RegisterSourceOutput(columns.Collect(), static (output, columns) =>
        {
            foreach (var row in columns.GroupBy(column => column.Row))
                output.AddSource($"{row.Key.Name}.g.cs", row.Key.Write(row));
        });
    }
}
