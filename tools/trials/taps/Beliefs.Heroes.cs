/*
 * Pairs the client's heroes, beasts, weapons, treasures, talents, runes and teams with the
 * server's. Each helper turns both sides into the same keys and values, so a field added for one
 * side needs its partner on the other. What may rightly differ is taken out first: strength while
 * in a guild, details that the client hasn't fetched, beasts at full health and weapons that never
 * grew. Some server readers look at the client's Game too, to learn whether there is anything to
 * compare yet.
 */
using Client.Features;
using Client.Game;
using Protocol;
using Server;

namespace Trials;

internal static partial class Beliefs
{
    /// <summary>
    /// Both readers of "teams" walk this list, so their dictionaries have the same keys. A team
    /// added here must be known to GetPlayerTeam and to TeamRequests.Saved.
    /// </summary>
    private static readonly PlayerTeamIndex[] Teams =
        [PlayerTeamIndex.PlayerTeam_Pve, PlayerTeamIndex.PlayerTeam_DEMON_TOWER, PlayerTeamIndex.PlayerTeam_GodRoad, PlayerTeamIndex.PlayerTeam_Cloister];

    /// <summary>
    /// Call.Card turns a server hero or beast into the client's own message type, which lets one
    /// Outline serve both sides. Outline looks at the client's guild and loading flags whichever
    /// side it describes, so both sides get the same zeros in those places. The server gives null
    /// for beasts until the client has loaded them, and null for a team that the client doesn't
    /// have.
    /// </summary>
    private static Belief[] Heroes =>
    [
        new("heroes", static game => game.CardInfoPackage.GetOwnedCards().ToDictionary(static hero => hero.ActorId, Outline),
            static server => server.Call.Player.Heroes.ToDictionary(static hero => hero.Kind, hero => Outline(server.Call.Card(hero)))),
        new("beasts", static game => (game.ShenShouPackage.GetOwnedShenShouInfos() ?? []).ToDictionary(static beast => beast.ShenshouId, Outline),
            static server => Game.ShenShouPackage.isLoad ? server.Call.Player.Beasts.ToDictionary(static beast => beast.Kind, beast => Outline(server.Call.Card(beast))) : null),
        new("weapons", static game => game.CardInfoPackage.GetOwnedCards().ToDictionary(static hero => hero.ActorId, static hero => Weapons(hero.ActorId)),
            static server => server.Ask(Rpcs.PlayerRankToNineteen, new()).ActorWeaponInfo.Infos.ToDictionary(static hero => hero.ActorId, Weapons)),
        new("treasures", static game => game.TreasureInfoPackage.TreasureInfoResponseDic.Values, static server => server.Ask(Rpcs.OpenTreasurePage, new()).TreasureInfoList),
        new("talents", static game => Talents([.. Tree(game, ETalentSubType.TALENT_ATTACK), .. Tree(game, ETalentSubType.TALENT_DEFEND)]),
            static server => Talents(server.Call.AllTalents().TalentInfo.Info)),
        new("runes", static game => Runes(game.CardInfoPackage.GetOwnedCards(), game.RunePackage), static server => server.Call.AllRunes().SyncPlayerRuneMsg.ToDictionary(
            static worn => (worn.OwnerCardId, worn.SlotQuality, worn.SlotSeq), static worn => (worn.RuneStuffInfo.ItemId, worn.RuneStuffInfo.Rank, worn.RuneStuffInfo.Exp))),
        new("teams", static _ => Teams.ToDictionary(static team => team, Team),
            static server => Teams.ToDictionary(static team => team, team => Team(team) is null ? null : TeamRequests.Saved(server.Call.Player, team))),
    ];

    /// <summary>The members of a guild make each other's heroes stronger at any time.</summary>
    private static object Outline(OwnedCardInfo hero) => new[]
    {
        hero.Id, hero.Level, hero.Exp, hero.Star, hero.Quality, hero.SkinId, hero.Skill1Level, hero.Skill2Level, hero.Skill3Level, hero.Skill4Level,
        Game.playerInfo.GuildId == 0 ? hero.FightNum : 0, Game.CardInfoPackage.isGetAllCardInfo ? Details(hero) : 0,
    };

