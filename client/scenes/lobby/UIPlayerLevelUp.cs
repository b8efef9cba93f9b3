/*
 * Shows what lies between the level in the intent and the present one. OpenPanel collects the
 * levels passed, Compare fills one line for each number, and ShowUnlocked prepares the features
 * that have opened and names some of them. Each layout is repositioned after its lines have been
 * switched, so that hidden ones leave no gap.
 */
namespace Client.Scene;

/// <summary>What a higher level of the player has brought.</summary>
public sealed class UIPlayerLevelUp : NViewBase
{
    /// <summary>
    /// Slots on the panel for opened features. Their keys are numbered from 1.
    /// </summary>
    private const int Unlocks = 3;

    /// <summary>What a feature needs to be told before it can be used.</summary>
    private static readonly Dictionary<EFunctionType, Action> Preparations = new()
    {
        [EFunctionType.Treasure] = static () => NRequest.RequestOpenTreasurePage(static () => { }),
        [EFunctionType.Ribbon] = static () => LuaScriptMgr.Instance?.CallLuaFunction("RequestRefreshRibbonPackage"),
        [EFunctionType.RewardedVideo] = static () => NContainerLobby.Instance?.AskForVideos(),
        [EFunctionType.Weapon] = static () => NRequest.PlayerRankToNineteenSyncWeaponRequest(),
        [EFunctionType.HeroFinder] = static () =>
        {
            // The lobby's map pushes this key only when it opens, so the button is announced here
            // as well.
            NForestRoot.Broadcast("_isHeroFinderShow", NGlobal.FunctionList.IsOpen(EFunctionType.HeroFinder));
            NForestRoot.Broadcast("freshGrid");
        },
    };

    [Authored] public Layout unlocked { get; set; } = null!;

    /// <summary>A line for each number that a level can raise. Those that have stayed as they were aren't told.</summary>
    [Authored] public Layout grown { get; set; } = null!;
    [Authored] public Node hearts { get; set; } = null!;
    [Authored] public Node most { get; set; } = null!;
    [Authored] public Node heroes { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Without an intent the earlier level is 0, and all levels up to the present one count as
        // new.
        int before = data?.Value<int>("PlayerRankData") ?? 0, now = NGlobal.MGame.playerInfo.Level;
        int held = NGlobal.MGame.syncHeart.Heart;
        var levels = NGlobal.PlayerRankInfoList;
        // Leaves out the earlier level and takes in the present one: from 4 to 6, levels 5 and 6
        // count, so a jump loses nothing.
        var reached = levels.ElementList.FindAll(level => level.ID > before && level.ID <= now);
        int gained = reached.Sum(static level => level.heart_add);

        Push("_playerLevel", $"Lv.{now}");
        // The hearts held are taken to include the gift, so the earlier number is worked out
        // backwards. With 30 held and two levels that add 5 each, the line goes from 20 to 30.
        Compare(hearts, "_playerHeart", held - gained, held);
        Compare(most, "_playerMaxHeart", levels[before]?.heart_Max, levels[now]?.heart_Max);
        Compare(heroes, "_cardMaxLv", levels[before]?.actor_Level_Max, levels[now]?.actor_Level_Max);
        grown.RepositionNow();
        ShowUnlocked(reached);
        Push("_unlockCopy", false);
        Get<ClipPlayer>()?.Play("LevelUpPanel");
        NManagerSoundEffect.Instance?.PlaySound("team_promote");
    }

    /// <summary>The features of the highest level come first.</summary>
    private void ShowUnlocked(List<NPlayerRankInfo> reached)
    {
        var functions = new List<int>();
        foreach (var level in reached.OrderByDescending(static level => level.ID))
            functions.AddRange(NGlobal.FunctionList.OpenIdsByRank(level.ID));
        // Runs for all opened features, also those beyond the slots. A feature without an entry is
        // skipped.
        foreach (int function in functions)
            Preparations.GetValueOrDefault((EFunctionType)function)?.Invoke();

        for (int i = 0; i < Unlocks; i++)
        {
            // Slots past the end get an empty name and are hidden. With two features, the third
            // slot is cleared.
            var row = i < functions.Count ? NGlobal.FunctionList.FunctionInfoById(functions[i]) : null;
            // The word "null" as a name counts as no name. A feature that fails here leaves its
            // slot empty; the next one doesn't move up.
            bool shown = row is { IsShowTip: true } && row.FunctionName != "null";
            Push($"_unlockFunctionLabel{i + 1}", shown ? row!.FunctionName : "");
            Push($"_unlockFunction{i + 1}", shown);
        }

        unlocked.RepositionNow();
    }

    private void Compare(Node line, string key, int? before, int? now)
    {
        // Compared before null becomes 0: a missing level against 50 shows a line from 0 to 50,
        // while two missing ones hide it.
        line.SetActive(before != now);
        Push(key, NIntent.With(("_number1", before ?? 0), ("_number2", now ?? 0)));
    }
}
