namespace Client.Assets;

/// <summary>Hears how far the update is: a share from 0 to 1, or the bytes of a download that starts.</summary>
public delegate void DUpdateResourceDelegate(EUpdateResourceState state, float value);
