namespace Client.Assets;

/// <summary>Copies that were given back wait to be used again.</summary>
public sealed class AssetPool(string address) : AssetApiBase(address)
{
    protected override async Task<Node?> MakeAsync() => await AssetManager.CreatePoolAsync(AddressKey);

    protected override Node? Make() => AssetManager.CreatePool(AddressKey);

    protected override void GiveBack(Node? obj) => AssetManager.ReleasePool(obj);
}
