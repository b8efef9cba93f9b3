namespace Client.Features;

/// <summary>The conditions that steps can have besides the player's level and progress, by their numbers in the table.</summary>
internal static class NIntroCondition
{
    /// <summary>A hero is in the team; a skill can be raised. Their steps point at these.</summary>
    public const int HeroChosen = 17;
    public const int SkillCanRise = 20;

    private const int TeamSize = 4;
    private const int GearTab = 0;
    private const int SkillTab = 2;

    private static readonly Dictionary<int, Func<int, SIntroCondData, bool>> m_map = new()
    {
        [1] = InLobby(_ => Lobby.LobbyMenuCanClick()),
        [2] = InLobby(_ => Lobby.CardInfoOpenTabIndex() == SkillTab),
        [3] = InLobby(_ => Lobby.ProfitWin()),
        [4] = InLobby(_ => Lobby.ProfitFailure()),
        [5] = InLobby(c => Heroes.CardCanAddSkill(c.Param1)),
        [6] = InBattle((_, _) => NGlobal.MPhase.PropAppear),
        [7] = InBattle((_, c) => NGlobal.MGame.SelectLevelID == c.Param1),
        [8] = InBattle((battle, c) => battle.GameResult == (c.Param1 == 1)),
        [9] = InLobby(_ => NGlobal.MGame.StuffInfoPackage.ExpStuffId() != 0),
        [10] = (_, c) => (int)NGlobal.MGame.SelectLevelType == c.Param1,
        [11] = InLobby(_ => Lobby.CardInfoOpenTabIndex() == GearTab),
        [12] = InLobby(_ => Lobby.CardCanQualityUp()),
        [13] = InLobby(_ => Lobby.CardCanStarUp()),
        [14] = InLobby(c => NGlobal.FunctionList.IsOpenByFunctionType(c.Param1)),
        [15] = InBattle(SkillCdEmpty),
        [16] = InLobby(_ => !NViewContainerBase.Instance!.IsWaitting()),
        [HeroChosen] = InLobby(c => !TeamOf(c).Contains(c.Param2)),
        [18] = InLobby(c => TeamOf(c).Count(id => id != 0) is var chosen && chosen < TeamSize && chosen != Heroes.GetOwnedCardCount()),
        [19] = InLobby(_ => Lobby.CardCanEquip()),
        [SkillCanRise] = InLobby(c => Lobby.CardCanAddSkillSlot(c.Param1)),
        [21] = InLobby(_ => !Lobby.QualityOrStarStatus),
        [22] = InLobby(c => Heroes.GetOwnedCardInfo(c.Param1) is { } hero && Heroes.CheckCardEquipItemPoint(hero) && !Heroes.CardCanQualityUp(c.Param1)),
        [23] = InLobby(c => Heroes.CardCanQualityUp(c.Param1)),
        [24] = InBattle((_, c) => NGlobal.MGame.AutoAttack == (c.Param1 == 1)),
        [25] = InLobby(_ => NViewContainerBase.Instance!.TopViewName() == "UILuaGodRoad"),
        [26] = InLobby(c => Lobby.PVPTab() == c.Param1),
        [27] = InBattle((battle, _) => battle.GameEnd),
        [28] = InBattle((battle, _) => battle.GamePlayMe),
        [29] = (_, c) => Battle is not { } battle || IsAnyOr(c.Param1, battle.GamePhase) && IsAnyOr(c.Param2, battle.GameRound),
        [30] = InBattle((battle, c) => (c.Param1, c.Param2) == (battle.GameRound, battle.GameTurnState)),
        [31] = InBattle((battle, _) => battle.IsBossPhase),
        [32] = InBattle((battle, c) => battle.IsPlayersTurn && c.Param1 == battle.CurrentActorId()),
        [33] = (id, _) => Battle is { } battle && battle.IntroRound(id) != battle.GameRound,
        [34] = InLobby(c => Lobby.CardInfoOpenTabIndex() == c.Param1),
        [50] = InBattle((battle, _) => battle.GameFSkill),
        [51] = InBattle((battle, c) => battle.GameDiffType != -1 && battle.GameDiffType == c.Param1),
        [52] = InBattle((battle, _) => battle.GameWeakPoint),
        [53] = InLobby(c => NGlobal.MGame.GuildPackage.MyGuildInfo is { } guild && guild.GuildLv >= c.Param1),
        [54] = (_, _) => NGlobal.SysConfig.GetBoolValue("is_open_reborn"),
        [55] = InLobby(_ => NGlobal.MGame.IsChangeName < 1),
        [56] = InLobby(c => Lobby.BuildingIsComplete(c.Param1)),
        [57] = InLobby(c => Lobby.BuildingIsProduceing(c.Param1)),
        [58] = InLobby(c => Lobby.BuildingIsUnLock(c.Param1)),
        [59] = (_, _) => NContainerLobby.Instance is not { LoadFinish: true } lobby || !lobby.GetSelectActorActive(),
        [60] = InLobby(c => Lobby.StormMenuIsShow(c.Param1)),
        [61] = InLobby(c => Lobby.StormBuildType(c.Param1)),
        [62] = InLobby(c => Lobby.AncientLevelIsOpen(c.Param1)),
        [63] = InLobby(c => Lobby.AncientBattle1Complete(c.Param1)),
        [64] = InLobby(c => Lobby.AncientBattle2Complete(c.Param1)),
        [65] = InLobby(c => Lobby.AncientBattleIsNewOpen(c.Param1)),
        [66] = InLobby(c => Lobby.AncientIsDifficultNewOpen(c.Param1)),
        [67] = InBattle((battle, c) => battle.AncientBattle1Result(c.Param1)),
        [68] = InBattle((battle, c) => battle.AncientBattle2Result(c.Param1)),
        [69] = InLobby(_ => Lobby.IsOpenGetEquipWay()),
        [70] = (_, c) => !Heroes.IsOwnedCard(c.Param1, quality: c.Param2),
        [71] = InLobby(_ => NGlobal.MGame.LottoPackage.IsRmbFree()),
        [72] = (_, _) => !Heroes.HasLearnt(),
    };

    private static NContainerGame? Battle => NContainerGame.Instance;
    private static NContainerLobby Lobby => NContainerLobby.Instance!;
    private static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;

    /// <summary>Nobody can tell whether an unknown condition holds, so its step never shows.</summary>
    public static bool CheckCondition(int introId, SIntroCondData condition) =>
        condition.CondtionType == 0 || m_map.TryGetValue(condition.CondtionType, out var holds) && holds(introId, condition);

    private static Func<int, SIntroCondData, bool> InLobby(Func<SIntroCondData, bool> holds) =>
        (_, condition) => NContainerLobby.Instance is { LoadFinish: true } && holds(condition);

    private static Func<int, SIntroCondData, bool> InBattle(Func<NContainerGame, SIntroCondData, bool> holds) =>
        (_, condition) => Battle is { } battle && holds(battle, condition);

    private static bool IsAnyOr(int wanted, int actual) => wanted == -1 || wanted == actual;

    private static int[] TeamOf(SIntroCondData condition) => NGlobal.MGame.SelectIdsByTeamIndex(condition.Param1) ?? [];

    private static bool SkillCdEmpty(NContainerGame battle, SIntroCondData condition)
    {
        int current = battle.CurrentActorId();
        return battle.GameDiffType == -1 && battle.IsPlayersTurn
            && IsAnyOr(condition.Param1, current) && IsAnyOr(condition.Param2, battle.GamePhase)
            && battle.ActorSkillCdEmpty(current);
    }
}
