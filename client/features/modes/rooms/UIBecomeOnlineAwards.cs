namespace Client.Features;

/// <summary>What battles with others bring today.</summary>
public sealed class UIBecomeOnlineAwards : NViewBase
{
    /// <summary>Opens it with what the server knows now.</summary>
    public static void Show() =>
        NRequest.MBecomeDailyRewardsStatue(static () => NContainerLobby.Instance?.OverLayerView("UIBecomeOnlineAwards"));

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_togetherAwards", 0);
    }
}
