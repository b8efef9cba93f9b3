using Client.Tests;
using Protocol;

namespace Trials;

/// <summary>A battle that is all chance: the level, the teams, and a player who taps and drags whenever it likes.</summary>
internal sealed class MadeUpBattle : IBattleView
{
    /// <summary>In steps: after this the computer plays, after that the player gives up, and then the battle must end.</summary>
    private const int Patience = 30_000, GivesUp = 90_000, Endless = 100_000;

    private static readonly NMapInfo[] Levels =
    [
        .. NGlobal.MapInfoList.ElementList
            .Where(static map => map.monsterList.Length + map.monsterBoss.Length > 0 && !TeamLevels.Contains((LevelType)map.type)),
    ];

    /// <summary>Levels in which two teams of heroes meet.</summary>
    private static LevelType[] TeamLevels => [LevelType.ELTypePVP, LevelType.ELTypeGodRoad, LevelType.ELTypeCloister];

    /// <summary>What kinds of battle there are, and how each begins.</summary>
    private static readonly Func<MadeUpBattle, LevelSceneData>[] Modes =
    [
        static battle => battle.Level(), static battle => battle.Level(), static battle => battle.Level(),
        static battle => battle.Duel(EGameType.EGT_PVP, LevelType.ELTypePVP, PlayerTeamIndex.PlayerTeam_Pvp_Attack),
        static battle => battle.Duel(EGameType.EGT_PVPTest, LevelType.ELTypePVP, PlayerTeamIndex.PlayerTeam_Pvp_Attack),
        static battle => battle.ThreeTeams(),
        static battle => battle.Duel(EGameType.EGT_GodRoad, LevelType.ELTypeGodRoad, PlayerTeamIndex.PlayerTeam_GodRoad),
        static battle => battle.Duel(EGameType.EGT_Ancient_PVP, LevelType.ELTypeAncientOrdinary, PlayerTeamIndex.PlayerTeam_Ancient_team2),
        static battle => battle.Duel(EGameType.EGT_Cloister, LevelType.ELTypeCloister, PlayerTeamIndex.PlayerTeam_Cloister),
    ];

    private readonly int _seed;
    private readonly Random _random;
    private readonly bool _alone;
    private readonly bool _leaves;

    /// <summary>The turn in which each fight of three teams began. A replay can be shorter, as time runs by the clock.</summary>
    private readonly List<int> _starts = [];
    private LevelSceneData _record;
    private Exception? _failure;
    private bool _ended;
    private bool _gaveUp;

    public MadeUpBattle(int seed)
    {
        _seed = seed;
        _random = new(seed);
        _alone = _random.Next(3) == 0;
        _leaves = _random.Next(4) == 0;
        _record = Modes[_random.Next(Modes.Length)](this);
    }

    public string Name => $"{_record.gameType} in level {_record.levelid}";

    /// <summary>The whole state at each turn's end.</summary>
    public List<ulong> Fingerprints { get; } = [];

    /// <summary>The player only watches these.</summary>
    private bool IsRecorded => _record.gameType is EGameType.EGT_PVP or EGameType.EGT_APVP or EGameType.EGT_PVPVideo or EGameType.EGT_APVPVideo;

    /// <summary>Fights it to its end; tells what went wrong.</summary>
    public string? Fight()
    {
        var loop = new Loop { Failed = e => _failure ??= e };
        var field = BattleWorld.Open(new Node("battle"), this);
        NGlobal.CustomRandom.Seed = _seed + 20;
        field.AutoBattle = _alone;
        field.Begin(_record);
        double frame = 1 / (10.0 + _random.Next(50));
        while (!_ended)
        {
            loop.Step(frame);
            if (_failure != null)
                return $"step {NGlobal.ManagerUpdate.Step}: {_failure}";
            if (NGlobal.ManagerUpdate.Step > Endless)
                return $"never ends, in {NGlobal.BFTurnState.BFTState}: {NGlobal.ManagerUpdate.Pending()} "
                    + $"{string.Join(",", NGlobal.MPhase.ActorGroup.ActorList.Select(a => a.Node.Name + a.CurState + a.HP))} {field.ControlState}";
            if (NGlobal.ManagerUpdate.Step > GivesUp && !_gaveUp)
            {
                _gaveUp = true;
                field.QuitLevel(EBattleRes.EBR_Lose);
            }

            // Most stay to the end. Of three fights, leaving ends only one.
            if (_leaves && _random.Next(3000) == 0)
                field.QuitLevel(EBattleRes.EBR_Lose);
            if (Outside() is { } lost)
                return $"step {NGlobal.ManagerUpdate.Step}: {lost.Node.Name} stands outside at {lost.FieldPlace.x}, {lost.FieldPlace.y}";
            if (!_alone && !IsRecorded)
                Play(field);
        }

        return null;
    }

    /// <summary>Repeats a recorded battle from its records, of which three teams have one for each fight; tells what differs.</summary>
    public string? Replay()
    {
        if (!IsRecorded)
            return null;

        var state = NGlobal.MBattleField.BattleFieldState;
        string[] records = state is NAPVPState trio ? [.. trio.Recorded.Videos.Select(static video => video.VideoData)] : [state.Video.Text];
        for (int fight = 0; fight < records.Length; fight++)
        {
            var replay = new MadeUpBattle(_seed);
            replay._record.gameType = _record.gameType == EGameType.EGT_PVP ? EGameType.EGT_PVPVideo : EGameType.EGT_APVPVideo;
            replay._record.Replay = new(records[fight], Fight: fight);
            if (replay.Fight() is { } fault)
                return $"the replay of fight {fight + 1}: {fault}";

            int turn = replay.Fingerprints.Zip(Fingerprints.Skip(_starts.ElementAtOrDefault(fight))).TakeWhile(static pair => pair.First == pair.Second).Count();
            if (turn < replay.Fingerprints.Count)
                return $"the replay of fight {fight + 1} goes another way in turn {turn + 1}";
        }

        return null;
    }

