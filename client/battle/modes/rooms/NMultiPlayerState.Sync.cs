namespace Client.Battle;

/// <summary>The places at which everybody waits for everybody, and goes on from the host's state.</summary>
public abstract partial class NMultiPlayerState
{
    /// <summary>Fields of what the host tells: its name, the units, the common values, the values of chance.</summary>
    private const int Fields = 4;

    private string[]? _hostState;
    private bool _waits;

    /// <summary>Everybody has come this far. It is asked until it is true, and then the next turn begins.</summary>
    public override bool SyncDataAll => IsStateFinish || !_waits;

    public override void SyncDataNow()
    {
        base.SyncDataNow();
        _waits = true;
        ShowState(EMulitiPlayerState.E_Waiting);
        if (!IsStateFinish)
            Relay(EGameDataType.ESyncData, IsHost ? WriteState() : $"{PlayerID};;;", reply => PushSyncData(reply.Data));
    }

    private string WriteState()
    {
        var chance = NGlobal.CustomRandom;
        chance.RealCalc = true;
        string drawn = chance.SyncRandom;
        chance.RealCalc = false;
        return string.Join(';', PlayerID, NSyncData.SyncActorData, NSyncData.SyncCommonData, drawn);
    }

    private void PushSyncData(string sData)
    {
        string[] fields = sData.Split(';');
        if (fields.Length != Fields || !m_pMultiPlayerDict.TryGetValue(fields[0], out var player))
            return;

        if (fields[0] == HostID)
            _hostState = fields;
        player.SyncData = true;
        player.RefreshUIState(EMulitiPlayerState.E_Idle);
        FinishSync();
    }

    /// <summary>The host takes over its own state too, since texts can lose the last bit of a number.</summary>
    private void FinishSync()
    {
        if (!_waits || _hostState is not { } state || !m_pMultiPlayerDict.Values.All(static player => player.SyncData))
            return;

        NSyncData.SyncActorData = state[1];
        NSyncData.SyncCommonData = state[2];
        NGlobal.CustomRandom.SyncRandom = state[3];
        _hostState = null;
        _launches.Clear();
        foreach (var player in m_pMultiPlayerDict.Values)
        {
            player.SyncData = false;
            player.CleanDirty();
        }

        _waits = false;
        ShowState(EMulitiPlayerState.E_Idle);
    }
}
