namespace Client.Features;

/// <summary>What may stand in a team, and what becomes of it when it has been chosen.</summary>
internal sealed record TeamKind(params PlayerTeamIndex[] Teams)
{
    /// <summary>The modes in which beasts keep health as well, in the order of <see cref="KeptHealth"/>.</summary>
    private static readonly LevelType[] Keepers = [LevelType.ELTYPE_DEMON, LevelType.ELTypeGodRoad];

    public int Places { get; init; } = 4;

    /// <summary>All places are to be filled, however few heroes there are.</summary>
    public bool NeedsAll { get; init; }

    /// <summary>A team that isn't full may go.</summary>
    public bool OneWillDo { get; init; }

    /// <summary>Shows which places stay empty because there are too few heroes.</summary>
    public bool HasLocks { get; init; } = true;

    /// <summary>Heroes below it can't come along.</summary>
    public int LowestLevel { get; init; }

    /// <summary>Where it stands in fights that weigh the health of both sides differently.</summary>
    public EActorSide Side { get; init; } = EActorSide.EAS_None;

    /// <summary>The key of the word on the button that ends the choice.</summary>
    public string GoWord { get; init; } = "27";

    /// <summary>The level may have no use for some classes.</summary>
    public bool IsLimited { get; init; }

    /// <summary>Warns of a level that asks for more than the team has.</summary>
    public bool Warns { get; init; }

    /// <summary>Which mode of <see cref="KeptHealth"/> the team fights in; none if it is always fresh.</summary>
    public int? KeepsHealth { get; init; }

    /// <summary>The heroes of the guild who may be hired for it.</summary>
    public GuildMercenaryIndex Hires { get; init; }

    /// <summary>The player says where its heroes stand.</summary>
    public bool HasFormation { get; init; }

    /// <summary>Each battle asks for other heroes, so none is chosen at first.</summary>
    public bool StartsEmpty { get; init; }

    /// <summary>Whoever has left the guild can't fight its boss.</summary>
    public bool IsForMembers { get; init; }

    /// <summary>Heroes who have to rest.</summary>
    public Func<OwnedCardInfo, bool> Rests { get; init; } = static _ => false;

    /// <summary>Those who rest can be called back.</summary>
    public bool CallsBack { get; init; }

    /// <summary>What the panel lies on; mostly the same as the page that leads to it.</summary>
    public string Felt { get; init; } = "";

    /// <summary>The key of the panel's title.</summary>
    public string Title { get; init; } = "team_choose";

    /// <summary>The key of the question for whoever goes back without a fight, where something is lost by it.</summary>
    public string? LeaveQuestion { get; init; }

    /// <summary>Reminds of the guardian beasts when none is in the team.</summary>
    public bool AsksForBeast => KeepsHealth != null || IsForMembers;

    /// <summary>Begins the battle.</summary>
    public Action<ChosenTeam>? Start { get; init; }

    /// <summary>Keeps the team for battles that begin elsewhere.</summary>
    public Action<ChosenTeam>? Save { get; init; }

    /// <summary>The share of its health that a hero has left for this team; none if it can't fight there.</summary>
    public float HealthOf(OwnedCardInfo hero) => IsForMembers && !hero.CanJoinGuildBoss ? 0 : LeftOf(hero)?.Hp ?? 1;

    /// <summary>How far its skill is charged from earlier battles; nothing where each battle begins anew.</summary>
    public float? ChargeOf(OwnedCardInfo hero) => LeftOf(hero)?.Mp;

    /// <summary>The share of its strength that a guardian beast has left; none if it can't fight there.</summary>
    public float HealthOf(OwnedShenShouInfo beast) => IsForMembers && !beast.CanJoinGuildBoss ? 0
        : KeepsHealth is { } mode ? NGlobal.MGame.ShenShouPackage.GetOwnedShenShouHpRateByIdAndType(beast, Keepers[mode]).AsFloat() : 1;

    private OwnedCardInfoHpMp? LeftOf(OwnedCardInfo hero) => KeepsHealth is { } mode ? hero.OwnedCardInfoHpMp.ElementAtOrDefault(mode) : null;
}
