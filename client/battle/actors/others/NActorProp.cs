namespace Client.Battle;

/// <summary>A pick-up: comes out on some turns, gets better while it is left alone, and serves the hero that touches it.</summary>
public sealed class NActorProp : NActor
{
    private const int Levels = 3;

    private int _growthLevel = 1;
    private int _startTurn;
    private bool _show;

    public override EActorType Type => EActorType.EAT_Prop;

    /// <summary>Buffs of its skill that bend the track of whoever passes it.</summary>
    public IReadOnlyList<NBuffInfo> BuffInfos { get; private set; } = [];

    /// <summary>The track being computed has crossed it already.</summary>
    public bool Valid { get; set; }

    /// <summary>From 1 to 3.</summary>
    public int GrowthLevel
    {
        get => _growthLevel;
        private set
        {
            _growthLevel = value;
            Looks.Grow(value);
        }
    }

    public bool Show
    {
        get => _show;
        set
        {
            _show = value;
            if (value)
            {
                _startTurn = Phase.TurnCount;
                GrowthLevel = 1;
                SetVisible(true);
                Looks.Animate(EAnimState.EAS_Spawn);
                SetState(EActorState.EAS_Born);
            }
            else
            {
                Looks.Vanish();
                Valid = false;
            }
        }
    }

    /// <summary>The level at which a part of the model is seen, or 0 for one that always is.</summary>
    public static int LevelOf(string part)
    {
        for (int level = 1; level <= Levels; level++)
        {
            if (part.Contains($"_lv{level}", StringComparison.Ordinal))
                return level;
        }

        return 0;
    }

    public override void Reset() => Valid = false;

    public override void ResetTurn()
    {
        base.ResetTurn();
        if (!Show)
            return;

        int age = Phase.TurnCount - _startTurn, step = Parameters.PropGrowUpPerTurn;
        int level = age < step ? 1 : age >= 2 * step ? Levels : 2;
        if (level != GrowthLevel && HasParts(level))
            GrowthLevel = level;
    }

    public override void Dead()
    {
        base.Dead();
        Looks.Remove();
        Node.Destroy();
    }

    protected override void Init(NActorInfo info)
    {
        base.Init(info);
        SetState(EActorState.EAS_Sleep);
    }

    protected override void InitMoveInfo()
    {
        base.InitMoveInfo();
        BodyRadius = MoveInfo?.Radius ?? FP.Zero;
    }

    protected override void InitSkill()
    {
        InitSkill((((NPropInfo)ActorInfo).FSkillIDs ?? []).Select(static (ids, i) => (i, ids, FP.Zero, 0)));
        if (SADict[0]?.FSkills.FirstOrDefault(static skill => skill != null) is not { } first)
        {
            Log.Warning($"{Node.Name} has no fskill!");
            return;
        }

        BuffInfos = [.. first.ActionInfos.Select(static action => action.BuffInfo).OfType<NBuffInfo>().Distinct()];
    }

    protected override void StateBorn()
    {
        base.StateBorn();
        SetState(EActorState.EAS_Sleep);
    }

    protected override void StateFSkill(NIntent? nParams)
    {
        var hero = nParams!.Value<NActor>("NActorHero")!;
        ActorSide = hero.ActorSide;
        Valid = true;
        var skills = (SADict[GrowthLevel - 1] ?? SADict[0])?.FSkills ?? [];
        ActionFSkillNow(skills, needEnd: true, hero);
        Show = false;
        Looks.StopEffect("OnLive");
        Looks.PlayEffect("OnDie");
    }

    /// <summary>Asks the table, not the figure: the battle is the same where none is shown.</summary>
    private bool HasParts(int level) =>
        NGlobal.ModelInfoList[ActorInfo.ModelName] is { } model
        && model.ShaderDict.Keys.Any(part => LevelOf(part) == level);
}
