/*
 * Pairs what the client holds about the guild, hired heroes and contests with others with what the
 * server keeps, in the form that Audit flattens and compares. Each pair must give both sides the
 * same shape, since parts are matched by place or key. InGuild and Belief.Once first look for the
 * client's copy and give null on both sides while there is none, so an unseen page makes no
 * difference. Where others can change a list, the server's side starts from the entries that the
 * client has seen.
 */
using Client.Config;
using Client.Core;
using Client.Features;
using Client.Game;
using Client.Ui;
using Protocol;
using Server;

namespace Trials;

/// <summary>What others have a part in. They go on while nobody looks, so only what the player does is compared, and whom the player has seen.</summary>
internal static partial class Beliefs
{
    /// <summary>
    /// Lists are compared place by place, so those without a fixed order are sorted on both sides:
    /// 9, 4 and 4, 9 both become 4, 9. Somebody who joined after the player looked is left out, as
    /// the server is only asked about members that the client lists. A red packet that the server
    /// no longer has makes HasTaken null, and the client's own answer then counts for both. With no
    /// heroes lent on the client, the server's side is null too, so helpers it doesn't know of yet
    /// are no difference.
    /// </summary>
    private static Belief[] Company =>
    [
        InGuild("notice of the guild", static guild => Notice(guild.MyGuildInfo!), static (server, _) => Notice(GuildPage(server).GuildInfo)),
        InGuild("own role", static guild => guild.MyGuildRole, static (server, _) => (int)GuildPage(server).GuildRole),
        InGuild("members", static guild => guild.GuildMemberList.ToDictionary(static member => member.UserId, static member => member.GuildRole),
            static (server, guild) => guild.GuildMemberList.ToDictionary(static seen => seen.UserId, seen => server.Call.Guilds.Mine.Member(seen.UserId)?.Role)),
        InGuild("who wants to join", static guild => guild.ApplyMemberList.Select(static one => one.UserId),
            static (server, guild) => guild.ApplyMemberList.Select(static seen => seen.UserId).Where(id => server.Call.Guilds.Mine.Applicants.Exists(one => one.Id == id))),
        InGuild("members given to", static guild => guild.DonatedUserIdList.Order(), static (server, _) => server.Call.Player.Today.Guild.GivenTo.Order()),
        InGuild("gifts to the guild", static guild => guild.TodayHasDonateExpCount, static (server, _) => server.Call.Player.Today.Guild.Donations),
        InGuild("gifts for buffs", static guild => guild.GuildBufferPackage.GetDonateBuffExp(), static (server, _) => server.Call.Player.Today.Guild.Offered),
        InGuild("welfare", static guild => guild.CashaStep.Order(), static (server, _) => server.Call.Player.Today.Guild.Welfare.Order()),
        InGuild("red packets", static guild => guild.CanGetRedBagAwardList.Select(static packet => packet.Id).Where(guild.IsMyselfGetAward),
            static (server, guild) => guild.CanGetRedBagAwardList.Select(static packet => packet.Id).Where(id => HasTaken(server, id) ?? guild.IsMyselfGetAward(id))),
        InGuild("heroes lent", static guild => guild.MyMercenary.Select(static hero => hero.OwnedCardId),
            static (server, guild) => guild.MyMercenary.Count == 0 ? null : server.Call.Guilds.Me.Helpers.Select(static helper => helper.Hero)),
        Belief.Once("tries at the guild's boss", static _ => Boss, static boss => (boss.DailyCount, boss.DailyBuyCount),
            static (server, _) => server.Call.Player.Today.Guild is var today ? (today.Tries, today.TriesBought) : default),
        new("heroes hired today", static game => game.GuildPackage.TodayMercenaryCount, static server => server.Call.Player.Today.Guild.HeroesLent),
        Belief.Once("matches abroad", static _ => Open<ScoreGamePage>(), static page => new[] { page.score.Text, page.left.Text },
            static (server, _) => server.Ask(Rpcs.ScoreGameFindEnemies, new()) is var week
                ? new[] { week.MyCurScore.AsText(), NManagerLanguage.TextByKeyAndValue("abroad_left", week.FreeChallengeCount - week.TodayChallengeCount) } : null),
        Belief.Once("masters abroad", static game => game.MasterGame is { SelfRank: > 0 } page ? page : null,
            static page => new[] { page.SelfRank, page.TodayChallengeCount, page.BuyNumber, page.RefreshCount },
            static (server, _) => Arena.Masters.Day(server.Call.Player) is var day ? new[] { Arena.Masters.Enter(server.Call), day.Fights, day.Bought, day.Refreshed } : null),
        Belief.Once("battles with others", static game => game.MPVEPackage is { TodayOnlineCount: >= 0 } rooms ? rooms : null,
            static rooms => new object[] { rooms.TodayOnlineCount, rooms.MBecomeRewardList },
            static (server, _) => server.Ask(Rpcs.MBecomeRewardsList, new()) is var rooms ? new object[] { rooms.MBecomeCount, rooms.MBecomeReward } : null),
    ];

    /// <summary>
    /// Null until the client has a level id above zero for the guild's boss, which keeps
    /// Belief.Once from comparing tries before then.
    /// </summary>
    private static LevelData? Boss => Game.GuildPackage.GuildLevelPackage is { DataLevelId: > 0 } bosses ? bosses.GetLevelData(bosses.DataLevelId) : null;

    /// <summary>Something that the client knows since the player has seen the page of the present guild.</summary>
    private static Belief InGuild(string name, Func<NDataGuildPackage, object?> client, Func<Truth, NDataGuildPackage, object?> server) => Belief.Once(
        name, static game => game.GuildPackage is var guild && guild.MyGuildInfo?.Id == game.playerInfo.GuildId && guild.GetMyGuildMember() != null ? guild : null, client, server);

    /// <summary>
    /// The notice and the own role each ask anew, so neither relies on the other having been
    /// compared first.
    /// </summary>
    private static ShowGuildPageResponse GuildPage(Truth server) => server.Ask(Rpcs.ShowGuildPage, new());

    /// <summary>
    /// Client and server both go through here, which keeps the places equal. Audit names a part by
    /// its place, so a different RankLimit is told as "notice of the guild[5]"; a new field belongs
    /// at the end if those names are to stay.
    /// </summary>
    private static object Notice(GuildInfo guild) => new object[] { guild.Name, guild.Icon, guild.IconKuang, guild.Note, guild.GuildApplyType, guild.RankLimit };

    /// <summary>Nobody keeps an old packet.</summary>
    private static bool? HasTaken(Truth server, int packet) =>
        server.Call.Guilds.Mine.Packets.Find(one => one.Id == packet)?.Taken.Exists(static share => share.Member == Game.UserID);

    /// <summary>What the player looks at now.</summary>
    private static T? Open<T>() where T : Component => NViewContainerBase.Instance?.Node.GetAllBelow<T>().Find(static part => part.Node.ActiveInHierarchy);
}
