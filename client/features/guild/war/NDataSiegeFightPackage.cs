namespace Client.Features;

/// <summary>Hears, while scripts want to know, that somebody has beaten the player's siege.</summary>
public sealed class NDataSiegeFightPackage : NDataPackage
{
    private const string FailedPush = "#PlayerSiegeBattleFailedPush";

    private IDisposable? _heard;

    public void RegisterPush() => _heard = NManagerNet.Instance.RegisterPushToNetGame(FailedPush, PushSiegeFailedReport);

    public void UnRegisterPush() => _heard?.Dispose();

    public static void PushSiegeFailedReport(string? name, object? results)
    {
        NForestRoot.Broadcast("_refFortPanel");
        NGlobal.MGame.IsFailInSiegeBattle = true;
    }
}
