/*
 * Puts one way of making and giving back nodes over an asset address, and leaves the work itself
 * to subclasses through MakeAsync, Make and GiveBack. Both create methods pass their result
 * through Keep, which enters it in allObjects; Release takes it out before calling GiveBack.
 * Create throws unless EnsureLoaded returns true, while CreateAsync needs only an address that
 * isn't empty.
 */
namespace Client.Assets;

/// <summary>Remembers what was made of its asset, so that all of it can be given back at once.</summary>
public abstract class AssetApiBase(string address) : IAssetApi
{
    private readonly HashSet<Node> allObjects = [];

    public string AddressKey => address;

    public bool AddressKeyIsValid => address.Length > 0;

    public bool EnsureLoaded(Component? owner)
    {
        if (AddressKeyIsValid)
            return AssetManager.EnsureLoaded(address);

        Log.Error($"Asset address is null in :{owner?.Node.FullPath ?? "Unknow"}");
        return false;
    }

    public async Task<Node?> CreateAsync() =>
        AddressKeyIsValid ? Keep(await MakeAsync()) : throw new ArgumentException($"Invalid AssetKey: {address}");

    public Node? Create() =>
        EnsureLoaded(null) ? Keep(Make()) : throw new InvalidOperationException("Create<T>() can only be called after EnsureLoaded() returns true。");

    public void Release(Node? obj)
    {
        if (obj != null)
            allObjects.Remove(obj);
        GiveBack(obj);
    }

    public void RelelseAllObjects()
    {
        // Release takes nodes out of the set, so the loop walks a copy.
        foreach (var obj in allObjects.ToArray())
            Release(obj);
    }

    protected abstract Task<Node?> MakeAsync();

    protected abstract Node? Make();

    protected abstract void GiveBack(Node? obj);

    private Node? Keep(Node? made)
    {
        if (made != null)
            allObjects.Add(made);
        return made;
    }
}
