/*
 * Keeps the player's armies by number and works out how strong armies are. TakeArmies fills the
 * dictionary; fights, arrangements and recalls then change single armies through ChangeArmy, which
 * stores a changed copy and reports whether the army was known. Only if it was does the caller add
 * score or broadcast. Strength is the sum of the heroes' numbers raised by a bonus for the VIP
 * level, and a revived army gets its full strength back from that same sum.
 */
using static Protocol.GuildBattleArmyState;

namespace Client.Features;

/// <summary>The player's armies, and how strong armies are.</summary>
public sealed partial class NDataFightPlayerPackage
{
    /// <summary>
    /// Sent with the army's number after a fight, and without one after arrangements, recalls and a
    /// new set of armies, so listeners must cope with both.
    /// </summary>
    private const string ArmyChange = "_guildBattleSelfArmyInfoChange";

    public List<GuildBattleOneArmyInfo> GetSelfArmyInfo() => [.. m_selfArmyInfoDic.Values];

    public GuildBattleOneArmyInfo? GetSelfOneArmyInfo(int armyId) => m_selfArmyInfoDic.GetValueOrDefault(armyId);

    public List<GuildBattleOneArmyInfo> GetSelfAttackableArmyInfo() => [.. m_selfArmyInfoDic.Values.Where(static army => army.State == IDLE)];

    public bool IsSelfHaveAttackableArmy() => m_selfArmyInfoDic.Values.Any(static army => army.State == IDLE);

    /// <summary>
    /// HasPointId keeps out armies for which no fort was ever set, whose PointId would only be a
    /// default value.
    /// </summary>
    public bool IsSelfHaveGarrisonInPoint(int pointId) => m_selfArmyInfoDic.Values.Any(army => army.HasPointId && army.PointId == pointId);

    /// <summary>
    /// Without an army or without heroes the list is empty, so the strength worked out from it is
    /// 0.
    /// </summary>
    public static List<GuildBattleOneArmyHeroInfo> GetOneArmyHeroInfo(GuildBattleOneArmyInfo? armyInfo) => [.. armyInfo?.AllHeroInfo?.HeroInfo ?? []];

    public static int GetTeamNumber(GuildBattleOneArmyInfo armyInfo) => armyInfo.Number;

    public static int GetTeamCurrentFightNumber(GuildBattleOneArmyInfo armyInfo) => armyInfo.CurrentFightNum;

    public static GuildBattleArmyState GetGuildBattleArmyState(GuildBattleOneArmyInfo armyInfo) => armyInfo.State;

    /// <summary>In seconds of the server's time.</summary>
    public static long GetGuildBattleArmyRevivalTime(GuildBattleOneArmyInfo armyInfo) => armyInfo.RecoverTime;

    public static int GetGuildBattleArmyGarrisonPointId(GuildBattleOneArmyInfo armyInfo) => armyInfo.PointId;

    /// <summary>How strong an army is when it is whole.</summary>
    public double GetTeamFightNumber(GuildBattleOneArmyInfo? armyInfo, int vipLevel) =>
        GetOneArmyHeroInfo(armyInfo).Sum(static hero => (double)hero.FightNum) * (1 + GetFightNumberAddition(vipLevel));

    public double GetAllTeamFightNumber(int vipLevel) => m_selfArmyInfoDic.Values.Sum(army => GetTeamFightNumber(army, vipLevel));

    /// <summary>
    /// Turns percent into a fraction: 25 gives 0.25, so heroes of 1000 and 2000 make 3000 * 1.25 =
    /// 3750. The divisor has to be 100.0, since whole numbers would cut 25 / 100 down to 0.
    /// </summary>
    public static double GetFightNumberAddition(int vipLevel) => Privilege(vipLevel, EVipType.GuildWar_BattleForce_Addition) / 100.0;

    public static int GetMoveSpeed(int vipLevel) => Privilege(vipLevel, EVipType.GuildWar_MoveSpeed);

    /// <summary>Not the real strength but a number by chance, for rows that only need one to look at.</summary>
    public static int GetTotalFightingPower(UniqueUserInfo? userinfo) => Random.Shared.Next(10_000);

