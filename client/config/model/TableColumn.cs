using System.Collections.Concurrent;
using System.Reflection;

namespace Client.Config;

/// <summary>A column of a table, tied to the property of a row class that it fills.</summary>
internal abstract class TableColumn(ColumnAttribute column)
{
    private static readonly ConcurrentDictionary<Type, TableColumn[]> Known = new();

    public string Name { get; } = column.Name;

    /// <summary>Even an empty cell is read.</summary>
    public bool Required { get; } = column.Required;

    public abstract void Read(object row, ReadOnlySpan<char> cell);
    public abstract string Write(object row);

    /// <summary>The columns of a row class, in the order of its properties and the base class's first.</summary>
    public static TableColumn[] Of(Type row) => Known.GetOrAdd(row, Find);

    private static TableColumn[] Find(Type row)
    {
        var keys = row.GetCustomAttribute<KeysAttribute>() ?? new KeysAttribute("ID", "ElementName");
        var columns = new List<TableColumn>
        {
            new TableColumn<NDataElement, int>(new ColumnAttribute(keys.Id), typeof(NDataElement).GetProperty(nameof(NDataElement.ID))!),
        };

        if (keys.Name != "")
        {
            columns.Add(new TableColumn<NDataElement, string>(
                new ColumnAttribute(keys.Name), typeof(NDataElement).GetProperty(nameof(NDataElement.ElementName))!));
        }

        var classes = new Stack<Type>();
        for (var type = row; type != typeof(NDataElement); type = type.BaseType!)
            classes.Push(type);

        foreach (var property in classes.SelectMany(type => type.GetProperties(BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)))
        {
            if (property.GetCustomAttribute<ColumnAttribute>() is { } column)
            {
                columns.Add((TableColumn)Activator.CreateInstance(
                    typeof(TableColumn<,>).MakeGenericType(property.DeclaringType!, property.PropertyType), column, property)!);
            }
        }

        return [.. columns];
    }
}

internal sealed class TableColumn<TRow, TValue>(ColumnAttribute column, PropertyInfo property) : TableColumn(column)
    where TRow : class
{
    private readonly Action<TRow, TValue> _set = property.GetSetMethod(nonPublic: true)!.CreateDelegate<Action<TRow, TValue>>();
    private readonly Func<TRow, TValue> _get = property.GetGetMethod(nonPublic: true)!.CreateDelegate<Func<TRow, TValue>>();
    private readonly CellParser<TValue> _parse = CellFormats.Parser<TValue>(column.Split, column.Pieces);

    public override void Read(object row, ReadOnlySpan<char> cell) => _set((TRow)row, _parse(cell));

    public override string Write(object row) => CellFormats.Text(_get((TRow)row));
}
