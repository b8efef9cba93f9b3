using System.Collections.Concurrent;
using System.Reflection;

namespace Client.Config;

/// <summary>A column of a table, tied to the property of a row class that it fills.</summary>
internal abstract class TableColumn
{
    private static readonly ConcurrentDictionary<Type, TableColumn[]> Known = new();

    private PropertyInfo _property = null!;
    private string _split = "";

    public string Name { get; private set; } = "";

    /// <summary>Even an empty cell is read.</summary>
    public bool Required { get; private set; }

    public abstract void Read(object row, ReadOnlySpan<char> cell);

    public string Write(object row) => CellFormats.Text(_property.GetValue(row), _split);

    /// <summary>The columns of a row class, in the order of its properties and the base class's first.</summary>
    public static TableColumn[] Of(Type row) => Known.GetOrAdd(row, Find);

    protected abstract void Bind(PropertyInfo property, ColumnAttribute column);

    private static TableColumn[] Find(Type row)
    {
        var keys = row.GetCustomAttribute<KeysAttribute>() ?? new KeysAttribute("ID", "ElementName");
        var columns = new List<TableColumn> { Make(typeof(NDataElement).GetProperty(nameof(NDataElement.ID))!, new ColumnAttribute(keys.Id)) };
        if (keys.Name != "")
            columns.Add(Make(typeof(NDataElement).GetProperty(nameof(NDataElement.ElementName))!, new ColumnAttribute(keys.Name)));

        var classes = new Stack<Type>();
        for (var type = row; type != typeof(NDataElement); type = type.BaseType!)
            classes.Push(type);

        foreach (var property in classes.SelectMany(type => type.GetProperties(BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)))
        {
            if (property.GetCustomAttribute<ColumnAttribute>() is { } column)
                columns.Add(Make(property, column));
        }

        return [.. columns];
    }

    private static TableColumn Make(PropertyInfo property, ColumnAttribute column)
    {
        // Whatever is generic is compiled for each type at every start. So a member of an enumeration is stored
        // by its number, and the column is made without arguments, which would take a compiled caller.
        var type = property.PropertyType.IsEnum ? typeof(int) : property.PropertyType;
        var made = (TableColumn)Activator.CreateInstance(typeof(TableColumn<,>).MakeGenericType(property.DeclaringType!, type))!;
        made.Name = column.Name;
        made.Required = column.Required;
        made._property = property;
        made._split = column.Split;
        made.Bind(property, column);
        return made;
    }
}

internal sealed class TableColumn<TRow, TValue> : TableColumn
    where TRow : class
{
    private Action<TRow, TValue> _set = null!;
    private CellParser<TValue> _parse = null!;

    public override void Read(object row, ReadOnlySpan<char> cell) => _set((TRow)row, _parse(cell));

    protected override void Bind(PropertyInfo property, ColumnAttribute column)
    {
        _set = property.GetSetMethod(nonPublic: true)!.CreateDelegate<Action<TRow, TValue>>();
        _parse = property.PropertyType.IsEnum
            ? (CellParser<TValue>)(Delegate)CellFormats.Member(property.PropertyType)
            : CellFormats.Parser<TValue>(column.Split, column.Pieces);
    }
}
