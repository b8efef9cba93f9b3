namespace Client.Config;

/// <summary>A table whose rows are found by more than their id. The first row of a key is found; another one is reported.</summary>
public abstract class NKeyedData<TRow, TKey>(Func<TRow, TKey> key, string duplicate) : NData<TRow>
    where TRow : NDataElement, new()
    where TKey : notnull
{
    private Dictionary<TKey, TRow> _rows = [];

    protected IEnumerable<TRow> Rows => _rows.Values;

    public override void Load(string text)
    {
        base.Load(text);
        _rows = Index(key, duplicate);
    }

    protected TRow? Find(TKey key) => _rows.GetValueOrDefault(key);
}
