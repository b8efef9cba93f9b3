/*
 * Plays rooms and battles of two or three players against a server inside the test, and checks
 * what one device makes of the news about the others. Each test logs in and loads first; most then
 * build a record with Fight or Three, whose userid says which player sits at this device. News
 * comes in by two ways: one Tell sends it through the server and runs the line until Note has
 * heard the expected status, the other hands it straight to the network layer. The battle's state
 * is reached through the static NGlobal, so a test works on the battle opened last.
 */
using Client.Tests.Net;
using Protocol;

namespace Client.Tests;

public sealed class VersusRoomTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each case, so no case shares its server or its list of
    /// statuses with another.
    /// </summary>
    private readonly HomeServer _home = new(startLevel: 16);
    /// <summary>
    /// Holds the statuses in the order they were raised; Tell waits on the last entry.
    /// </summary>
    private readonly List<MPVPEventStatus> _heard = [];

    public void Dispose() => _home.Dispose();

    [Fact]
    public void The_owner_chooses_by_turns_with_whoever_is_there()
    {
        _home.LogIn();
        _home.Load();
        var room = NGlobal.MGame.MPVPPackage;
        Assert.True(room.CanMPVP());
        room.InitStatus();
        // Listens to every status, so that one raised out of turn would show up when the whole
        // list is compared.
        foreach (var status in Enum.GetValues<MPVPEventStatus>())
            room.RegisterEvent(status, _ => Note(status));
        _home.Do(done => room.CreateRoom(_ =>
        {
            done();
            return null;
        }));

        // The guest is ready first, so the choice waits for the owner.
        Tell(Pushes.EnterMPVPRoomResponse, new() { RoomOwner = new() { UserId = NGlobal.MGame.UserID }, RoomGuest = new() { UserId = 7, ZoneId = 1 } }, MPVPEventStatus.EnterRoom);
        _home.Server.Push(Pushes.GameData, new() { DataType = EGameDataType.EMPVPWait, UUID = "1" });
        // No status is awaited for this push, so the line gets 0.3 seconds to bring it in.
        // StartWait has to come after that, or the guest would not be the first.
        _home.Line.Pass(0.3);
        room.StartWait();
        Tell(Pushes.StartMPVPSelectActorResponse, new(), MPVPEventStatus.SyncCards);
        Assert.Equal([MPVPEventStatus.EnterRoom, MPVPEventStatus.ReadySelectActor, MPVPEventStatus.SyncCards], _heard);

        Tell(Pushes.GameData, new() { DataType = EGameDataType.EMPVPConfirmCard, UUID = "2", Data = Convert.ToBase64String(Wire.Encode(new OwnedCardInfo { Id = 3 })) },
            MPVPEventStatus.OtherConfirm);
        // The guest's choice arrives as an encoded card, of which the ID is enough to mark it as
        // confirmed.
        Assert.True(room.IsConfirmCardId(MPVPTitle.Guester, 3));
        Tell(Pushes.ClientCloseConnectData, new() { UserId = 7, ZoneId = 1 }, MPVPEventStatus.ExitRoom);
        // Leaving also takes back the guest's confirmed card, and the close cache keeps who has
        // left as zone and user, "1$7".
        Assert.False(room.CanStart() || room.IsConfirmCardId(MPVPTitle.Guester, 3));
        Assert.Equal(["1$7"], room.GetCloseCacheInfo());

        Tell(Pushes.StartMPVPSelectActorResponse, new(), MPVPEventStatus.SyncCards);
        var best = room.GetMaxFightNumber()!;
        Assert.True(room.CanAddRoomCard());
        room.ConfirmCardInfo(best);
        Assert.False(room.CanAddRoomCard());
        // A confirmed hero is no longer offered as the strongest.
        Assert.NotEqual(best, room.GetMaxFightNumber());
    }

    /// <summary>
    /// Player 7 attacks and player 8 defends, as Fight sets them up. The same index on the other
    /// side must not count as one's own turn, so both sides are asked.
    /// </summary>
    [Theory]
    [InlineData(7, true)]
    [InlineData(8, false)]
    public void Both_are_asked_to_aim_in_their_first_turn_already(long player, bool attacks)
    {
        _home.LogIn();
        _home.Load();
        var mode = Fight(player).Field.BattleFieldState;

        // The second player's heroes get their places in the turns only after the first of them was announced.
        int index = attacks ? NGlobal.BFTurnState.ActiveAttackIndex : NGlobal.BFTurnState.ActiveDefenceIndex;
        Assert.Equal((true, false), (mode.IsOwnTurn(index, attacks), mode.IsOwnTurn(index, !attacks)));
    }

    /// <summary>
    /// Seen from player 7, the loss of 8 is a victory and an entry for 7 itself a defeat. The entry
    /// is in the close cache before the battle is made, so the battle has to look there and cannot
    /// wait for a push.
    /// </summary>
    [Theory]
    [InlineData("1$8", EBattleRes.EBR_Win)]
    [InlineData("1$7", EBattleRes.EBR_Lose)]
    public void A_battle_whose_player_was_lost_on_the_way_ends_at_once(string lost, EBattleRes result)
    {
        _home.LogIn();
        _home.Load();
        NGlobal.MGame.MPVPPackage.GetCloseCacheInfo().Add(lost);
        var battle = Fight(player: 7);
        battle.RunToEnd(0.1);
        Assert.Equal(result, battle.Result);
        // A battle that is over at once must not leave a request waiting for the other player.
        Assert.Empty(_home.Line.Net.NetMessageList[(int)ENetType.Game]);
    }

    /// <summary>
    /// The device belongs to player 8, who defends. In the cases that end in defeat the defenders'
    /// health is already 0 when the owner leaves, so leaving must not turn a lost battle into a won
    /// one.
    /// </summary>
    [Theory]
    [InlineData("after the owner's last blow", EBattleRes.EBR_Lose)]
    [InlineData("during the owner's last blow", EBattleRes.EBR_Lose)]
    [InlineData("while aiming", EBattleRes.EBR_Win)]
    [InlineData("while the guest aims", EBattleRes.EBR_Win)]
    public void The_guest_wins_when_the_owner_leaves_unless_beaten_already(string when, EBattleRes result)
    {
        _home.LogIn();
        _home.Load();
        var battle = Fight(player: 8);
        bool guestAims = when == "while the guest aims";
        if (result == EBattleRes.EBR_Lose)
            NGlobal.MPhase.CurDefenceHP = 0;
        if (when.StartsWith("after", StringComparison.Ordinal))
        {
            // The adjudgment alone doesn't end the battle here: the result is still open until the
            // news of the owner comes.
            Assert.False(battle.Field.BattleFieldState.IsAfterAdjudgment());
        }
        else
        {
            NGlobal.MPhase.SetActiveIndex(0, guestAims ? EActorSide.EAS_Defence : EActorSide.EAS_Attack);
            NGlobal.MPhase.ActiveActor!.CurState = EActorState.EAS_Aim;
        }

        Assert.Null(battle.Result);

        Tell(Pushes.ClientCloseConnectData, new() { UserId = 7, ZoneId = 1 });
        // In the guest's own turn the result is read after the launch has been run.
        if (guestAims)
            NGlobal.MPhase.Run(TSVector2.zero, bImmediate: false);
        Assert.Equal(result, battle.Result);
    }

    /// <summary>
    /// Player 9 plays here, 7 owns the room and 8 is a guest. Both departures come in before the
    /// message is read, and the second must not replace the way out with something that lets the
    /// battle go on: reading the last message has to quit the level.
    /// </summary>
    [Fact]
    public void A_battle_that_its_owner_has_left_ends_whoever_else_leaves_before_that_was_read()
    {
        var box = FightTogether(300101);
        foreach (long gone in (long[])[7, 8])
            _home.Line.Net.PushNetEvent(Pushes.ClientCloseConnectData.Name, ENetType.Game, NRpcParams.CreateRpcParams(new ClientCloseConnectData { UserId = gone, ZoneId = 1 }));
        box.Read!();
        Assert.Equal(EBFTState.EBFTS_QuitLevel, NGlobal.BFTurnState.BFTState);
    }

    /// <summary>
    /// The device may lose its own line or the owner, either while it waits for the others or when
    /// it has already stopped waiting. In all three cases the waiting has to be over, with no
    /// message shown and no lost line reported to the view.
    /// </summary>
    [Theory]
    [InlineData(NManagerNet.ClosePush, false)]
    [InlineData("#ClientCloseConnectData", false)]
    [InlineData("#ClientCloseConnectData", true)]
    public void Whoever_is_lost_after_the_last_blow_costs_nobody_the_victory(string news, bool lastFoeBurned)
    {
        const int levelWithoutFoes = 300010;
        var box = FightTogether(levelWithoutFoes);
        var mode = NGlobal.MBattleField.BattleFieldState;
        // Adjudging leaves SyncDataAll true at once, while SyncDataNow leaves it false until the
        // others have answered; the check below makes sure that each case starts from the intended
        // one.
        if (lastFoeBurned)
            mode.IsAfterAdjudgment();
        else
            mode.SyncDataNow();
        Assert.Equal(lastFoeBurned, mode.SyncDataAll);
        _home.Line.Net.PushNetEvent(news, ENetType.Game, NRpcParams.CreateRpcParams(new ClientCloseConnectData { UserId = 7, ZoneId = 1 }));
        Assert.Equal((true, null, false), (mode.SyncDataAll, box.Read, box.IsLineLost));
    }

    /// <summary>
    /// The hero at index 1 belongs to player 8. Its launch is told too early, while the hero
    /// sleeps, and is forgotten when all meet; a launch by player 7 doesn't move it either; the
    /// next one by player 8 does.
    /// </summary>
    [Fact]
    public void A_launch_counts_for_its_players_hero_only_and_until_all_meet_again()
    {
        _home.LogIn();
        _home.Load();
        var battle = new Battles(Three());
        var hero = Ready(battle, 1);
        hero.CurState = EActorState.EAS_Sleep;
        Launch(player: 8);
        // The owner's state is taken from this very device, so the meeting changes nothing else.
        Meet(NSyncData.SyncActorData, NSyncData.SyncCommonData, NGlobal.CustomRandom.SyncRandom);
        Assert.True(battle.Field.BattleFieldState.SyncDataAll);
        hero.CurState = EActorState.EAS_Idle;
        Assert.Equal(EActorState.EAS_Idle, StateSoon());
        Launch(player: 7);
        Assert.Equal(EActorState.EAS_Idle, StateSoon());
        Launch(player: 8);
        Assert.Equal(EActorState.EAS_Run, StateSoon());

        void Launch(int player) => Tell(Pushes.GameData, new() { DataType = EGameDataType.EAttack, Data = $"1${player};20,60;False;True" });

        EActorState StateSoon()
        {
            // Two more steps have to pass, as from 10 to 12, so that a launch that was told can
            // take effect before the state is read.
            int step = NGlobal.ManagerUpdate.Step;
            battle.RunUntil(() => NGlobal.ManagerUpdate.Step > step + 1);
            return hero.CurState;
        }
    }

    /// <summary>
    /// In the first row the hero's player sends a launch without a usable direction and then waits;
    /// in the second the player has only aimed. In the third the owner waits during the turn of
    /// player 9, which ends it too. In the last it is player 8 who waits, neither the owner nor the
    /// one whose turn it is, so the turn goes on.
    /// </summary>
    [Theory]
    [InlineData(7, EGameDataType.EAttack, "1$7;NaN,NaN;False;True", 7, true)]
    [InlineData(8, EGameDataType.EAim, "20,60", 8, true)]
    [InlineData(9, EGameDataType.EStepActor, "1$7;1", 7, true)]
    [InlineData(9, EGameDataType.EAim, "20,60", 8, false)]
    public void A_turn_without_a_launch_is_over_as_soon_as_its_player_or_the_owner_waits_for_the_next(int turn, EGameDataType type, string told, int waits, bool over)
    {
        _home.LogIn();
        _home.Load();
        var battle = new Battles(Three());
        // Players 7, 8 and 9 have the attackers 0, 1 and 2.
        var hero = Ready(battle, turn - 7);
        Tell(Pushes.GameData, new() { DataType = type, Data = told });
        Tell(Pushes.GameData, new() { DataType = EGameDataType.ESyncData, Data = $"1${waits};;;" });
        int step = NGlobal.ManagerUpdate.Step;
        battle.RunUntil(() => NGlobal.ManagerUpdate.Step > step + 2);
        Assert.Equal(over, hero.CurState == EActorState.EAS_Sleep);
    }

    /// <summary>
    /// The first case sends "1$7;;;" with three empty pieces, the second "1$7;" with too few.
    /// Neither may throw or be taken over as a state; the battle is lost instead.
    /// </summary>
    [Theory]
    [InlineData("", "", "")]
    [InlineData("")]
    public void A_state_of_the_owner_that_makes_no_sense_ends_the_battle(params string[] state)
    {
        _home.LogIn();
        _home.Load();
        var battle = new Battles(Three());
        Ready(battle, 1);
        Meet(state);
        Assert.Equal(EBattleRes.EBR_Lose, battle.Result);
    }

    [Theory]
    [InlineData("9|9|2147483647")]
    [InlineData("9|9|-1")]
    [InlineData("9|9|1|-3")]
    public void A_turn_that_no_battle_has_ends_it(string turns)
    {
        _home.LogIn();
        _home.Load();
        var battle = new Battles(Three());
        Ready(battle, 1);
        // The first and last pieces are this device's own and valid, so nothing but the turn
        // numbers can end the battle.
        Meet(NSyncData.SyncActorData, turns, NGlobal.CustomRandom.SyncRandom);
        Assert.Equal(EBattleRes.EBR_Lose, battle.Result);
    }

    /// <summary>
    /// Three aims follow one another, each one degree of y apart and each held for half a second.
    /// After every one exactly one push is in the list, so it was sent in time and newer aims don't
    /// pile up in front of a launch. Both a short and a long frame are tried.
    /// </summary>
    [Theory]
    [InlineData(1 / 30f), InlineData(0.1f)]
    public void The_others_hear_of_an_aim_that_rests_within_half_a_second_and_a_launch_waits_for_one_of_them_at_most(float frame)
    {
        _home.LogIn();
        _home.Load();
        var battle = Fight(player: 7);
        Ready(battle, 0);
        for (int time = 0; time < 3; time++)
        {
            NGlobal.MPhase.Aim(new(20, 60 + time), default);
            double later = Time.Unscaled + 0.5;
            battle.RunUntil(() => Time.Unscaled > later, frame);
            Assert.Single(_home.Line.Net.NetMessageList[(int)ENetType.Game], static asked => asked.name == Rpcs.GamePush.Name);
        }
    }

    /// <summary>
    /// The owner gives the guest's turn time until somewhere between 19 and 21 seconds and then
    /// sends a single push. Frames of half a second fit between the two cases.
    /// </summary>
    [Theory]
    [InlineData(19, 0)]
    [InlineData(21, 1)]
    public void The_owner_ends_the_guests_turn_when_no_launch_can_be_on_its_way_any_more(int seconds, int steps)
    {
        const double slowFrame = 0.5;
        _home.LogIn();
        _home.Load();
        var battle = Fight(player: 7);
        Ready(battle, 0);
        NGlobal.MPhase.SetActiveIndex(0, EActorSide.EAS_Defence);
        // BeginTurn gets the active actor, so the guest's hero has to be made active first.
        battle.Field.BattleFieldState.BeginTurn(NGlobal.MPhase.ActiveActor!);
        var end = Time.UtcNow.AddSeconds(seconds);
        battle.RunUntil(() => Time.UtcNow > end, slowFrame);
        Assert.Equal(steps, _home.Line.Net.NetMessageList[(int)ENetType.Game].Count(static asked => asked.name == Rpcs.GamePush.Name));
    }

    /// <summary>
    /// The rival is on the side that the device's player is not on. Its hero is armed and idle when
    /// the owner steps on to the next turn without a launch, and the mark must follow that.
    /// </summary>
    [Theory]
    [InlineData(7, EActorSide.EAS_Defence)]
    [InlineData(8, EActorSide.EAS_Attack)]
    public void A_rival_whose_time_runs_out_with_an_armed_skill_loses_the_mark_of_it(long player, EActorSide rival)
    {
        _home.LogIn();
        _home.Load();
        var battle = Fight(player);
        Ready(battle, 0);
        NGlobal.MPhase.SetActiveIndex(0, rival);
        var hero = (NActorHero)NGlobal.MPhase.ActiveActor!;
        (hero.CurState, hero.CanASkill) = (EActorState.EAS_Idle, true);
        Tell(Pushes.GameData, new() { DataType = EGameDataType.EStepActor, Data = "1$7;0" });
        Assert.Equal((0, rival == EActorSide.EAS_Attack), battle.Marked);
    }

    /// <summary>
    /// The field is destroyed in the middle of a match, without a result. The lock on moving has to
    /// be lifted by the next request for the list of games, and the news of a closed line must
    /// still reach a handler registered afterwards.
    /// </summary>
    [Fact]
    public void A_fair_match_that_was_left_for_the_login_stops_nobody_from_aiming_or_hearing_of_a_lost_room()
    {
        _home.LogIn();
        _home.Load();
        var record = Battles.Arena();
        record.gameType = EGameType.EGT_Fair_PVP;
        var field = BattleWorld.Open(new Node("field"), new NoView());
        field.Begin(record);
        NGlobal.MGame.FairPVPMoveLock = true;
        field.Node.Destroy();
        _home.Do(done => NRequest.RequestRoomGameList(_ => done()));
        Assert.False(NGlobal.MGame.FairPVPMoveLock);
        bool told = false;
        _home.Line.Net.RegisterPushToNetGame(NManagerNet.ClosePush, (_, _) => told = true);
        _home.Restart();
        _home.Line.Until(() => told);
    }

    /// <summary>
    /// The flag is raised by hand and the request that gets refused goes out before the heartbeat.
    /// The test ends when the flag has come down, which it would not do if the refusal had stopped
    /// the heartbeat.
    /// </summary>
    [Fact]
    public void A_refusal_in_a_fair_match_doesnt_end_its_signs_of_life()
    {
        _home.LogIn();
        _home.Load();
        var match = NGlobal.MGame.FairPVPPackage;
        match.SendFireBattleHeartBeat = true;
        NRequest.FairBattleLevelReady();
        NRequest.FairBattleHeartBeat();
        _home.Line.Until(() => !match.SendFireBattleHeartBeat);
    }

    [Fact]
    public void Only_a_lost_connection_ends_a_fair_match()
    {
        _home.LogIn();
        _home.Load();
        var record = Battles.Arena();
        record.gameType = EGameType.EGT_Fair_PVP;
        var box = new Box();
        BattleWorld.Open(new Node("field"), box).Begin(record);
        NGlobal.MGame.FairPVPPackage.GameExceptionCallback("Connected");
        Assert.Null(box.Lost);
        // Puts a request into the list first, so that the empty list below shows that a lost match
        // drops what is waiting.
        NRequest.PlayerRequireBattleMesAgain(1, 0);
        NGlobal.MGame.FairPVPPackage.GameExceptionCallback(nameof(DisType.SendRequestFailed));
        Assert.Empty(_home.Line.Net.NetMessageList[(int)ENetType.Game]);
        Assert.Equal(NManagerLanguage.TextByKeyAndValue("online_error_neterror"), box.Lost);
    }

    /// <summary>Shows the last message, as the game does.</summary>
    private sealed class Box : IBattleView
    {
        /// <summary>
        /// Null means that no message with a callback has been shown; a later message replaces the
        /// callback of an earlier one.
        /// </summary>
        public Callback? Read { get; private set; }

        public string? Lost { get; private set; }

        public bool IsLineLost { get; private set; }

        public void ShowMessage(string text, Callback? read) => Read = read;

        public void MatchLost(string text) => Lost = text;

        public void GameSocketCloseLocalPush(string? name, object? results) => IsLineLost = true;
    }

    /// <summary>A battle of three, of whom the last plays here.</summary>
    private Box FightTogether(int level)
    {
        _home.LogIn();
        _home.Load();
        var box = new Box();
        BattleWorld.Open(new Node("field"), box).Begin(Three(level));
        return box;
    }

    /// <summary>Gives one of the attackers the turn, once it has arrived.</summary>
    private static NActor Ready(Battles battle, int index)
    {
        // The hero has to be asleep, which is its state after arriving, before it is made active
        // and idle. The index counts within the attackers.
        battle.RunUntil(() => NGlobal.MPhase.ActorGroup.AttackList[index].CurState == EActorState.EAS_Sleep);
        NGlobal.MPhase.SetActiveIndex(index, EActorSide.EAS_Attack);
        NGlobal.MPhase.ActiveActor!.CurState = EActorState.EAS_Idle;
        return NGlobal.MPhase.ActiveActor;
    }

    /// <summary>A level that three players fight together. The last of them is the one at this device.</summary>
    private static LevelSceneData Three(int level = 300101)
    {
        var record = Battles.Level(level);
        (record.gameType, record.userid) = (EGameType.EGT_MPVE, 9);
        (record.userids, record.usernames, record.zoneIds) = ([7, 8, 9], ["Anna", "Ben", "Cora"], [1, 1, 1]);
        record.playerCardInfo = [.. record.playerCardInfo!.Take(3)];
        // Hero i belongs to player userids[i], which the tests rely on when they pick a hero by
        // its player. The record needs at least three heroes, or the loop fails.
        for (int i = 0; i < 3; i++)
            record.playerCardInfo[i].UserId = record.userids[i];
        return record;
    }

    private static Battles Fight(long player)
    {
        // Player 7 owns the room and attacks, 8 defends. The argument doesn't change the sides, it
        // just says which of the two sits here.
        var record = Battles.Arena();
        (record.gameType, record.userid) = (EGameType.EGT_MPVP, player);
        (record.userids, record.usernames, record.zoneIds) = ([7, 8], ["Anna", "Ben"], [1, 1]);
        record.enemyPlayerCardInfo!.ForEach(static hero => hero.UserId = 8);
        return new(record);
    }

    /// <summary>All three come to where they wait for one another. The first of them tells how the battle stands.</summary>
    private void Meet(params string[] state)
    {
        // This device has to start waiting itself before the others report.
        NGlobal.MBattleField.BattleFieldState.SyncDataNow();
        // Meet("a", "b") sends "1$7;a;b" for the owner, while the other two send empty pieces, as
        // the state comes from the owner alone.
        foreach (string told in (string[])[$"1$7;{string.Join(';', state)}", "1$8;;;", "1$9;;;"])
            Tell(Pushes.GameData, new() { DataType = EGameDataType.ESyncData, Data = told });
    }

    private void Tell<T>(Push<T> push, T message) where T : Google.Protobuf.IMessage<T>, new() =>
        _home.Line.Net.PushNetEvent(push.Name, ENetType.Game, NRpcParams.CreateRpcParams(message));

    private object? Note(MPVPEventStatus status)
    {
        _heard.Add(status);
        return null;
    }

    private void Tell<T>(Push<T> push, T message, MPVPEventStatus answer) where T : Google.Protobuf.IMessage<T>, new()
    {
        _home.Server.Push(push, message);
        // Waits for the last status heard, so the expected one must differ from the one before it,
        // or the wait is over before the push has come.
        _home.Line.Until(() => _heard.LastOrDefault() == answer);
    }
}
