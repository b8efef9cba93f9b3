namespace Client.Battle;

/// <summary>The places at which everybody waits for everybody, and goes on from the host's state.</summary>
public abstract partial class NMultiPlayerState
{
    /// <summary>What the host tells: its name, the units, the common values, the values of chance.</summary>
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
        if (!m_pMultiPlayerDict.TryGetValue(fields[0], out var player))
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

        _hostState = null;
        _launches.Clear();
        if (!Take(state))
        {
            // The others go on without this player, for whom it is as if the host had left.
            NRequest.QuitRoomGame(Record.userid, NGlobal.MGame.RoomID, static () => { }, Room);
            PlayerQuit(HostID);
            return;
        }

        foreach (var player in m_pMultiPlayerDict.Values)
        {
            player.SyncData = false;
            player.CleanDirty();
        }

        _waits = false;
        ShowState(EMulitiPlayerState.E_Idle);
    }

    /// <summary>False if the state makes no sense on this field.</summary>
    private static bool Take(string[] state)
    {
        try
        {
            if (state is not [_, var units, var common, var chance])
                throw new FormatException($"It has {state.Length} fields.");

            NSyncData.SyncActorData = units;
            NSyncData.SyncCommonData = common;
            NGlobal.CustomRandom.SyncRandom = chance;
            return true;
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            Log.Error($"The host's state can't be taken over: {fault.Message}");
            return false;
        }
    }
}
