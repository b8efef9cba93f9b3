namespace Client.Ui;

/// <summary>The callbacks of one key, each listed once, in the order in which they came.</summary>
internal sealed class TreeCallbacks
{
    /// <summary>Replaced as a whole, so that whoever walks it isn't disturbed by those that come and go meanwhile.</summary>
    public TreeCallback[] All { get; private set; } = [];

    /// <summary>A destroyed component may have forgotten to take its callback back.</summary>
    public static bool Lives(TreeCallback callback) =>
        (callback.Target is Owned owned ? owned.Owner : callback.Target) is not Component target || target.Alive();

    /// <summary>Lets a callback that is no component's own end with one.</summary>
    public static TreeCallback Bind(Component owner, TreeCallback callback) => new Owned(owner, callback).Call;

    public bool Has(TreeCallback callback) => Array.IndexOf(All, callback) >= 0;

    public bool Add(TreeCallback callback)
    {
        if (Has(callback))
            return false;

        All = [.. All.Where(Lives), callback];
        return true;
    }

    public bool Remove(TreeCallback callback)
    {
        if (!Has(callback))
            return false;

        All = Array.FindAll(All, c => c != callback);
        return true;
    }

    private sealed class Owned(Component owner, TreeCallback callback)
    {
        public Component Owner => owner;

        public void Call(string key, object? data) => callback(key, data);
    }
}
