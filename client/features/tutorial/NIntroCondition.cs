/*
 * Decides whether a single condition of a tutorial step holds at this moment. CheckCondition finds
 * the test for the condition's type in m_map and calls it with the step's id and the condition,
 * whose Param1 and Param2 mean something different for each type. Most tests are wrapped by
 * InLobby or InBattle, which answer false outside their scene before the test itself runs.
 * NManagerIntro asks for each condition of a step and shows the step only if all of them hold.
 */
using static Client.Features.EIntroConditionType;

namespace Client.Features;

/// <summary>The conditions that steps can have besides the player's level and progress, by their numbers in the table.</summary>
internal static class NIntroCondition
{
    /// <summary>
    /// SelectActorAuto no longer holds once this many places of the team are filled.
    /// </summary>
    private const int TeamSize = 4;
    /// <summary>
    /// The tab index that CardEquipPanel expects, as SkillTab is for CardSkillPanel; CardInfo_Tab
    /// takes its index from Param1 instead.
    /// </summary>
    private const int GearTab = 0;
    private const int SkillTab = 2;

    /// <summary>
    /// Entries without a wrapper choose their own answer away from their scene: PhaseAndRound holds
    /// without a battle and GetSelectActorActive without a loaded lobby, while GameRoundOnly fails
    /// without a battle. GameRoundOnly is also the one that uses the step's id, to compare the
    /// round noted for that step. SelectActorAuto holds with 2 heroes chosen of 5 owned, but not
    /// with 2 of 2, as nobody is left to add. Checking isCanSD has an effect: IsOpenGetEquipWay
    /// stores the level that GetEquipLevelId returns later.
    /// </summary>
    private static readonly Dictionary<EIntroConditionType, Func<int, SIntroCondData, bool>> m_map = new()
    {
        [LobbyMenu] = InLobby(_ => Lobby.LobbyMenuCanClick()),
        [CardSkillPanel] = InLobby(_ => Lobby.CardInfoOpenTabIndex() == SkillTab),
        [ProfitWin] = InLobby(_ => Lobby.ProfitWin()),
        [ProfitFailure] = InLobby(_ => Lobby.ProfitFailure()),
        [SkillCanAdd] = InLobby(c => Heroes.CardCanAddSkill(c.Param1)),
        [DropItem] = InBattle((_, _) => NGlobal.MPhase.PropAppear),
        [LevelId] = InBattle((_, c) => NGlobal.MGame.SelectLevelID == c.Param1),
        [InGameResult] = InBattle((battle, c) => c.Param1 == (battle.GameResult ? 1 : 0)),
        [ExpCanAdd] = InLobby(_ => NGlobal.MGame.StuffInfoPackage.ExpStuffId() != 0),
        [GameType] = (_, c) => (int)NGlobal.MGame.SelectLevelType == c.Param1,
        [CardEquipPanel] = InLobby(_ => Lobby.CardInfoOpenTabIndex() == GearTab),
        [CardInfoPanelCanQualityUp] = InLobby(_ => Lobby.CardCanQualityUp()),
        [CardInfoPanelCanStarUp] = InLobby(_ => Lobby.CardCanStarUp()),
        [FunctionOpen] = InLobby(c => NGlobal.FunctionList.IsOpenByFunctionType(c.Param1)),
        [SkillCdEmpty] = InBattle(HasReadySkill),
        [NoWaitting] = InLobby(_ => !NViewContainerBase.Instance!.IsWaitting()),
        [SelectActorAppoint] = InLobby(c => !TeamOf(c).Contains(c.Param2)),
        [SelectActorAuto] = InLobby(c => TeamOf(c).Count(id => id != 0) is var chosen && chosen < TeamSize && chosen != Heroes.GetOwnedCardCount()),
        [CardInfoPanelCanEquip] = InLobby(_ => Lobby.CardCanEquip()),
        [SkillSlotCanAdd] = InLobby(c => Lobby.CardCanAddSkillSlot(c.Param1)),
        [NoQualityOrStarStatus] = InLobby(_ => !Lobby.QualityOrStarStatus),
        [CardCanEquip] = InLobby(c => Heroes.GetOwnedCardInfo(c.Param1) is { } hero && Heroes.CheckCardEquipItemPoint(hero) && !Heroes.CardCanQualityUp(c.Param1)),
        [CardCanQuality] = InLobby(c => Heroes.CardCanQualityUp(c.Param1)),
        [GameAuto] = InBattle((_, c) => c.Param1 == (NGlobal.MGame.AutoAttack ? 1 : 0)),
        [LevelGodTab] = InLobby(_ => Lobby.LevelGodTab()),
        [PVPTab] = InLobby(c => Lobby.PVPTab() == c.Param1),
        [GameEnd] = InBattle((battle, _) => battle.GameEnd),
        [GamePlayMe] = InBattle((battle, _) => battle.GamePlayMe),
        [PhaseAndRound] = (_, c) => Battle is not { } battle || IsAnyOr(c.Param1, battle.GamePhase) && IsAnyOr(c.Param2, battle.GameRound),
        [TurnAndRound] = InBattle((battle, c) => (c.Param1, c.Param2) == (battle.GameRound, battle.GameTurnState)),
        [BossAppear] = InBattle((battle, _) => battle.IsBossPhase),
        [HeroAppear] = InBattle((battle, c) => battle.IsPlayersTurn && c.Param1 == battle.CurrentActorId()),
        [GameRoundOnly] = (id, _) => Battle is { } battle && battle.IntroRound(id) != battle.GameRound,
        [CardInfo_Tab] = InLobby(c => Lobby.CardInfoOpenTabIndex() == c.Param1),
        [CollideSame] = InBattle((battle, _) => battle.GameFSkill),
        [CollideDiff] = InBattle((battle, c) => battle.GameDiffType != -1 && battle.GameDiffType == c.Param1),
        [CollideWeakPoint] = InBattle((battle, _) => battle.GameWeakPoint),
        [GuildLevel] = InLobby(c => NGlobal.MGame.GuildPackage.MyGuildInfo is { } guild && guild.GuildLv >= c.Param1),
        [RebornOpen] = (_, _) => NGlobal.SysConfig.GetBoolValue("is_open_reborn"),
        [ChangeName] = InLobby(_ => NGlobal.MGame.IsChangeName < 1),
        [BuildingIsComplete] = InLobby(c => Lobby.BuildingIsComplete(c.Param1)),
        [BuildingIsProduceing] = InLobby(c => Lobby.BuildingIsProduceing(c.Param1)),
        [BuildingIsUnLock] = InLobby(c => Lobby.BuildingIsUnLock(c.Param1)),
        [GetSelectActorActive] = (_, _) => NContainerLobby.Instance is not { LoadFinish: true } lobby || !lobby.GetSelectActorActive(),
        [StormMenuIsShow] = InLobby(c => Lobby.StormMenuIsShow(c.Param1)),
        [StormBuildType] = InLobby(c => Lobby.StormBuildType(c.Param1)),
        [AncientLevelIsOpen] = InLobby(c => Lobby.AncientLevelIsOpen(c.Param1)),
        [AncientBattle1Complete] = InLobby(c => Lobby.AncientBattle1Complete(c.Param1)),
        [AncientBattle2Complete] = InLobby(c => Lobby.AncientBattle2Complete(c.Param1)),
        [AncientBattleIsNewOpen] = InLobby(c => Lobby.AncientBattleIsNewOpen(c.Param1)),
        [AncientIsDifficultNewOpen] = InLobby(c => Lobby.AncientIsDifficultNewOpen(c.Param1)),
        [AncientBattle1Result] = InBattle((battle, c) => battle.AncientBattle1Result(c.Param1)),
        [AncientBattle2Result] = InBattle((battle, c) => battle.AncientBattle2Result(c.Param1)),
        [isCanSD] = InLobby(_ => Lobby.IsOpenGetEquipWay()),
        [HeroBelowQuality] = (_, c) => !Heroes.IsOwnedCard(c.Param1, quality: c.Param2),
        [LottoRmbFree] = InLobby(_ => NGlobal.MGame.LottoPackage.IsRmbFree()),
        [NothingLearnt] = (_, _) => !Heroes.HasLearnt(),
        [NoSkillReady] = InBattle((_, _) => NGlobal.MPhase.ActiveActor?.CanSkill() != true),
    };

