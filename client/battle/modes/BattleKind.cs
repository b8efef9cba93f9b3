namespace Client.Battle;

/// <summary>A kind of battle, with all that differs from the others but needs no code of its own.</summary>
/// <param name="State">What it does its own way.</param>
public sealed record BattleKind(EGameType Type, Func<NBattleFieldState> State)
{
    public Opening Opening { get; init; }

    /// <summary>Whether the attacking team begins, by the number of the fight.</summary>
    public Func<int, bool> AttackFirst { get; init; } = static _ => true;

    /// <summary>How fast time runs; none leaves it to the player.</summary>
    public Func<FP>? Speed { get; init; }

    /// <summary>A clock runs against both teams.</summary>
    public bool IsTimed { get; init; }

    /// <summary>Its launches are written down, to be shown again.</summary>
    public bool IsRecorded { get; init; }

    /// <summary>It was fought before as this type, and its record tells what everybody does.</summary>
    public EGameType? Replays { get; init; }

    /// <summary>Several players fight here and now, each at a device of their own.</summary>
    public bool IsShared { get; init; }

    /// <summary>The computer launches the heroes of both teams, or a record does.</summary>
    public bool IsWatched { get; init; }

    /// <summary>The player also launches the other team's heroes.</summary>
    public bool PlaysBoth { get; init; }

    /// <summary>Each turn of the player's heroes invites to aim; where it doesn't, they still can be aimed.</summary>
    public bool InvitesAim { get; init; } = true;

    /// <summary>The tutorial leads the player's hand, and nobody can leave.</summary>
    public bool IsLesson { get; init; }

    /// <summary>A battle of the ancient dungeon: nothing is left lying on its field, and leaving it costs more.</summary>
    public bool IsAncient { get; init; }

    /// <summary>Each turn asks the server what others have done to the same boss.</summary>
    public bool IsForGuild { get; init; }

    /// <summary>A defeat opens the menu, since nothing is lost by another try.</summary>
    public bool IsShowMenu { get; init; }

    /// <summary>Each turn at a boss also says so below its banner, not only the counter.</summary>
    public bool RemindsOfLaunches { get; init; } = true;

    /// <summary>The player sees how many turns have gone.</summary>
    public bool ShowsTurns { get; init; }

    /// <summary>The camera comes near when the other team goes down.</summary>
    public bool HasFinalBlow { get; init; }

    /// <summary>The odds of buffs follow the strength of the teams.</summary>
    public bool WeighsTeams { get; init; } = true;

    /// <summary>Talents that count in this mode only: one of who hits, one of who is hit.</summary>
    public (int Hitting, int Hit)? Talents { get; init; }

    public bool IsPVE => Has(EGameTypeCalc.EGTC_PVE);
    public bool IsPVP => Has(EGameTypeCalc.EGTC_PVP);

    /// <summary>The type by which tables know it: a replay counts as what it replays.</summary>
    public EGameType LiveType => Replays ?? Type;

    /// <summary>The same battle as it was fought before.</summary>
    public BattleKind Replay(EGameType type, Func<NBattleFieldState> state) =>
        this with { Type = type, State = state, Replays = Type, IsTimed = false, IsRecorded = false, HasFinalBlow = false };

    private bool Has(EGameTypeCalc family) => ((int)Type & (int)family) != 0;
}
