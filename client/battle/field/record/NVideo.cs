using Google.Protobuf;

namespace Client.Battle;

/// <summary>
/// The record of a battle: every launch, and the field at every turn's end. The battle repeats itself from these alone.
/// What is written as text is read back at once, so that the battle and its replay go on with the same values.
/// </summary>
public sealed class NVideo
{
    private const string Stance = "Stance";

    private NVideoInfoList _list = new();
    private int _dirIndex;
    private int _dataIndex;

    public EVideoType VideoType { get; private set; }

    /// <summary>The record as text.</summary>
    public string Text => _list.ToString();

    public CompetitionVideo CompetitionVideoData
    {
        get
        {
            var mode = Mode;
            var video = new CompetitionVideo { Data = ByteString.CopyFromUtf8(Text) };
            video.Attack.AddRange(mode.CurAttackInfoList);
            video.Defence.AddRange(mode.CurDefenceInfoList);
            if (mode.BeastOf(EActorSide.EAS_Attack) is { } own)
                video.CompetitorShenShouAttack = own;
            if (mode.BeastOf(EActorSide.EAS_Defence) is { } other)
                video.CompetitorShenShouDefence = other;
            return video;
        }
    }

    /// <summary>A battle against monsters; they and their level come from the tables.</summary>
    public PVEVideo PVEVideoData
    {
        get
        {
            var video = new PVEVideo { LevelID = NGlobal.MGame.SelectLevelID, Data = ByteString.CopyFromUtf8(Text) };
            video.Attack.AddRange(Mode.CurAttackInfoList);
            return video;
        }
    }

    private static NBattleFieldState Mode => NGlobal.MBattleField.BattleFieldState;

    /// <summary>Begins a record or a replay, or lets chance draw anew with none of them. A replay of what can't be read ends at its first launch.</summary>
    /// <param name="record">What is replayed.</param>
    public void SetRecordVideo(EVideoType eVT, string record = "")
    {
        VideoType = eVT;
        NGlobal.CustomRandom.RealCalc = eVT == EVideoType.EVT_None;
        if (eVT == EVideoType.EVT_None)
            return;

        _dirIndex = _dataIndex = 0;
        _list = new();
        if (eVT != EVideoType.EVT_Play)
            return;

        try
        {
            _list.Load(record);
        }
        catch (FormatException fault)
        {
            Log.Error($"The record can't be read: {fault.Message}");
            _list = new();
        }
    }

    public void RecordStance(IEnumerable<int> playerStanceList, IEnumerable<int> enemyStanceList) => Add(new()
    {
        ElementName = Stance,
        PlayerStance = string.Concat(playerStanceList.Select(static i => $"{i},")),
        EnemyStance = string.Concat(enemyStanceList.Select(static i => $"{i},")),
    });

    public void RecordDir(TSVector2 vDir, bool bASkill) =>
        Add(new() { ElementName = $"Dir_{_dirIndex++}", Dir = vDir, ASkill = bASkill });

    /// <summary>A direction as a replay will read it.</summary>
    public TSVector2 AsRead(TSVector2 vDir) => VideoType == EVideoType.EVT_Record ? new(AsRead(vDir.x), AsRead(vDir.y)) : vDir;

    /// <summary>The record stays as it is, whatever follows.</summary>
    public void Stop() => VideoType = EVideoType.EVT_None;

    public void SaveRecord2File(string path) => _list.Save(path);

    public void RecordData()
    {
        if (VideoType != EVideoType.EVT_Record)
            return;

        var random = NGlobal.CustomRandom;
        random.RealCalc = true;
        var data = new NVideoInfo
        {
            ElementName = $"Data_{_dataIndex++}",
            SyncActorData = NSyncData.SyncActorData,
            SyncCommonData = NSyncData.SyncCommonData,
            SyncRandom = random.SyncRandom,
        };
        random.RealCalc = false;
        Add(data);
        Apply(data);
    }

    public void RecordClear()
    {
        if (VideoType == EVideoType.EVT_Record)
            _list = new();
    }

    public void PlayStance(LevelSceneData start)
    {
        if (_list[Stance] is not { } stance)
            return;

        start.playerCardStanceIndex = [];
        start.enemyCardStanceIndex = [];
        start.ParsePlayerCardStance(stance.PlayerStance.Replace(',', ';'));
        start.ParseEnemyPlayerCardStance(stance.EnemyStance.Replace(',', ';'));
    }

    /// <summary>Launches a hero as it was launched then.</summary>
    public void PlayDir(NActor pActor)
    {
        foreach (var actor in NGlobal.MPhase.ActorGroup.ActorList)
            actor.OnBeginTurn(pActor);

        if (_list[$"Dir_{_dirIndex}"] is not { } launch)
        {
            GiveUp($"video TurnStart {_dirIndex} is null");
            return;
        }

        if (NGlobal.MPhase.ActiveActor is NActorHero hero)
            hero.CanASkill = launch.ASkill;
        Mode.AutoBattle(launch.Dir);
        _dirIndex++;
    }

    public void PlayData()
    {
        if (_list[$"Data_{_dataIndex}"] is not { } data)
        {
            GiveUp($"video SyncData {_dataIndex} is null");
            return;
        }

        try
        {
            Apply(data);
            _dataIndex++;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            GiveUp($"video SyncData {_dataIndex}: {e.Message}");
        }
    }

    /// <summary>Text keeps fewer digits, and some numbers change once more when what was read is written again.</summary>
    private static FP AsRead(FP value)
    {
        while (FP.Parse(value.ToString()) is var read && read != value)
            value = read;
        return value;
    }

    private static void Apply(NVideoInfo data)
    {
        NSyncData.SyncActorData = data.SyncActorData;
        NSyncData.SyncCommonData = data.SyncCommonData;
        NGlobal.CustomRandom.SyncRandom = data.SyncRandom;
    }

    /// <summary>Ends a replay where its record does: the player may have left the fight there, or the time was over.</summary>
    private static void GiveUp(string why)
    {
        Log.Warning(why);
        NGlobal.MBattleField.QuitLevel(EBattleRes.EBR_Lose);
    }

    private void Add(NVideoInfo element)
    {
        if (VideoType == EVideoType.EVT_Record)
            _list.AddElement(element);
    }
}
