using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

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
        // A member of an enumeration is stored by its number.
        var made = CellType.Of(property.PropertyType.IsEnum ? typeof(int) : property.PropertyType).Column();
        made.Name = column.Name;
        made.Required = column.Required;
        made._property = property;
        made._split = column.Split;
        made.Bind(property, column);
        return made;
    }
}

internal sealed class TableColumn<T> : TableColumn
{
    private Action<object, T> _set = null!;
    private CellParser<T> _parse = null!;

    public override void Read(object row, ReadOnlySpan<char> cell) => _set(row, _parse(cell));

    protected override void Bind(PropertyInfo property, ColumnAttribute column)
    {
        // Columns are found by the class of the row, so that needn't be checked for each cell.
        _set = Unsafe.As<Action<object, T>>(property.GetSetMethod(nonPublic: true)!
            .CreateDelegate(typeof(Action<,>).MakeGenericType(property.DeclaringType!, typeof(T))));
        _parse = property.PropertyType.IsEnum
            ? (CellParser<T>)(Delegate)CellFormats.Member(property.PropertyType)
            : CellFormats.Parser<T>(column.Split, column.Pieces);
    }
}
