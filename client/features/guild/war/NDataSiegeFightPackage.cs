namespace Client.Features;

/// <summary>Hears, while scripts want to know, that somebody has beaten the player's siege.</summary>
public sealed class NDataSiegeFightPackage : NDataPackage
{
    private const string FailedPush = "#PlayerSiegeBattleFailedPush";

    public void RegisterPush() => NManagerNet.Instance.RegisterPushToNetGame(FailedPush, PushSiegeFailedReport);

    public void UnRegisterPush() => NManagerNet.Instance.RemovePush(FailedPush, ENetType.Game);

    private static void PushSiegeFailedReport(string? name, object? results)
    {
        NForestRoot.Broadcast("_refFortPanel");
        NGlobal.MGame.IsFailInSiegeBattle = true;
    }
}
