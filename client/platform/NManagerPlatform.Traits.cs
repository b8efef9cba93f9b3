namespace Client.Platform;

/// <summary>What scripts ask of a device, and all that the game runs on answer alike.</summary>
public sealed partial class NManagerPlatform
{
    public bool GetAudioPermission() => true;

    /// <summary>The screen is so tall that battles need another camera. The game fits its cameras to any screen.</summary>
    public bool IsIphoneX() => false;

    /// <summary>The player has come by way of a store's own account.</summary>
    public bool IsAmazon() => NAmazon.IsLoggedIn;

    /// <summary>Only the player can allow notifications, in the device's settings.</summary>
    public void SetPushStatus()
    {
    }

    public void NSLog(string message) => Log.Info(message);
}
