namespace Client.Config;

/// <summary>The numbers that tune every battle. Times are in seconds.</summary>
public sealed partial class NParameterInfo : NDataElement
{
    [Column] public FP SceneSpaceOrigX { get; init; } = -4;
    [Column] public FP SceneWidth { get; init; } = 8;
    [Column] public FP SceneHeight { get; init; } = 14;
    [Column] public FP WaitSkillTime { get; init; } = 1;
    [Column] public FP SpellTime { get; init; } = 3;

    /// <summary>Squared speed at which a bouncing run ends.</summary>
    [Column] public FP ABS { get; init; } = FP.FromFloat(0.01f);
    [Column] public FP CastDistance { get; init; } = 100;
    [Column] public FP SlowDistance { get; init; } = 1;
    [Column] public FP StiffThreshold { get; init; } = 10;
    [Column] public FP DirRotateTime { get; init; } = FP.FromFloat(0.1f);
    [Column] public FP FeatureZ { get; init; } = -4;
    [Column] public FP FeatureY { get; init; } = FP.FromFloat(0.7f);
    [Column] public FP FeatureBlend { get; init; } = FP.FromFloat(0.2f);
    [Column] public FP AnimBlendTime { get; init; } = FP.FromFloat(0.05f);
    [Column] public FP ArrowScale { get; init; } = 1;
    [Column] public FP ArrowScaleRatio { get; init; } = 4;

    /// <summary>The aim guide stays hidden below this distance in the world, and a shorter drag on the screen is no aim.</summary>
    [Column] public FP MinWorldDistance { get; init; } = FP.FromFloat(2.5f);
    [Column] public FP MinScreenDistance { get; init; } = 2500;
    [Column] public FP ShakeAmplitude { get; init; } = FP.FromFloat(0.0075f);

    /// <summary>How far a hit monster is pushed, by its size class.</summary>
    [Column] public FP[] BlowAwayDistances { get; init; } = [];
    [Column] public FP BlowAwayTime { get; init; } = FP.FromFloat(0.2f);
    [Column] public FP DeadDuration { get; init; } = 2;
    [Column] public FP BossAppearTime { get; init; } = 1;
    [Column] public FP DefenceFSkillIntervalTime { get; init; } = FP.FromFloat(0.2f);
    [Column] public string WarningAudio { get; init; } = "";
    [Column] public FP MontageTime { get; init; } = 2;
    [Column] public FP MontageSpeed { get; init; } = FP.FromFloat(0.25f);
    [Column] public FP BossDropTime { get; init; } = FP.FromFloat(0.28f);
    [Column] public FP BossDropAppearTime { get; init; } = FP.FromFloat(0.05f);
    [Column] public FP BossWeakDamage { get; init; } = 200;

    /// <summary>The fight skill whose actions change the health that a side shares.</summary>
    [Column] public int GlobalHPSkillID { get; init; }
    [Column] public int SkillCDRoundID { get; init; }
    [Column] public int SkillCDPhaseID { get; init; }
    [Column] public int SkillCDAttackID { get; init; }
    [Column] public int SkillCDBeHitID { get; init; }
    [Column] public int SkillCDPerTurn { get; init; }

    /// <summary>How far the field moves when a level begins and with each further phase.</summary>
    [Column] public FP EnterDistance { get; init; } = 5;
    [Column] public FP StepDistance { get; init; } = 5;
    [Column] public FP AngerRimTime { get; init; } = FP.FromFloat(0.1f);

    /// <summary>The level that unlocks the automatic battle: how the tip names it, and its id.</summary>
    [Column] public int AutoAttackLevel { get; init; } = 1;
    [Column] public int AutoAttackChapter { get; init; } = 1;
    [Column] public int AutoAttackLevelID { get; init; } = 300000;