    public void OnFight(GuildBattleEventFight fightEvent)
    {
        // The player may be on either side of the fight; if he is on neither, the event doesn't
        // concern his armies.
        bool attacks = fightEvent.ChallengerInfo?.UserId == m_selfUserId;
        if (!attacks && fightEvent.DefenderInfo?.UserId != m_selfUserId)
            return;

        // True if the player is on the side that won: as challenger when the challenger wins, as
        // defender when he doesn't. Both false gives true, which is a defence that held.
        bool won = fightEvent.IsChallengerWin == attacks;
        int number = attacks ? fightEvent.ChallengerArmyId : fightEvent.DefenderArmyId;
        if (!ChangeArmy(number, army =>
        {
            // RemainFightNum is what the winner has left; the loser has nothing.
            army.CurrentFightNum = won ? fightEvent.RemainFightNum : 0;
            if (!won)
            {
                (army.State, army.DeadTime, army.RecoverTime) = (DEATH, fightEvent.DeadTime, fightEvent.RecoverTime);
                // A beaten defender has lost his place in the fort, while a beaten attacker keeps
                // the PointId he had.
                if (!attacks)
                    army.PointId = -1;
            }
            else if (attacks && fightEvent.IsChangePointState)
            {
                (army.State, army.PointId) = (GARRISON, fightEvent.PointId);
            }
        }))
            return;

        // Reached only if the army is known. Losing has an entry of its own in the configuration,
        // so both outcomes go through here; the cast to int drops any fraction.
        OnScoreAdd((int)(float)NGlobal.SysGuildBattleConfigList.GetValueBykey(won ? "fight_success_gain_person_score" : "fight_fail_gain_person_score"));
        NForestRoot.Broadcast(ArmyChange, number);
    }

    public void OnArrange(GuildBattleEventArrange response)
    {
        if (IsMe(response.UserInfo) && ChangeArmy(response.ArmyId, army => (army.State, army.PointId) = (GARRISON, response.PointId)))
            NForestRoot.Broadcast(ArmyChange);
    }

    public void OnRecall(GuildBattleEventRecallArmy response)
    {
        if (IsMe(response.UserInfo) && ChangeArmy(response.ArmyId, static army => army.State = IDLE))
            NForestRoot.Broadcast(ArmyChange);
    }

    /// <summary>The time of a beaten army is up.</summary>
    public void SetSelfOneArmyRevive(int teamNumber)
    {
        // Does nothing unless the army is still beaten, so a late or repeated call can't fill up
        // an army that is already back.
        if (GetSelfOneArmyInfo(teamNumber) is { State: DEATH } army)
            m_selfArmyInfoDic[teamNumber] = Revived(army, SelfVipLevel);
    }

    public void SetOtherOneArmyRevive(int teamNumber)
    {
        // The other player's armies are a list, so the place has to be found by number; FindIndex
        // gives -1 if no beaten army has it.
        int place = OtherArmyInfo.FindIndex(army => army.Number == teamNumber && army.State == DEATH);
        if (place < 0)
            Log.Warning($"the other player armys has no team{teamNumber}");
        else
            OtherArmyInfo[place] = Revived(OtherArmyInfo[place], OtherUniqueUserInfo?.VipLevel ?? 0);
    }

    public void OnTestDead()
    {
        // Runs over a copy of the numbers, because ChangeArmy writes to the dictionary and
        // listeners are called inside the loop.
        foreach (int number in m_selfArmyInfoDic.Keys.ToArray())
        {
            ChangeArmy(number, static army => (army.State, army.CurrentFightNum, army.DeadTime, army.RecoverTime) = (DEATH, 0, 1, 20));
            NForestRoot.Broadcast(ArmyChange, number);
        }
    }

    /// <summary>
    /// The strength is rounded down to a whole number: 3750.9 gives 3750. PointId 0 takes the army
    /// out of any fort it was noted for.
    /// </summary>
    private GuildBattleOneArmyInfo Revived(GuildBattleOneArmyInfo army, int vipLevel) => army.With(back =>
        (back.State, back.PointId, back.CurrentFightNum) = (IDLE, 0, (int)GetTeamFightNumber(army, vipLevel)));

    private void TakeArmies(GuildBattleOneUserAllArmyInfo? armies)
    {
        // Emptied first, so armies missing from the new set are gone; null leaves the player
        // without armies. If a number comes twice, the later army stays.
        m_selfArmyInfoDic.Clear();
        foreach (var army in armies?.ArmyInfo ?? [])
            m_selfArmyInfoDic[army.Number] = army;
    }

    private bool ChangeArmy(int number, Action<GuildBattleOneArmyInfo> change)
    {
        // For an unknown number the change isn't run at all, and false tells the caller to send no
        // notice.
        if (!m_selfArmyInfoDic.TryGetValue(number, out var army))
            return false;

        m_selfArmyInfoDic[number] = army.With(change);
        return true;
    }

    /// <summary>
    /// For null the first comparison is already false, so the zone is never read from it.
    /// </summary>
    private bool IsMe(UniqueUserInfo? user) => user?.UserId == m_selfUserId && user.ZoneId == m_selfZoneId;

    private static int Privilege(int vipLevel, EVipType what) => NGlobal.VipFunctionList.VipFunction(vipLevel, (int)what)?.Count1 ?? 0;
}
