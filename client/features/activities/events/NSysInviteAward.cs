namespace Client.Features;

/// <summary>What the player is given for so many invited friends.</summary>
public sealed class NSysInviteAward : NPlanElement
{
    /// <summary>A text key.</summary>
    public string Notice => NoticeKey;
}

public sealed class NSysInviteAwardList : NPlanList<NSysInviteAward>;
