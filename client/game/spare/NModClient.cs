/*
 * Holds authored values that take effect only when Change copies them into the client's static
 * settings; until then they alter nothing.
 */
namespace Client.Game;

/// <summary>Lets a developer's scene pass for another client, to try another server.</summary>
public sealed class NModClient : Component
{
    [Authored] public string ChannelId { get; set; } = "500026";
    /// <summary>
    /// Read when the component is created, so an unedited component writes that earlier address
    /// back.
    /// </summary>
    [Authored] public string ServerUrl { get; set; } = NGameConfig.ServerIpConfig;
    [Authored] public string Version { get; set; } = "1.1.36";
    [Authored] public int ServerId { get; set; }
    [Authored] public ESystemLanguage Language { get; set; } = ESystemLanguage.Chinese;
    [Authored] public EDeviceType DeviceType { get; set; } = EDeviceType.IOS;

    public void Change()
    {
        NGameConfig.Version = Version;
        NGameConfig.ServerIpConfig = ServerUrl;
        // Only the editor's platform takes the channel; on another one it is skipped silently,
        // while the other settings still apply.
        if (NManagerPlatform.PlatformImpl is NEditorPlatform computer)
            computer.Channel = ChannelId;
        NDataGamePackage.ZoneID = ServerId;
        NGameConfig.Language = Language;
        NManagerGame.DeviceType = DeviceType;
    }
}
