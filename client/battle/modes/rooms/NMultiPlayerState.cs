namespace Client.Battle;

/// <summary>
/// A battle of several players, each at a device of their own. All compute the same battle: whoever has the turn sends
/// their launch to the others, and between turns everybody waits for everybody and takes over the host's state.
/// </summary>
public abstract partial class NMultiPlayerState : NBattleFieldState
{
    private readonly Dictionary<string, NMultiPlayer> m_pMultiPlayerDict = [];
    private string[] m_pEnterMultiPlayerIDs = [];
    private bool m_bPrepareAll;

    public IReadOnlyDictionary<string, NMultiPlayer> MultiPlayerDict => m_pMultiPlayerDict;

    /// <summary>This player's name in the battle.</summary>
    public string PlayerID { get; private set; } = "";

    /// <summary>Everybody has come, or nobody has to any more.</summary>
    public override bool PrepareAll => IsStateFinish || m_bPrepareAll;

    protected string HostID { get; private set; } = "";

    /// <summary>The owner of the room. Its state counts, and it ends turns that take too long.</summary>
    protected bool IsHost => PlayerID == HostID;

    /// <summary>Leaving must still be told to the server.</summary>
    protected bool QuitLevelActive { get; set; } = true;

    protected abstract RoomGameType Room { get; }
    protected abstract NDataMultiPlayerPackage Package { get; }

    protected static NManagerNet Net => NManagerNet.Instance;

    /// <summary>The level is over, or about to be.</summary>
    protected static bool IsStateFinish => NGlobal.BFTurnState.BFTState
        is EBFTState.EBFTS_EndLevel or EBFTState.EBFTS_QuitLevel or EBFTState.EBFTS_EndLevelNow or EBFTState.EBFTS_QuitLevelNow or EBFTState.EBFTS_EndLevelMidWay;

    public override void RequestPrepare()
    {
        foreach (string gone in Package.GetCloseCacheInfo().ToArray())
            PlayerQuit(gone);
        Package.ResetData();
        // Whoever has no heroes here can't take part, and nobody can go on without the host's state.
        if (!IsStateFinish && !(m_pMultiPlayerDict.ContainsKey(PlayerID) && m_pMultiPlayerDict.ContainsKey(HostID)))
            Field.QuitLevel(EBattleRes.EBR_Lose);
    }

    public override string InstanceID(OwnedCardInfo pInfo) => $"{NameOf(pInfo.UserId)}${pInfo.Id}";

    protected override void Enter()
    {
        // Each value of chance is the one that the host has drawn for all.
        NGlobal.CustomRandom.RealCalc = false;
        NGlobal.MGame.AutoAttack = false;
        (PlayerID, HostID) = (NameOf(Record.userid), NameOf(Record.userids!.FirstOrDefault()));
        InitMultiPlayer(m_pMultiPlayerDict);
        RegisterPush();
    }

    /// <summary>Fills the list of players from the start record.</summary>
    protected abstract void InitMultiPlayer(Dictionary<string, NMultiPlayer> players);

    /// <summary>Somebody has left, or can't be reached any more.</summary>
    protected abstract void PlayerQuit(NMultiPlayer player, string name);

    /// <summary>It is this player who may launch now.</summary>
    protected abstract bool MyTurn();

    protected string NameOf(long user) => NMultiPlayer.NameOf(Record.GetZoneIdById(user), user);

    /// <summary>The server tells who is there.</summary>
    /// <param name="players">The names of all, as <see cref="NMultiPlayer.NameOf"/> writes them.</param>
    protected void ResponsePushPrepare(IEnumerable<string> players)
    {
        m_pEnterMultiPlayerIDs = [.. players];
        PushPrepare();
    }

    /// <summary>Another player goes on with the heroes of one who has left.</summary>
    protected void Deposit(NMultiPlayer leaver, NMultiPlayer heir)
    {
        leaver.RefreshUIPlayerIndex(heir.PlayerIndex);
        heir.AddActors(leaver);
        m_pMultiPlayerDict.Remove(leaver.PlayerID);
        PushPrepare();
        FinishSync();
        if (MyTurn())
            Field.ClearControlState(EControlState.ECS_GAME);
        else
            Field.SetControlState(EControlState.ECS_GAME);
    }

    private void PlayerQuit(string name)
    {
        if (IsStateFinish)
            return;

        if (m_pMultiPlayerDict.TryGetValue(name, out var player))
            PlayerQuit(player, Record.GetNameById(player.UserId));
        else
            Log.Warning($"{PlayerID} m_pMultiPlayerDict has no {name}");
    }

    private void PushPrepare()
    {
        foreach (var player in m_pMultiPlayerDict.Values)
        {
            player.Prepare |= m_pEnterMultiPlayerIDs.Contains(player.PlayerID);
            player.RefreshUIState(player.Prepare ? EMulitiPlayerState.E_Idle : EMulitiPlayerState.E_Waiting);
        }

        m_bPrepareAll = m_pMultiPlayerDict.Values.All(static player => player.Prepare);
    }

    private void ShowState(EMulitiPlayerState state)
    {
        foreach (var player in m_pMultiPlayerDict.Values)
            player.RefreshUIState(state);
    }
}
