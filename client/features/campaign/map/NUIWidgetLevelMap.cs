/*
 * Decides which ladder the map shows and turns down those that are still closed. TabChanged asks
 * Refusal, and then either shows the ladder or says why not and goes back to the tab of the
 * present one. Show draws through levelMap.InitLevelMap, which reads CurrentType and Prelevelid
 * back from here, so the two classes depend on each other's order of steps.
 */
namespace Client.Features;

/// <summary>The tabs of the campaign's ladders: ordinary, elite and nightmare.</summary>
public sealed class NUIWidgetLevelMap : NUIWidgetToggle
{
    private const string NormalLevelsFirst = "2129";

    private static readonly LevelType[] Ladders = [LevelType.ELTypeOrdinary, LevelType.ELTypeElite, LevelType.ELTypeNightmare];

    /// <summary>The level of each ladder that the panel was opened for.</summary>
    private readonly Dictionary<LevelType, int> prelevelid = [];

    /// <summary>
    /// False from the setting of CurrentType until a ladder has been drawn.
    /// </summary>
    private bool isInitMap;
    private LevelType current_type = LevelType.ELTypeOrdinary;

    [Authored] public UILevelMap levelMap { get; set; } = null!;

    /// <summary>
    /// Belongs to the present ladder only, and is -1 if nothing was remembered for it.
    /// </summary>
    public int Prelevelid => prelevelid.GetValueOrDefault(current_type, -1);

    public LevelType CurrentType
    {
        get => current_type;
        // Doesn't store the value itself. current_type changes only in Show, so after a refusal
        // the getter gives another ladder than the one asked for.
        set
        {
            // What still shows is from the last visit.
            isInitMap = false;
            if (GetItemsByIndex(Array.IndexOf(Ladders, value)) is { } tab)
                OnChangeTab(tab);
        }
    }

    /// <summary>
    /// Has to come before CurrentType is set, because InitLevelMap reads the level while it draws
    /// and forgets it afterwards.
    /// </summary>
    public void Remember(LevelType ladder, int level) => prelevelid[ladder] = level;

    public void Forget() => prelevelid.Clear();

    public override void OnClickTab(NUIWidget pWidget)
    {
        // Clicks are dropped while a page is still sliding.
        if (levelMap.CanMove)
            base.OnClickTab(pWidget);
    }

    public override void TabChanged(int iCurrentTab)
    {
        var ladder = Ladders[Math.Clamp(iCurrentTab, 0, Ladders.Length - 1)];
        if (Refusal(ladder) is not { } refusal)
        {
            Show(ladder);
            return;
        }

        // Refused before anything was drawn, the map falls back to the ordinary ladder. This must
        // come before GoToTab, which needs the current_type that Show has set.
        if (!isInitMap)
            Show(LevelType.ELTypeOrdinary);
        Views.Say(refusal);
        GoToTab(m_pTabs[Array.IndexOf(Ladders, current_type)]);
    }

    /// <summary>Why a ladder is closed.</summary>
    private static string? Refusal(LevelType ladder)
    {
        // A missing row counts as the first chapter too, so both other ladders stay closed then.
        bool first = NGlobal.MapInfoList[NGlobal.MGame.GetCurLevelId((int)LevelType.ELTypeOrdinary)]?.chapter is not > 1;
        int level = NDataLevelNightmarePackage.OpensAboveLevel;
        // The chapter is checked before the player's level, so only one reason is given. The level
        // must be above the limit: with a limit of 30, a player at 30 is refused and one at 31
        // gets in.
        return ladder switch
        {
            LevelType.ELTypeElite when first => NManagerLanguage.TextByKeyAndValue(NormalLevelsFirst),
            LevelType.ELTypeNightmare when first => NManagerLanguage.TextByKeyAndValue("level_fighting_nightmare_opencondition_normal", level),
            LevelType.ELTypeNightmare when NGlobal.MGame.playerInfo.Level <= level => NManagerLanguage.TextByKeyAndValue("level_limit_playerlevel_nightmare", level),
            _ => null,
        };
    }

    private void Show(LevelType ladder)
    {
        // Must be set before InitLevelMap, which draws whatever ladder CurrentType gives.
        current_type = ladder;
        NGlobal.MGame.SelectLevelType = ladder;
        levelMap.InitLevelMap();
        isInitMap = true;
    }
}
