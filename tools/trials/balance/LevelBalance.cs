/*
 * Fights each wanted level with the usual heroes of growth and prints one line for it. Levels
 * picks the maps, Fight has Challenge run the battles, and Record turns a map and a team into the
 * battle's data, for HeroTable too.
 */
using Protocol;

namespace Trials;

/// <summary>Tells of levels what they ask for, and what they need.</summary>
internal sealed class LevelBalance(Growth growth)
{
    public static LevelSceneData Record(NMapInfo map, List<OwnedCardInfo> team) => new()
    {
        levelid = map.ID,
        gameType = DemoBattles.TypeOf((LevelType)map.type),
        Rules = new(map.ID, (LevelType)map.type, (int)TeamOf((LevelType)map.type), HaveShenShou: false),
        playerCardInfo = team,
    };

    /// <param name="wanted">Kinds of levels, or single ones by their ids.</param>
    public void Levels(int[] wanted)
    {
        // A number counts as a type and as an id alike, so one that is both brings in both.
        foreach (var map in NGlobal.MapInfoList.ElementList.Where(map => wanted.Contains(map.type) || wanted.Contains(map.ID)))
        {
            int needed = Challenge.LeastPower(power => Fight(map, power));
            // Lost battles count in these averages with a Left of zero or less, so "keeps" can
            // fall below 0%.
            var asked = Fight(map, map.Recommemd_fight_num);
            string atBoss = map.monsterBoss is [_, ..] ? $"{asked.Average(static one => one.AtBoss):0} of them at the boss, " : "";
            Console.WriteLine($"{map.ID} type {map.type,2} from level {map.rankLimit,2} asks for {map.Recommemd_fight_num,5}, is won with {needed,5}, "
                + $"keeps {asked.Average(static one => one.Left),5:0%}, takes {asked.Average(static one => one.Launches):0} launches, "
                + $"{atBoss}{asked.Average(static one => one.Minutes):0.0} minutes");
        }
    }

    private static PlayerTeamIndex TeamOf(LevelType level) => level == LevelType.ELTYPE_DEMON ? PlayerTeamIndex.PlayerTeam_DEMON_TOWER : PlayerTeamIndex.PlayerTeam_Pve;

    /// <summary>
    /// The argument is ignored: a run's battles all start from equal records.
    /// </summary>
    private List<Outcome> Fight(NMapInfo map, double power) => Challenge.Fight(_ => Record(map, growth.UsualTeam(power)));
}
