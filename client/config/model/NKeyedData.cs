namespace Client.Config;

/// <summary>A table whose rows are found by more than their id. The first row of a key is found; another one is reported.</summary>
public abstract class NKeyedData<TRow, TKey> : NData<TRow>
    where TRow : NDataElement, new()
    where TKey : notnull
{
    private Dictionary<TKey, TRow> _rows = [];

    // As an override of Load this couldn't be compiled ahead for keys that are plain values.
    protected NKeyedData(Func<TRow, TKey> key, string duplicate) => Loaded = () => _rows = Index(key, duplicate);

    protected IEnumerable<TRow> Rows => _rows.Values;

    protected TRow? Find(TKey key) => _rows.GetValueOrDefault(key);
}