    /// <summary>Whether it may fight the guild's boss is only asked for before it does, and not everybody says of a beast that it is well.</summary>
    private static OwnedShenShouInfo Outline(OwnedShenShouInfo beast)
    {
        // The steps below change the message, so they work on a copy; otherwise the client's own
        // beast would lose these fields.
        beast = beast.Clone();
        beast.ClearCanJoinGuildBoss();
        // The matches are copied to an array first, so that removing them doesn't disturb the
        // enumeration. Afterwards a beast with an entry of rate 1 and a beast without an entry
        // look the same.
        foreach (var well in beast.HpRate.Where(static rate => rate.HpRate == 1).ToArray())
            beast.HpRate.Remove(well);
        return beast;
    }

    /// <summary>
    /// Outline calls this only once isGetAllCardInfo is set, and puts 0 in its place before that.
    /// </summary>
    private static object Details(OwnedCardInfo hero) => new object?[]
    {
        hero.EquipedItemSeq, hero.Avatar, hero.SkinIdList, hero.ExtraProperty1Level, hero.ExtraProperty2Level, hero.ExtraProperty3Level, hero.OwnedCardInfoHpMp,
    };

    /// <summary>
    /// The order of the kinds must be that of the other Weapons, as only the position tells which
    /// weapon is which. A weapon that doesn't exist becomes null, and Grown makes null of one that
    /// never grew, so the two count as equal. The sequence is lazy: the package is read when
    /// somebody walks the result.
    /// </summary>
    private static object Weapons(int hero) => new[] { WeaponType.SpecialWeapon, WeaponType.HolyStone, WeaponType.HolyRing }
        .Select(kind => Game.WeaponPackage.IsExistInfo(hero, kind) ? Game.WeaponPackage.GetInfoByActorIdAndType(hero, kind) : null).Select(Grown);

    /// <summary>
    /// A weapon of Rank 1 with Exp 0 and Star 0 comes out as null, while Rank 1 with Star 2 is kept
    /// whole.
    /// </summary>
    private static object Weapons(ActorWeaponInfo hero) => new[] { hero.SepcialWeapon, hero.HolyStone, hero.HolyRing }.Select(Grown);

    /// <summary>Nobody keeps weapons that are as they come from the smith.</summary>
    private static WeaponItem? Grown(WeaponItem? weapon) => weapon is { Rank: > 1 } or { Exp: > 0 } or { Star: > 0 } ? weapon : null;

    /// <summary>
    /// Gives one tree at a time; the client's reader joins attack and defend because the server's
    /// list isn't parted by tree.
    /// </summary>
    private static List<PlayerTalentInfo0> Tree(NManagerGame game, ETalentSubType tree) => game.TalentPackage.GetAllPlayerTalentInfoByType((int)tree);

    /// <summary>
    /// Keyed by id, so the order of the talents doesn't matter. An id that came twice would throw,
    /// so the two trees joined by the client's reader must not overlap.
    /// </summary>
    private static object Talents(IEnumerable<PlayerTalentInfo0> talents) => talents.ToDictionary(static talent => talent.SysTalentId);

    /// <summary>
    /// Asks for each place of each line of each hero and drops the empty ones, which have no rune
    /// or an ItemId of 0. Places count from 1 up to and including SlotsPerLine. Key and value are
    /// tuples in the same order as those the server's reader builds from OwnerCardId, SlotQuality
    /// and SlotSeq.
    /// </summary>
    private static object Runes(IEnumerable<OwnedCardInfo> heroes, NDataRunePackage runes) => (
        from hero in heroes
        from line in runes.QualityLineToUnlockQuality.Keys
        from place in Enumerable.Range(1, NDataRunePackage.SlotsPerLine)
        let rune = runes.GetRuneInfo(hero.ActorId, line, place)
        where rune is { ItemId: > 0 }
        select (Place: (hero.ActorId, line, place), Rune: (rune.ItemId, rune.Rank, rune.TotalExp))).ToDictionary(static worn => worn.Place, static worn => worn.Rune);

    /// <summary>Asking for a team makes it the present one.</summary>
    private static PlayerTeamResponse? Team(PlayerTeamIndex index)
    {
        // Has to be read before the next call, which overwrites it.
        var present = Game.nowPlayerTeam;
        var team = Game.GetPlayerTeam(index);
        // Without this, walking Teams would leave the player with the cloister's team, the last of
        // the list, as the present one.
        Game.nowPlayerTeam = present;
        return team;
    }
}
