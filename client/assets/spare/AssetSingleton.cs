namespace Client.Assets;

/// <summary>Everybody shares one copy, which stays until its asset is released.</summary>
public sealed class AssetSingleton(string address) : AssetApiBase(address)
{
    protected override Task<Node?> MakeAsync() => AssetManager.CreateSingletonAsync(AddressKey);

    protected override Node? Make() => AssetManager.CreateSingleton(AddressKey);

    protected override void GiveBack(Node? obj)
    {
    }
}
