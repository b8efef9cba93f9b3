/*
 * Maps an EGameType to the BattleKind that holds its settings. The table is built once by the
 * static initialisers, and Of looks a type up in it. Level, Arena and ThreeTeams have fields of
 * their own because their replay kinds are derived from them. States and parameters sit behind
 * delegates, so building the table creates no state and reads no parameter.
 */
using static Client.Battle.Opening;
using static Client.Config.EGameType;

namespace Client.Battle;

/// <summary>The kinds of battles: against monsters first, then between teams.</summary>
public static class BattleKinds
{
    /// <summary>
    /// Each pair is the hitting talent, then the hit one. Static fields are set from top to bottom,
    /// so this must stay above Arena, which would otherwise copy (0, 0).
    /// </summary>
    private static readonly (int, int) ArenaTalents = (890008, 890018), RoadTalents = (890006, 890016), CloisterTalents = (890007, 890017);

    private static readonly BattleKind Level = new(EGT_PVE, static () => new NPVEState());

    /// <summary>
    /// Replay copies this kind and switches off only IsTimed, IsRecorded and HasFinalBlow, so a
    /// change to the opening, who begins, the speed or the talents reaches EGT_PVPVideo too.
    /// </summary>
    private static readonly BattleKind Arena = new(EGT_PVP, static () => new NPVPState())
    {
        Opening = Rotate, AttackFirst = static _ => Parameters.IsPVPAttackFirst, Speed = static () => Parameters.PVPTimeScale,
        IsTimed = true, IsRecorded = true, IsWatched = true, HasFinalBlow = true, Talents = ArenaTalents,
    };

    /// <summary>
    /// A fight beyond the end of the list gives false: with two entries, fight 2 lets the defence
    /// begin.
    /// </summary>
    private static readonly BattleKind ThreeTeams = new(EGT_APVP, static () => new NAPVPState())
    {
        Opening = RotateOnce, AttackFirst = static fight => Parameters.IsAPVPAttackFirsts.ElementAtOrDefault(fight), Speed = static () => Parameters.APVPTimeScale,
        IsTimed = true, IsRecorded = true, IsWatched = true, Talents = ArenaTalents,
    };

    /// <summary>
    /// Must stay below the three kinds it uses, which would still be null above them. Each type may
    /// occur once: ToDictionary throws on a second, and then the class can't be used at all.
    /// </summary>
    private static readonly Dictionary<EGameType, BattleKind> All = new[]
    {
        Level,
        Level.Replay(EGT_PVEVideo, static () => new NPVEVideoState()),
        Level.Replay(EGT_PVEVideoTest, static () => new NPVEVideoTestState()) with { Opening = None },
        new(EGT_PVETest, static () => new NPVETestState()),
        new(EGT_PVENumModel, static () => new NPVENumModelState()) { Opening = None },
        new(EGT_MakeDream, static () => new NMakeDreamState()) { IsRecorded = true },
        new(EGT_Guide, static () => new NGuideState()) { IsLesson = true, InvitesAim = false },
        new(EGT_Practice, static () => new NPracticeState()) { RemindsOfLaunches = false, ShowsTurns = true },
        new(EGT_PracticeTest, static () => new NPracticeTestState()) { Opening = None },
        new(EGT_BeCome, static () => new NBeComeState()) { RemindsOfLaunches = false },
        new(EGT_MPVE, static () => new NMPVEState()) { IsShared = true, RemindsOfLaunches = false },
        new(EGT_DemonTower, static () => new NDemonTowerState()) { IsShowMenu = true },
        new(EGT_GuildPVE, static () => new NGuildPVEState()) { IsForGuild = true, Speed = static () => 1 },
        new(EGT_Ancient_PVE, static () => new NAncientPVEState()) { IsAncient = true, RemindsOfLaunches = false },

        Arena,
        Arena.Replay(EGT_PVPVideo, static () => new NPVPVideoState()),
        new(EGT_PVPTest, static () => new NPVPTestState()) { Opening = Rotate, PlaysBoth = true },
        new(EGT_PVPNumModel, static () => new NPVPNumModelState()) { Opening = None, WeighsTeams = false },
        ThreeTeams,
        ThreeTeams.Replay(EGT_APVPVideo, static () => new NAPVPVideoState()),
        new(EGT_CSSPVP, static () => new NCrossServerScorePvpState()) { Opening = Rotate, Speed = Arena.Speed, IsTimed = true, IsWatched = true },
        new(EGT_CSMPVP, static () => new NCrossServerMasterPvpState())
        {
            Opening = Rotate, Speed = Arena.Speed, IsTimed = true, IsWatched = true, WeighsTeams = false,
        },
        new(EGT_MPVP, static () => new NMPVPState()) { Opening = Rotate, IsTimed = true, IsShared = true, Talents = ArenaTalents },
        new(EGT_Fair_PVP, static () => new NFairPVPState()) { Opening = Rotate, IsShared = true },
        new(EGT_GodRoad, static () => new NGodRoadState()) { Opening = Fall, IsShowMenu = true, Talents = RoadTalents },
        new(EGT_Cloister, static () => new NCloisterState()) { Opening = Fall, IsShowMenu = true, Talents = CloisterTalents },
        new(EGT_Ancient_PVP, static () => new NAncientPVPState()) { Opening = RunAtOthers, InvitesAim = false, IsAncient = true },
        new(EGT_HeroDemo, static () => new NHeroDemoState()) { Opening = Fall },
        new(EGT_HeroDemoPVPTest, static () => new NHeroDemoPVPTestState()) { Opening = Rotate, PlaysBoth = true },
    }.ToDictionary(static kind => kind.Type);

    /// <summary>
    /// Read anew at each call of a delegate, so a kind follows later changes of the parameters.
    /// </summary>
    private static NParameterInfo Parameters => NGlobal.ParameterInfo;

    /// <summary>
    /// A type missing from the table throws. For EGT_PVPVideo the result has EGT_PVP as its
    /// LiveType.
    /// </summary>
    public static BattleKind Of(EGameType type) =>
        All.GetValueOrDefault(type) ?? throw new NotSupportedException($"No battle of the type {type} can be fought.");
}
