using Protocol;

namespace Client.Tests;

/// <summary>Fights whole battles of the demo's levels without a display.</summary>
internal sealed class Battles : IBattleView
{
    private const int LongestBattle = 60_000;

    private readonly Loop _loop;

    public Battles(LevelSceneData record, int seed = 2024, BattleReports? reports = null)
    {
        GameData.Load();
        _loop = new() { Failed = e => Failure ??= e };
        Field = BattleWorld.Open(new Node("battle"), this, reports);
        NGlobal.CustomRandom.Seed = seed;
        Field.AutoBattle = true;
        Field.Begin(record);
    }

    public NManagerBattleField Field { get; }
    public Exception? Failure { get; private set; }
    public EBattleRes? Result { get; private set; }

    /// <summary>One number for the whole state at each turn's end, so the first difference names the turn.</summary>
    public List<ulong> Fingerprints { get; } = [];

    /// <summary>What the bar of the player's team shows.</summary>
    public FP Health { get; private set; }

    /// <summary>Whose turn it was: A for the player's heroes, D for the opponent's, by their place in the team.</summary>
    public List<string> Turns { get; } = [];

    /// <summary>The heroes whom the view was told to make ready, team by team.</summary>
    public List<string> MadeReady { get; } = [];

    /// <summary>The hero whose mark of an armed skill was turned last, by place and team.</summary>
    public (int Place, bool Attacks)? Marked { get; private set; }

    /// <summary>What enemies have left behind.</summary>
    public int Chests { get; private set; }
    public int Gold { get; private set; }

    /// <summary>The guild hears what the last launch has done to its boss.</summary>
    public bool ToldLastBlow { get; private set; }

    /// <summary>Lets a lesson hold heroes before they hit somebody, and how it lets one go on.</summary>
    public bool Teaches { get; set; }
    public Callback? GoOn { get; private set; }

    public static LevelSceneData Level(int id) => new()
    {
        levelid = id,
        gameType = EGameType.EGT_PVE,
        playerCardInfo = [Card(1, 110001, 640, 200, 40), Card(2, 110002, 480, 60, 190), Card(3, 110003, 580, 50, 160), Card(4, 110004, 460, 50, 210)],
        Rules = new(id, LevelType.ELTypeOrdinary, PlayerTeam: 1, HaveShenShou: false),
    };

    /// <summary>Two teams against each other.</summary>
    public static LevelSceneData Arena() => new()
    {
        levelid = 300010,
        gameType = EGameType.EGT_PVP,
        playerCardInfo = [Card(1, 110001, 640, 200, 40), Card(2, 110002, 480, 60, 190), Card(3, 110003, 580, 50, 160), Card(4, 110004, 460, 50, 210)],
        enemyPlayerCardInfo = [Card(5, 110005, 860, 175, 40), Card(6, 110006, 500, 205, 40), Card(7, 110007, 520, 165, 60), Card(8, 110008, 560, 215, 40)],
        shenShouInfo = [new() { ShenshouId = 180001, Level = 1, Star = 1, Quality = 40, Blood = 50, PhysicalAttack = 5 }],
        enemyShenShouInfo = [new() { ShenshouId = 180002, Level = 1, Star = 1, Quality = 40, Blood = 50, MagicAttack = 5 }],
        Rules = new(300010, LevelType.ELTypePVP, PlayerTeam: 3, HaveShenShou: true),
    };

    public static OwnedCardInfo Card(int id, int hero, float blood, float physical, float magic, int quality = 40) => new()
    {
        Id = id, ActorId = hero, UserId = 7, Level = 1, Star = 1, Quality = quality, Blood = blood, PhysicalAttack = physical, MagicAttack = magic,
        PhysicalDefence = 40, MagicDefence = 12, PhysicalCritical = 20, MagicCritical = 20, Speed = 120,
        Skill1Level = 1, Skill2Level = 1, Skill3Level = 1, Skill4Level = 1, FightNum = 1000,
    };

    /// <summary>Runs frames of one length until the level has ended.</summary>
    public void RunToEnd(double frame) => RunUntil(() => Result.HasValue, frame);

    /// <summary>Looks after every fixed step, unless frames are longer: the computer plays on, and soon the next hero's turn has come.</summary>
    public void RunUntil(Func<bool> reached, double frame = 0.02)
    {
        while (!reached() && NGlobal.ManagerUpdate.Step < LongestBattle)
        {
            _loop.Step(frame);
            if (Failure != null)
                throw new InvalidOperationException($"step {NGlobal.ManagerUpdate.Step}: {Failure.Message}", Failure);
        }

        Assert.True(reached(), $"The battle stands still in {NGlobal.BFTurnState.BFTState}: {NGlobal.ManagerUpdate.Pending()}");
    }

    void IBattleView.PreBake(NSysPhaseInfo phase, NSysPhaseInfo? next) =>
        MadeReady.Add(string.Join(' ', Field.BattleFieldState.CurAttackInfoList.Select(static hero => hero.ActorId)));

    void IBattleView.DropTreasure(NActor from, bool bRealDrop) => Chests++;

    void IBattleView.DropGold(NActor from, int count) => Gold += count;

    void IBattleView.ResetTurn() => Fingerprints.Add(Fingerprint.OfBattle());

    void IBattleView.BeginTurn(int index, bool own) => Turns.Add($"{(own ? 'A' : 'D')}{index}");

    void IBattleView.BloodUpdate(FP current, FP sum, bool own) => Health = own ? current : Health;

    void IBattleView.SyncUseSkill(int index, bool attack) => Marked = (index, attack);

    void IBattleView.LeaveGuildBoss(Callback finish)
    {
        ToldLastBlow = true;
        finish();
    }

    void IBattleView.UIGuideCollideDiff(EMoveType how, Callback finish)
    {
        GoOn = finish;
        if (!Teaches)
            finish();
    }

    void IBattleView.Ended(EBattleRes result, bool quit) => Result = result;
}
