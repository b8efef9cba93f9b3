/*
 * Maps each level type to a LevelKind row that says how the game treats it outside the battle.
 * Callers come through Of or Chosen and then call the row's delegates, which read the game's state
 * at that moment and not when the table is built. Ladder, Abroad and Ancient build the rows of
 * types that behave alike, and whatever a row leaves out keeps the default from LevelKind.
 */
using static Protocol.LevelType;
using static Protocol.PlayerTeamIndex;

namespace Client.Features;

/// <summary>The modes of the game: a row for each kind of levels. How their battles begin stands in <see cref="TeamKinds"/>.</summary>
internal static class LevelKinds
{
    /// <summary>The felt of all that players fight against one another.</summary>
    public const string Duels = "ember";

    /// <summary>
    /// Names the daily limit in the configuration; the refusal's text has a key of its own, which
    /// ends in "_tip".
    /// </summary>
    private const string NightmareLimit = "level_limit_times_nightmare";
    /// <summary>
    /// Moves guild chapters away from the campaign's names: chapter 2 becomes 102, and
    /// LevelKind.Text adds 3000 to reach text 3102.
    /// </summary>
    private const int GuildTexts = 100;
    /// <summary>
    /// These are full text keys and go straight to the language manager; LevelKind.Text would add
    /// 3000 to them.
    /// </summary>
    private const int Tower = 4099, SkyRoad = 7000, RoadStop = 7101;

    /// <summary>
    /// The order matters, because a practice map's chapter is the index: chapter 3 gives
    /// PlayerTeam_Practice_Gold. A chapter outside the list gives the enum's zero value instead of
    /// an exception.
    /// </summary>
    private static readonly PlayerTeamIndex[] PracticeTeams =
    [
        PlayerTeam_None, PlayerTeam_Practice_Physic, PlayerTeam_Practice_Magic, PlayerTeam_Practice_Gold, PlayerTeam_Practice_Exp,
        PlayerTeam_Practice_Treasure, PlayerTeam_Practice_ShenShou,
    ];

    /// <summary>
    /// A type may have only one row, since ToDictionary throws on a duplicate key and the whole
    /// class would then fail to initialize. A row that sets Arrive replaces ShowResult entirely, so
    /// it must itself do whatever it still needs from there. Where "with" follows a factory, it
    /// copies that row and changes just the named members; the elite ladder, for example, keeps the
    /// campaign's team and remark.
    /// </summary>
    private static readonly Dictionary<LevelType, LevelKind> All = new LevelKind[]
    {
        Ladder(ELTypeOrdinary, static () => Game.LevelInfoPackage),
        Ladder(ELTypeElite, static () => Game.LevelElitePackage) with { SellsPlays = true },
        Ladder(ELTypeNightmare, static () => Game.LevelNightmarePackage) with
        {
            PlaysLeft = static (_, _) => NightmaresLeft,
            CountSweeps = static times => Game.LevelNightmarePackage.NightmareDailyCount += times,
            Refusal = static () => NightmaresLeft > 0 ? null : NManagerLanguage.TextByKeyAndValue("level_limit_times_nightmare_tip", Nightmares),
        },
        new(ELTypePVP)
        {
            Felt = Duels,
            Return = static () => NRequest.ShowCompetitionRequest(static () => NToLuaInterface.OpenManagerPush(EFirstPushState.FirstPlayPvp)),
        },
        new(ELTypeAPVP)
        {
            Felt = Duels,
            Arrive = UILuaAPVPProfit.Arrive,
            Return = UILuaAPVPPanel.Show,
        },
        new(ELTypeMPVP)
        {
            Felt = Duels,
            Arrive = static _ => NToLuaInterface.OpenOnLine(static () => { }, IsOpenBecome: false),
        },
        Abroad(ELTypeCrossServerPvp),
        Abroad(ELTypeCrossServerMasterPvp),
        new(ELTypeBecome)
        {
            Team = static _ => PlayerTeam_Become,
            PlaysLeft = static (_, _) => Game.BecomePackage.GetBecomeLeftCountById(Game.SelectBecomeID),
            NoSweep = "mopup_no_become",
            Title = static map => $"{map.Name}-{Grade(map)}",
            Remark = static end => LevelKind.PraiseForAllStars(end, "result_end"),
            Return = static () => Views.Replace("UIBecomeLevel"),
        },
        new(ELTypePractice)
        {
            Team = static map => PracticeTeams.ElementAtOrDefault(map.chapter),
            PlaysLeft = static (map, _) => Game.GetPracticeLeftCount(map.chapter),
            NoSweep = "mopup_no_practice",
            CountSweeps = static times => Game.PracticeModifyCount(times),
            Title = static map => $"{LevelKind.Text(Game.GetKeyByChapter(map.chapter))}-{Grade(map)}",
            Spoils = static end => end.resultStar == LevelKind.AllStars
                ? $"{NManagerLanguage.TextByKeyAndValue("practice_blood0")} {NManagerLanguage.TextByKeyAndValue("practice_tip2")}"
                : $"{NManagerLanguage.TextByKeyAndValue("practice_blood", (int)(end.practiceBossBlood * 100))} {NManagerLanguage.TextByKeyAndValue("practice_tip1")}",
            Remark = static end => NManagerLanguage.TextByKeyAndValue(end.resultStar == LevelKind.AllStars ? "result_sweep" : "result_end"),
            Return = static () => Lobby?.OpenTrialMap(),
        },
        new(ELTYPE_DEMON)
        {
            Refusal = static () => Game.PataPackage.WhyClosed(),
            Title = static map => NManagerLanguage.TextByKeyAndValue(Tower) + NManagerLanguage.TextByKeyAndValue("demonTower_layer", map.Sort_Line),
            Arrive = static end =>
            {
                // The panel is asked for even without a battle before; only the line about the
                // coins needs a result that has some.
                Lobby?.CallScript("OpenDemonTowerPanel");
                if (end?.coins is { } won)
                    Views.Say($"{NManagerGame.GetCurrencyName(won.AwardType)} +{won.AwardCount}");
            },
        },
        new(ELTypeGodRoad)
        {
            Title = static _ => NManagerLanguage.TextByKeyAndValue(SkyRoad) + NManagerLanguage.TextByKeyAndValue(RoadStop, Game.godRoadCacheData?.CurrentItem ?? 0),
            Arrive = static _ =>
            {
                // This row doesn't run ShowResult, so it asks for the packs itself, and does so
                // without the checks on hired heroes that are made there.
                Lobby?.RequestPacks();
                Lobby?.ShowGodRoad();
            },
        },
        new(ELTypeHeroDemo) { Title = static _ => NManagerLanguage.TextByKeyAndValue("DataHerosTrialPlay_1002"), Arrive = static _ => ShowTriedHero() },
        new(ELTypeCloister) { Arrive = UILuaCloister.Arrive },
        new(ELTypeRemains) { Arrive = static _ => Lobby?.CallScript("OpenTessopRemainsPanel") },
        Ancient(ELTypeAncientOrdinary),
        Ancient(ELTypeAncientElite),
        Ancient(ELTypeAncientNightmare),
        new(ELTYPEGUILDLEVEL)
        {
            Felt = "garden",
            Title = static map => $"{LevelKind.Text(map.chapter + GuildTexts)}-{Grade(map)}",
            Arrive = static _ => Lobby?.CallScript("OpenGuildPVEPanelByGuildPanel"),
        },
        new(ELTYPEGUILDWARLEVEL)
        {
            Arrive = static _ =>
            {
                // The chat room is left first, and even when there is no lobby to open the panel
                // in.
                Game.ManagerChatPackage.QuitSpecifiedRoom((int)JqChatType.JqChatType_GUILD_WAR, "", Game.ManagerChatPackage.RecallGuildTalk);
                Lobby?.CallScript("OpenGuildWarGameToGuildPanel");
            },
        },
    }.ToDictionary(static kind => kind.Type);

