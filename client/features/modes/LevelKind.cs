namespace Client.Features;

/// <summary>A kind of levels, with all that differs from the others outside the battle itself.</summary>
internal sealed record LevelKind(LevelType Type)
{
    private const int NumberedTexts = 3000;
    public const int AllStars = 3;

    /// <summary>What the player has won, where that is kept level by level.</summary>
    public Func<NDataLevelPackage>? Package { get; init; }

    /// <summary>The team that goes into a level.</summary>
    public Func<NMapInfo, PlayerTeamIndex> Team { get; init; } = static _ => PlayerTeamIndex.PlayerTeam_None;

    /// <summary>How often a level can still be played today.</summary>
    public Func<NMapInfo, LevelData?, int> PlaysLeft { get; init; } = static (map, record) => map.dailyFreeCount - (record?.DailyCount ?? 0);

    /// <summary>Each level has plays of its own for the day, and further ones can be bought.</summary>
    public bool SellsPlays { get; init; }

    /// <summary>Sweeps use up the day's plays. Says why a level can't be swept yet.</summary>
    public string? NoSweep { get; init; }

    /// <summary>Counts sweeps where levels share the day's plays.</summary>
    public Action<int>? CountSweeps { get; init; }

    /// <summary>Why no team can go now.</summary>
    public Func<string?> Refusal { get; init; } = static () => null;

    /// <summary>What the result lies on, by the part of the game that the battle belongs to.</summary>
    public string Felt { get; init; } = "";

    /// <summary>Heads the panels and the loading screen.</summary>
    public Func<NMapInfo, string> Title { get; init; } = static map => $"{Text(map.chapter)}-{map.Name}";

    /// <summary>What the loading screen advises.</summary>
    public Func<string> LoadingTip { get; init; } = NManagerGame.GetLoadingTips;

    /// <summary>What the lobby shows first after a battle. Without a battle before, as after the login, there is no result.</summary>
    public Action<LevelEndData?> Arrive { get; init; } = ShowResult;

    /// <summary>What the result says below the things that were won.</summary>
    public Func<LevelEndData, string> Spoils { get; init; } = static _ => "";

    /// <summary>What the result says at its foot.</summary>
    public Func<LevelEndData, string> Remark { get; init; } = static _ => "";

    /// <summary>From the result to where the next battle is chosen.</summary>
    public Action Return { get; init; } = static () => { };

    public static string PraiseForAllStars(LevelEndData end, string praise) => end.resultStar == AllStars ? NManagerLanguage.TextByKeyAndValue(praise) : "";

    /// <summary>Names of chapters and kinds stand together.</summary>
    public static string Text(int number) => NManagerLanguage.TextByKeyAndValue(NumberedTexts + number);

    public static void ShowResult(LevelEndData? end)
    {
        if (end is null || NContainerLobby.Instance is not { } lobby)
            return;

        // Whoever could have a hero lent gets other offers.
        if (!NGlobal.MGame.IsEnterHireMode && !NGlobal.MGame.isFitHireBattle())
            lobby.RequestPacks();
        lobby.ShowProfit(end);
    }
}