    void IBattleView.ShowTrioFight(NIntent fight, bool decided)
    {
        // One that was left before it began is never shown, and has no turns.
        while (!decided && _starts.Count <= fight.Value<int>("PhaseCount"))
            _starts.Add(Fingerprints.Count);
    }

    void IBattleView.ResetTurn() => Fingerprints.Add(Fingerprint.OfBattle());

    void IBattleView.Ended(EBattleRes result, bool quit) => _ended = true;

    void IBattleView.ReplayEnded() => _ended = true;

    /// <summary>After a defeat, some modes ask how to go on.</summary>
    void IBattleView.OpenMenu(bool withMenu) => _ended = true;

    /// <summary>Taps portraits at any time, and drags when the field may be touched.</summary>
    private void Play(NManagerBattleField field)
    {
        var phase = NGlobal.MPhase;
        if (_random.Next(30) == 0)
            phase.PrepareActorASkill(_random.Next(4));
        if (NGlobal.ManagerUpdate.Step > Patience && !field.AutoBattle || _random.Next(2000) == 0)
            field.AutoBattle = NGlobal.ManagerUpdate.Step > Patience || !field.AutoBattle;
        if (field.ControlState != 0 || _random.Next(4) != 0)
            return;

        var drag = new TSVector2(_random.Next(-100, 100), _random.Next(-100, 100));
        if (_random.Next(3) > 0)
            phase.Aim(drag, drag);
        else
            phase.Attack(drag);
    }

    private static NActor? Outside() => NGlobal.MPhase.ActorGroup.ActorList.Find(static actor =>
        actor.Type is EActorType.EAT_Hero or EActorType.EAT_Monster && (TSMath.Abs(actor.Place.x) > 5 || TSMath.Abs(actor.Place.z) > 8));

    private LevelSceneData Level()
    {
        var level = Levels[_random.Next(Levels.Length)];
        return new()
        {
            levelid = level.ID, gameType = DemoBattles.TypeOf((LevelType)level.type), playerCardInfo = Team(4, firstCard: 1), shenShouInfo = Beast(),
            Rules = new(level.ID, (LevelType)level.type, PlayerTeam: 1, HaveShenShou: true),
        };
    }

    private LevelSceneData Duel(EGameType type, LevelType kind, PlayerTeamIndex team) => new()
    {
        levelid = NConstValue.PVPLevelID, gameType = type, playerCardInfo = Team(4, firstCard: 1), enemyPlayerCardInfo = Team(4, firstCard: 11),
        shenShouInfo = Beast(), enemyShenShouInfo = Beast(), Rules = new(NConstValue.PVPLevelID, kind, (int)team, HaveShenShou: true),
    };

    private LevelSceneData ThreeTeams()
    {
        int[] own = [_random.Next(1, 5), _random.Next(1, 5), _random.Next(1, 5)], other = [_random.Next(1, 5), _random.Next(1, 5), _random.Next(1, 5)];
        var record = Duel(EGameType.EGT_APVP, LevelType.ELTypeAPVP, PlayerTeamIndex.PlayerTeam_APVP_Attack_team1);
        record.playerCardInfo = Team(own.Sum(), firstCard: 1);
        record.enemyPlayerCardInfo = Team(other.Sum(), firstCard: 21);
        (record.AttackTeamCount, record.DefenceTeamCount) = (own, other);
        return record;
    }

    private List<OwnedShenShouInfo>? Beast() => _random.Next(2) == 0
        ? null
        : [new() { ShenshouId = 180001 + _random.Next(2), Level = 1, Star = _random.Next(1, 6), Quality = 10 * _random.Next(1, 6), Blood = 50, PhysicalAttack = 5 }];

    /// <summary>What earlier battles have left of a hero, where a mode keeps it.</summary>
    private OwnedCardInfoHpMp Left() => new() { Hp = _random.Next(1, 5) / 4f, Mp = _random.Next(5) / 4f };

    /// <summary>Weak heroes and strong ones, now and then an empty place.</summary>
    private List<OwnedCardInfo> Team(int size, int firstCard) =>
    [
        .. Enumerable.Range(firstCard, size).Select(card =>
        {
            float grown = 1 + _random.NextSingle() * 5;
            return new OwnedCardInfo
            {
                Id = card, ActorId = card != firstCard && _random.Next(8) == 0 ? NConstValue.EmptyActorID : DemoBattles.Heroes[_random.Next(DemoBattles.Heroes.Length)],
                UserId = 7, Level = _random.Next(1, 60), Star = _random.Next(1, 8), Quality = 10 * _random.Next(1, 6), Avatar = _random.Next(4),
                Blood = 600 * grown, PhysicalAttack = 150 * grown, MagicAttack = 150 * grown, PhysicalDefence = 40, MagicDefence = 12,
                PhysicalCritical = 20, MagicCritical = 20, Speed = 80 + _random.Next(80),
                Skill1Level = 1, Skill2Level = 1, Skill3Level = 1, Skill4Level = 1, FightNum = 1000,
                OwnedCardInfoHpMp = { Left(), Left(), Left() },
            };
        }),
    ];
}
