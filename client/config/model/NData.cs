using System.Text;

namespace Client.Config;

/// <summary>A table, whatever its rows are.</summary>
public abstract class NData
{
    public const char Separator = '@';

    /// <summary>Replaces all rows by those of a text; a fault is thrown with its line and column.</summary>
    public abstract void Load(string text);
}

/// <summary>
/// A table: its rows in the order of the file, found by id and by name. The first row of an id or a name
/// is the one found; later ones stay in the list only.
/// </summary>
public abstract class NData<T> : NData where T : NDataElement, new()
{
    private readonly Dictionary<int, T> _byId = [];

    /// <summary>Most tables are never asked for a name, so it waits for the first question.</summary>
    private Dictionary<string, T>? _byName;

    /// <summary>Whether rows are found by id.</summary>
    protected bool SaveID { get; init; } = true;

    /// <summary>Runs when the rows have been read.</summary>
    protected Action? Loaded { get; init; }

    public List<T> ElementList { get; } = [];

    private Dictionary<string, T> ByName => _byName ??= AddNames([]);

    /// <summary>The row with this id, or nothing. Setting replaces a row that is there.</summary>
    public virtual T? this[int id]
    {
        get => _byId.GetValueOrDefault(id);
        set => Replace(_byId, id, value);
    }

    public T? this[string name]
    {
        get => ByName.GetValueOrDefault(name);
        set => Replace(ByName, name, value);
    }

    /// <summary>The row with this id. Some tables answer scripts by place instead.</summary>
    public virtual T? GetItemByIndex(int id) => this[id];

    public string[] GetElementNames() => [.. ElementList.Select(row => row.ElementName)];

    public override void Load(string text)
    {
        ElementList.Clear();
        _byId.Clear();
        _byName = null;

        NCSVElement? element = null;
        foreach (var (number, line) in TableText.Lines(text))
        {
            if (number == 1)
            {
                element = new NCSVElement(line.ToString().Split(Separator, StringSplitOptions.RemoveEmptyEntries));
                continue;
            }

            try
            {
                element!.AddValues(line);
                ElementList.Add(element.Row<T>());
            }
            catch (Exception e)
            {
                throw new FormatException($"line {number}, {e.Message}", e);
            }
        }

        RefreshElement();
        Loaded?.Invoke();
    }

    /// <summary>Adds a row that isn't in the table yet.</summary>
    public bool AddElement(T? element)
    {
        if (element == null || ElementList.Contains(element))
            return false;

        ElementList.Add(element);
        RefreshElement();
        return true;
    }

    public bool AddElement(IEnumerable<T>? elements)
    {
        if (elements == null)
            return false;

        ElementList.AddRange(elements);
        RefreshElement();
        return true;
    }

    /// <summary>Takes a row off the list. By its number and its name it is still found.</summary>
    public bool DeleteElement(T? element)
    {
        _byName ??= AddNames([]);
        if (element == null || !ElementList.Remove(element))
            return false;

        RefreshElement();
        return true;
    }

    /// <summary>Takes the place of the first row of the same name, or the end of the list. By number and name the old row is still found.</summary>
    public bool UpdateElement(T? element)
    {
        if (element == null)
            return false;

        _byName ??= AddNames([]);
        var place = ElementList.FindIndex(row => row.ElementName == element.ElementName);
        if (place < 0)
            ElementList.Add(element);
        else
            ElementList[place] = element;

        RefreshElement();
        return true;
    }

    public void Save(string path) => Files.Replace(path, beside => File.WriteAllText(beside, ToString(), Encoding.UTF8));

    public override string ToString()
    {
        var text = new StringBuilder();
        foreach (var element in ElementList.Select(row => row.SaveData()))
        {
            if (text.Length == 0)
                text.AppendJoin(Separator, element.GetKeys()).Append('\n');
            text.AppendJoin(Separator, element.GetValues()).Append('\n');
        }

        return text.ToString();
    }

    protected void RefreshElement()
    {
        if (SaveID)
        {
            foreach (var row in ElementList)
                _byId.TryAdd(row.ID, row);
        }

        if (_byName != null)
            AddNames(_byName);
    }

    /// <summary>Maps the rows by a key of their own. The first row of a key is found; another one is reported.</summary>
    protected Dictionary<TKey, T> Index<TKey>(Func<T, TKey> key, string duplicate) where TKey : notnull
    {
        var index = new Dictionary<TKey, T>();
        foreach (var row in ElementList)
        {
            if (!index.TryAdd(key(row), row))
                Log.Error($"{duplicate} {key(row)}");
        }

        return index;
    }

    private Dictionary<string, T> AddNames(Dictionary<string, T> names)
    {
        foreach (var row in ElementList)
            names.TryAdd(row.ElementName, row);
        return names;
    }

    private static void Replace<TKey>(Dictionary<TKey, T> map, TKey key, T? row) where TKey : notnull
    {
        if (row != null && map.ContainsKey(key))
            map[key] = row;
    }
}