    private static NContainerGame? Battle => NContainerGame.Instance;
    /// <summary>
    /// Relies on InLobby having found the lobby first; a test outside that wrapper must check the
    /// instance itself, as GetSelectActorActive does.
    /// </summary>
    private static NContainerLobby Lobby => NContainerLobby.Instance!;
    private static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;

    /// <summary>Nobody can tell whether an unknown condition holds, so its step never shows.</summary>
    public static bool CheckCondition(int introId, SIntroCondData condition) =>
        condition.CondtionType == None || m_map.TryGetValue(condition.CondtionType, out var holds) && holds(introId, condition);

    /// <summary>
    /// A lobby that is still loading counts as absent, so the inner test isn't run and the
    /// condition fails until LoadFinish is set.
    /// </summary>
    private static Func<int, SIntroCondData, bool> InLobby(Func<SIntroCondData, bool> holds) =>
        (_, condition) => NContainerLobby.Instance is { LoadFinish: true } && holds(condition);

    /// <summary>
    /// Reads the battle once and hands it on, so the inner test gets one that isn't null.
    /// </summary>
    private static Func<int, SIntroCondData, bool> InBattle(Func<NContainerGame, SIntroCondData, bool> holds) =>
        (_, condition) => Battle is { } battle && holds(battle, condition);

    /// <summary>
    /// Only -1 matches everything; 0 is compared like any other number. PhaseAndRound with -1 and 2
    /// therefore holds in every phase of round 2.
    /// </summary>
    private static bool IsAnyOr(int wanted, int actual) => wanted == -1 || wanted == actual;

    /// <summary>
    /// A missing team counts as an empty one: SelectActorAppoint then holds for any hero, and
    /// SelectActorAuto holds as long as the player owns one.
    /// </summary>
    private static int[] TeamOf(SIntroCondData condition) => NGlobal.MGame.SelectIdsByTeamIndex(condition.Param1) ?? [];

    /// <summary>
    /// Param1 is the hero whose turn it must be and Param2 the phase, each with -1 for any.
    /// </summary>
    private static bool HasReadySkill(NContainerGame battle, SIntroCondData condition)
    {
        int current = battle.CurrentActorId();
        // GameDiffType must be -1, the value that CollideDiff rules out, so the two conditions
        // can't hold together. The cooldown is asked for last, only when turn, hero and phase fit.
        return battle.GameDiffType == -1 && battle.IsPlayersTurn
            && IsAnyOr(condition.Param1, current) && IsAnyOr(condition.Param2, battle.GamePhase)
            && battle.ActorSkillCdEmpty(current);
    }
}
