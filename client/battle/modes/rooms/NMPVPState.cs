/*
 * Runs a battle in which the host attacks and the guest defends. Enter fixes the side, the time
 * limit and whether this device may end the battle, and the players are filled from the two hero
 * lists of the start record. The host ends the battle by its own judgement and reports the result;
 * the guest holds a decided battle open until the end push sets _mayEnd. Ending and quitting both
 * stop listening to pushes before they leave the level.
 */
namespace Client.Battle;

/// <summary>
/// The owner of a room against the guest. The owner's device decides how the battle stands and how it ends; the guest
/// defends, and sees the field from the other side.
/// </summary>
public sealed class NMPVPState : NRoomModeState
{
    private bool _mayEnd;
    private bool _isDecided;

    public override FP HealRatio => Parameters.MPVPHealRatio;

    public override bool AwaitsEnd => _isDecided && !_mayEnd;

    protected override RoomGameType Room => RoomGameType.MPVP;
    protected override NDataMultiPlayerPackage Package => NGlobal.MGame.MPVPPackage;

    public override void InitPhase() => SysPhaseInfos = PhasesOf(Level());

    public override void FinishBake()
    {
        // Each count is the next free place on its side: if the first attacker has three heroes,
        // the next one's start at place 3. SetActor must come before SetPos, which skips heroes
        // without an actor but still counts them.
        int attackers = 0, defenders = 0;
        foreach (var player in MultiPlayerDict.Values)
        {
            player.SetActor(Phase.ActorGroup.ActorList);
            if (player.ActorSide == EActorSide.EAS_Attack)
                attackers += player.SetPos(attackers);
            else
                defenders += player.SetPos(defenders);
        }
    }

    public override void RequestPrepare()
    {
        base.RequestPrepare();
        // The base may already have ended the level because somebody is gone or has no heroes;
        // then no arrival is announced.
        if (!IsStateFinish)
            NRequest.RequestMPVPEnter(Record.userid, NGlobal.MGame.RoomID, Arrive);
    }

    public override bool IsAfterAdjudgment()
    {
        // Kept for AwaitsEnd, which holds only on a device that has seen the decision but may not
        // end yet.
        _isDecided = !base.IsAfterAdjudgment();
        return !_isDecided;
    }

    /// <summary>A guest's battle ends when the server says so.</summary>
    public override bool StateEndLevel() => base.StateEndLevel() && _mayEnd;

    protected override void Enter()
    {
        base.Enter();
        // IsHost compares names that base.Enter sets, so this can't move above it.
        _mayEnd = IsHost;
        ThisActorSide = IsHost ? EActorSide.EAS_Attack : EActorSide.EAS_Defence;
        TimeLimit = FP.FromFloat(NGlobal.SysConfig.GetFloatValue("MPVP_Time"));
    }

    protected override void InitMultiPlayer(Dictionary<string, NMultiPlayer> players)
    {
        Add(CurAttackInfoList, EActorSide.EAS_Attack);
        Add(CurDefenceInfoList, EActorSide.EAS_Defence);

        void Add(IReadOnlyList<OwnedCardInfo> heroes, EActorSide side)
        {
            for (int i = 0; i < heroes.Count; i++)
            {
                string name = NameOf(heroes[i].UserId);
                if (!players.TryGetValue(name, out var player))
                    players[name] = player = new(name, -1) { ActorSide = side };
                // Turn numbers start at 0 on both sides, so a number alone doesn't tell whose hero
                // it is; MyTurn passes the side as well.
                player.AddActor(i, InstanceID(heroes[i]));
            }
        }
    }

    protected override void RegisterPush()
    {
        base.RegisterPush();
        Heard.Add(
            Net.RegisterPush(Pushes.MPVPEnterResponse, Arrive),
            Net.RegisterPush(Pushes.MPVPLevelEndResponse, end =>
            {
                _mayEnd = true;
                // LevelClear speaks for the attacker: false on the defending side gives false ==
                // false, a win.
                Field.EndLevel(end.LevelClear == (ThisActorSide == EActorSide.EAS_Attack) ? EBattleRes.EBR_Win : EBattleRes.EBR_Lose);
            }));
    }

    protected override bool MyTurn() => Phase.ActiveActor is { } actor && IsOwnTurn(Phase.ActiveIndex, actor.ActorSide == EActorSide.EAS_Attack);

    /// <summary>
    /// The word comes from the opponent, so the skill belongs to the side that isn't this player's.
    /// </summary>
    protected override void PushUseSkill(int hero) => View.SyncUseSkill(hero, attack: ThisActorSide != EActorSide.EAS_Attack);

    protected override void PlayerQuit(NMultiPlayer player, string name)
    {
        bool left = player.PlayerID == PlayerID;
        // The owner's line can break with the last blow, before anybody is told of the end.
        bool isBeaten = !IsHost && AttackHasWon;
        if (!isBeaten)
            View.ShowMessage(NManagerLanguage.TextByKeyAndValue(left ? "2127_mpvp" : "2126_mpvp", name), null);
        // Must precede QuitLevel, so that RequestQuitLevel leaves without telling the server
        // again.
        QuitLevelActive = false;
        Field.QuitLevel(left || isBeaten ? EBattleRes.EBR_Lose : EBattleRes.EBR_Win);
    }

    protected override void TimeUp()
    {
        View.ShowTip("361_mpvp");
        Field.EndLevelMidWay();
    }

    protected override void RequestEndLevel(EBattleRes eBR)
    {
        UnRegisterPush();
        // Only the host reports, and it leaves when the reply has come; the guest leaves at once.
        if (IsHost)
            NRequest.MPVPLevelEnd(eBR == EBattleRes.EBR_Win, "", new(), _ => ExitLevel(null));
        else
            ExitLevel(null);
        NGlobal.MGame.RoomID = "";
    }

    protected override void RequestQuitLevel(EBattleRes eBR)
    {
        UnRegisterPush();
        if (QuitLevelActive)
            NRequest.QuitRoomGame(Record.userid, NGlobal.MGame.RoomID, () => ExitLevel(null), Room);
        else
            ExitLevel(null);
        NGlobal.MGame.RoomID = "";
    }

    /// <summary>
    /// Runs on pausing and on resuming alike, and takes the elapsed time from the server's answer.
    /// </summary>
    protected override void OnApplicationPause(bool paused) => NRequest.SyncMPVPSecondRequest(seconds => ElapsedTime = seconds);

    /// <summary>Nobody loses time to an opponent who takes long to load.</summary>
    private void Arrive(MPVPEnterResponse here)
    {
        ResponsePushPrepare(here.SimplePlayerInfos.Select(static player => NMultiPlayer.NameOf(player.ZoneId, player.UserId)));
        // Reached by the reply to this device's own request as well as by the push, so whichever
        // completes the list restarts the clock.
        if (PrepareAll)
            ElapsedTime = FP.Zero;
    }
}
