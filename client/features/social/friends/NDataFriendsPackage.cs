namespace Client.Features;

/// <summary>The player's friends.</summary>
public sealed class NDataFriendsPackage : NDataPackage
{
    /// <summary>A friend has sent something, and one asks for something.</summary>
    public bool IsCanReceiveGift { get; set; }
    public bool IsHaveAskForGift { get; set; }
}