    /// <summary>The level that unlocks the faster battle: how the tip names it, and its id.</summary>
    [Column] public int SpeedUpLevel { get; init; } = 1;
    [Column] public int SpeedUpChapter { get; init; } = 1;
    [Column] public int SpeedUpLevelID { get; init; } = 300000;
    [Column] public int VIPRankLimit { get; init; } = 4;
    [Column] public FP VIPHighSpeedUpRatio { get; init; } = 2;
    [Column] public FP VIPLowSpeedUpRatio { get; init; } = FP.FromFloat(1.5f);
    [Column] public FP AppearDelayTime { get; init; } = 1;
    [Column] public FP PVPAppearIntervalTime { get; init; } = FP.FromFloat(0.5f);
    [Column] public FP PVEAppearIntervalTime { get; init; } = FP.FromFloat(0.5f);
    [Column] public string AppearEffect { get; init; } = "";
    [Column] public string AppearAudio { get; init; } = "";
    public Color SilhouetteColor { get; private set; } = Color.White;

    /// <summary>How much a heal and the health of either side count in each kind of battle.</summary>
    [Column] public FP PVPHealRatio { get; init; } = 2;
    [Column] public FP PVPHPRatioAttack { get; init; } = 2;
    [Column] public FP PVPHPRatioDefence { get; init; } = 2;
    [Column] public FP CrossServerPVPHealRatio { get; init; } = 2;
    [Column] public FP CrossServerPVPHpRatioAttack { get; init; } = 2;
    [Column] public FP CrossServerPVPHpRatioDefence { get; init; } = 2;
    [Column] public FP MPVPHealRatio { get; init; } = 2;
    [Column] public FP MPVPHPRatioAttack { get; init; } = 2;
    [Column] public FP MPVPHPRatioDefence { get; init; } = 2;
    [Column] public FP GodRoadHealRatio { get; init; } = 2;
    [Column] public FP GodRoadHPRatio { get; init; } = 2;
    [Column] public FP DemonTowerHealRatio { get; init; } = 2;
    [Column] public FP DemonTowerHPRatio { get; init; } = 2;
    [Column] public FP CloisterHealRatio { get; init; } = 2;
    [Column] public FP CloisterHPRatio { get; init; } = 2;
    [Column] public FP WaitDropTime { get; init; } = FP.FromFloat(1.8f);
    [Column] public FP BGMFadeOutTime { get; init; } = FP.FromFloat(0.5f);
    [Column] public FP BGMPauseVolume { get; init; } = FP.FromFloat(0.5f);

    /// <summary>Not 0: against players the computer aims at whoever taunts.</summary>
    [Column] public int ActivateTaunt { get; init; } = 1;

    /// <summary>Chance in percent of a speech bubble.</summary>
    [Column] public int BossDailogProbability { get; init; } = 1;
    [Column] public int MonsterDailogProbability { get; init; } = 1;

    /// <summary>Where the heroes of either side stand.</summary>
    [Column] public TSVector2[] AttackPoss { get; init; } = [];
    [Column] public TSVector2[] DefencePoss { get; init; } = [];
    [Column] public TSVector2[] MPVPAttackPoss { get; init; } = [];
    [Column] public TSVector2[] MPVPDefencePoss { get; init; } = [];
    [Column] public int PropGrowUpPerTurn { get; init; } = 2;
    [Column] public TSVector2[]? GuidePropPositions { get; init; }
    [Column] public FP LevelEnterTime { get; init; } = 2;
    [Column] public FP PhaseEnterTime { get; init; } = 2;
    [Column] public FP PhaseBossWarmUpEndTime { get; init; } = FP.FromFloat(1.5f);
    [Column] public FP PhaseBossWarmUpUITime { get; init; } = FP.FromFloat(1.5f);
    [Column] public FP WaitBossDeadTime { get; init; } = 3;
    [Column] public FP TurnWait { get; init; } = FP.FromFloat(0.5f);
    [Column] public FP TurnBossWait { get; init; } = FP.FromFloat(0.5f);
    [Column] public FP TurnAttackTime { get; init; } = FP.FromFloat(1.5f);
    [Column] public FP TurnDefenceTime { get; init; } = FP.FromFloat(1.5f);