    /// <summary>
    /// Answers for types without a row. It has defaults throughout: no team, no refusal, the plain
    /// result on arrival, and a Return that does nothing.
    /// </summary>
    private static readonly LevelKind Other = new(ELTypeDefault);

    private static NManagerGame Game => NGlobal.MGame;
    /// <summary>
    /// Looked up on each use, because the rows last as long as the program while a lobby may be
    /// missing; the rows' calls through it are then skipped.
    /// </summary>
    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    private static int Nightmares => NGlobal.SysConfig.GetIntConfigValue(NightmareLimit);
    /// <summary>
    /// One count serves all nightmare levels: a limit of 5 with 3 used leaves 2, whichever level is
    /// asked about. Sweeps raise the count through CountSweeps, and at 0 or below Refusal returns
    /// its text.
    /// </summary>
    private static int NightmaresLeft => Nightmares - Game.LevelNightmarePackage.NightmareDailyCount;

    /// <summary>The kind that the player has chosen.</summary>
    public static LevelKind Chosen => Of(Game.SelectLevelType);

    /// <summary>
    /// Doesn't return null: an unlisted type gets the shared Other row, whose Type is ELTypeDefault
    /// and not the type asked for.
    /// </summary>
    public static LevelKind Of(LevelType type) => All.GetValueOrDefault(type, Other);

    /// <summary>Back to the hero whom the player has tried out.</summary>
    private static void ShowTriedHero()
    {
        if (Game.Testheroback)
            Views.Over("UIGetHeroWay", NIntent.With(("ActorId", Game.Testheroid)));
        // Cleared on every arrival, so the view opens once for a trial and doesn't come back after
        // the next one.
        Game.Testheroback = false;
    }

    /// <summary>The campaign, which is fought on ladders of the same chapters.</summary>
    private static LevelKind Ladder(LevelType type, Func<NDataLevelPackage> package) => new(type)
    {
        Package = package,
        Team = static _ => PlayerTeam_Pve,
        Remark = static end => LevelKind.PraiseForAllStars(end, "result_sweep"),
        Return = () => Lobby?.ShowLevelMap(Game.SelectLevelID, type),
    };

    /// <summary>Scripts open the page from which such matches begin.</summary>
    private static LevelKind Abroad(LevelType type) => new(type)
    {
        Felt = Duels,
        Return = () => Lobby?.CallScript("OpenCrossServerPVPPanel", NIntent.With(("scoreGame", type == ELTypeCrossServerPvp))),
    };

    /// <summary>
    /// Title and tip come from the package when they are asked for, so the map passed to Title has
    /// no effect here.
    /// </summary>
    private static LevelKind Ancient(LevelType type) => new(type)
    {
        Title = static _ => Game.AncientPackage.AncientLodingTitle,
        LoadingTip = static () => Game.AncientPackage.AncientLodingTips,
        Arrive = UILuaAncientCheckPoint.Arrive,
    };

    /// <summary>
    /// Turns the map's level into the text that ends the titles of the become, practice and guild
    /// rows, after the hyphen.
    /// </summary>
    private static string Grade(NMapInfo map) => Game.GetQuiltyStrByQuality(map.level);
}
