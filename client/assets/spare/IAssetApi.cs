namespace Client.Assets;

/// <summary>An asset that a component is given by its address, and how long the copies of it live.</summary>
public interface IAssetApi
{
    string AddressKey { get; }
    bool AddressKeyIsValid { get; }

    /// <summary>Whether the asset is there. If not, it is on its way from now on.</summary>
    bool EnsureLoaded(Component? owner);

    Task<Node?> CreateAsync();

    /// <summary>Only once <see cref="EnsureLoaded"/> has said yes.</summary>
    /// <exception cref="InvalidOperationException"/>
    Node? Create();

    void Release(Node? obj);
}