    /// <summary>How much a point of defence counts against an attack, physical and magical.</summary>
    [Column] public FP BuffConst1 { get; init; } = 4;
    [Column] public FP BuffConst2 { get; init; } = 16;

    /// <summary>How much a point of crit counts for its odds, physical and magical.</summary>
    [Column] public FP BuffConst3 { get; init; } = FP.FromFloat(0.1f);
    [Column] public FP BuffConst4 { get; init; } = FP.FromFloat(0.05f);

    /// <summary>How much a point of leech heals. The second one isn't used.</summary>
    [Column] public FP BuffConst5 { get; init; } = FP.FromFloat(0.1f);
    [Column] public FP BuffConst6 { get; init; } = FP.FromFloat(0.1f);

    /// <summary>What a crit multiplies the damage by, physical and magical.</summary>
    [Column] public FP BuffConst7 { get; init; } = 2;
    [Column] public FP BuffConst8 { get; init; } = 2;

    /// <summary>The part of a unit's attack that its skills have.</summary>
    [Column] public FP BuffConst9 { get; init; } = FP.FromFloat(0.8f);

    /// <summary>At this share of health pick-ups always come, at the next they never do.</summary>
    [Column] public FP MinHPRatio { get; init; } = FP.FromFloat(0.1f);
    [Column] public FP MaxHPRatio { get; init; } = FP.FromFloat(0.9f);

    /// <summary>Sparks that a fallen monster leaves, for size classes from 1.</summary>
    [Column] public int[] SizeDropAngers { get; init; } = [];

    /// <summary>How the computer shows its aim.</summary>
    [Column] public FP AimWaitForTarget { get; init; } = 1;
    [Column] public FP ArrowWaitForTarget { get; init; } = FP.FromFloat(0.5f);
    [Column] public FP ShowArrowStrength { get; init; } = 100;
    [Column] public bool IsPVPAttackFirst { get; init; }
    [Column] public FP PVPTimeScale { get; init; } = 2;
    [Column] public FP ShenShouDamageRatio { get; init; } = 1;
    [Column] public FP ShenShouPVPDamageAgainst { get; init; } = 1;
    [Column] public FP ShenShouPVPRageRatio { get; init; } = 1;
    [Column] public FP ShenShouPVPDamageRatio { get; init; } = 1;
    [Column] public FP BattleReportPeriodTime { get; init; } = 15;

    /// <summary>Not 0: against players the odds of buffs follow the teams' strength.</summary>
    [Column] public int PVPSkillRate { get; init; }
    [Column] public FP APVPHealRatio { get; init; } = 3;
    [Column] public FP APVPHPRatioAttack { get; init; } = 6;
    [Column] public FP APVPHPRatioDefence { get; init; } = 6;
    [Column] public FP APVPTimeScale { get; init; } = 2;

    /// <summary>Who begins each phase of the arena.</summary>
    [Column(Split = ";")] public bool[] IsAPVPAttackFirsts { get; init; } = [false, false, true];
    [Column] public string DisappearEffect { get; init; } = "";
    [Column] public FP FirstAPVPPhaseBegin { get; init; } = FP.FromFloat(0.2f);
    [Column] public FP FirstAPVPPhaseWaitTime { get; init; } = FP.FromFloat(0.5f);
    [Column] public FP NextAPVPPhaseResult { get; init; } = FP.FromFloat(0.5f);
    [Column] public FP NextAPVPPhaseBegin { get; init; } = FP.FromFloat(0.5f);
    [Column] public FP NextAPVPPhaseWaitTime { get; init; } = FP.FromFloat(0.5f);

    /// <summary>Seconds in which the defending side takes its new places.</summary>
    public FP MovePosTime { get; } = FP.FromFloat(0.5f);

    /// <summary>Health of a team in a battle that belongs to no mode.</summary>
    public FP NoneHPRatio { get; } = 1;

    public override void LoadData(NCSVElement element) =>
        SilhouetteColor = element.Read(nameof(SilhouetteColor), SilhouetteColor, CellFormats.ReadColorWithAlpha);
}
