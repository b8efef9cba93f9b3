using Google.Protobuf;

namespace Client.Features;

/// <summary>The names by which scripts reach the match that is being fought.</summary>
public sealed partial class NDataFairPVPPackage
{
    private static NFairPVPState? Battle => NGlobal.MBattleField.BattleFieldState as NFairPVPState;

    public void PushServerBattleMes(string name, NRpcParams? results) => Battle?.PushServerBattleMes(Read<ServerBattleMesPush>(results));

    public void PushPlayNext(string name, NRpcParams? results) => Battle?.PushPlayNext(Read<PlayNextPush>(results));

    public void PushLevelEnd(string name, NRpcParams? results) => Battle?.PushLevelEnd(Read<FairBattleLevelEndPush>(results));

    public void AddBattleMes(BattleMes battleMes) => Battle?.AddOneFrame(battleMes.PlayNum, battleMes);

    /// <summary>Lets the hero whose turn it is go, once it stands.</summary>
    public void BeginFinalCountdown() => Battle?.BeginFinalCountdown();

    /// <param name="name">What has happened to the connection, by its name in <see cref="DisType"/>.</param>
    public void GameExceptionCallback(string name) => Battle?.GameExceptionCallback(name);

    private static T Read<T>(NRpcParams? results) where T : IMessage<T>, new() => Wire.Decode<T>(results!.FirstOrDefault());
}
