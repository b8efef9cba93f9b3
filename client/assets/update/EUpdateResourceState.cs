namespace Client.Assets;

/// <summary>What the update is at, by the numbers that scripts know.</summary>
public enum EUpdateResourceState
{
    LoadServerList,
    LoadResourceList,
    DownloadResource,
    StartDownloadResource,
    StartLoadLocalResource,
    LoadLocalResource,
    CatalogUpdates,
}
