namespace Client.Platform;

/// <summary>Shows videos that bring the player a reward.</summary>
public sealed class NShowRewardedVideo
{
    public static NShowRewardedVideo Instance { get; } = new();

    /// <summary>The device's service for them, which calls back when one was watched to its end. Desktops have none.</summary>
    public static Action<Callback>? Service { get; set; }

    public void Show() => Service?.Invoke(NGlobal.MGame.GetRewardsByClose);
}
