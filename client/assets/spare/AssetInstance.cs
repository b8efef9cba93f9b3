namespace Client.Assets;

/// <summary>Every request makes a new copy, which ends when it is given back.</summary>
public sealed class AssetInstance(string address) : AssetApiBase(address)
{
    protected override Task<Node?> MakeAsync() => AssetManager.CreateAsync(AddressKey);

    protected override Node? Make() => AssetManager.Create(AddressKey);

    protected override void GiveBack(Node? obj)
    {
        if (!obj.Alive())
            Log.Error("call AssetInstance.Release() on null obj.");
        AssetManager.Release(obj);
    }
}
