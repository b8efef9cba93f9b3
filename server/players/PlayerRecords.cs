/*
 * Turns the state of a call's player into the messages that the client takes over. Each method is
 * an extension that builds a new message from the player, the call's clock and limits, and the
 * game's tables. Gains joins several of them: the profile, the stacks from Changed, the cards from
 * NewCards, and the lists of new heroes and skins. It relies on Touched, NewHeroes and NewSkins,
 * which aren't stored with the player and so hold only what this request has put there. Build a
 * message after the request's last change, since the numbers are copied as they stand at that
 * moment.
 */
namespace Server;

/// <summary>A player's records as the client keeps them. It replaces each as a whole, so none may be sent half filled.</summary>
internal static class PlayerRecords
{
    /// <summary>
    /// Gold and diamonds have fields of their own, while the other moneys come from Coins, where a
    /// kind without an entry counts as 0. The diamonds of the day come from the day book that
    /// PayDiamonds fills: after paying 30 and then 20 today, this tells 50. Without a guild the
    /// name is empty, not null.
    /// </summary>
    public static PlayerInfo Profile(this Call call)
    {
        var player = call.Player;
        return new PlayerInfo
        {
            UserId = player.Id,
            NickName = player.Name,
            NickNameCount = player.TimesNamed,
            Icon = player.Icon,
            Iconkuang = player.Frame,
            Level = player.Level,
            Exp = player.Experience,
            Rmb = player.Diamonds,
            Gold = player.Gold,
            DayConsumeRmb = player.DiamondsSpent.On(call.Today),
            HistoryMaxTowerLayer = player.HighestStorey,
            GodRoadMaxLayers = call.HighestStop(player),
            GuildId = player.Guild,
            GuildName = call.Guilds.MineOrNone?.Name ?? "",
            GuildGold = player.Coins.GetValueOrDefault(CommonAwardType.GUILD_CURRENCY),
            CompetitionMaxRanking = Arena.Solo.Record(player).Best,
            APVPMaxRank = Arena.Trio.Record(player).Best,
            CompetitionGold = player.Coins.GetValueOrDefault(CommonAwardType.ARENA_CURRENCY),
            BecomeGold = player.Coins.GetValueOrDefault(CommonAwardType.BECOME_CURRENCY),
            GodGold = player.Coins.GetValueOrDefault(CommonAwardType.REMOTE_CURRENCY),
            DemonTowerGold = player.Coins.GetValueOrDefault(CommonAwardType.DEMON_TOWER_CURRENCY),
            ApvpGold = player.Coins.GetValueOrDefault(CommonAwardType.APVP_CURRENCY),
            GhostGold = player.Coins.GetValueOrDefault(CommonAwardType.GHOST_CURRENCY),
            TreasureGold = player.Coins.GetValueOrDefault(CommonAwardType.TREASURE_CURRENCY),
            CrossCornGold = player.Coins.GetValueOrDefault(CommonAwardType.CSPVP_GOLD_CURRENCY),
            PrimitiveGold = player.Coins.GetValueOrDefault(CommonAwardType.PRIMITIVE_CURRENCY),
        };
    }

    /// <summary>The player with what this request has changed, as most rewards are told.</summary>
    public static CommonRewardRes Gains(this Call call) => new()
    {
        PlayerInfo = call.Profile(),
        OwnedStuffInfo = { call.Changed() },
        OwnedCardInfo = { call.NewCards() },
        ShowNewCard = { call.Player.NewHeroes },
        PlayerGetActorSkinInfo = { call.Player.NewSkins },
    };

    /// <summary>
    /// A hero is matched by kind, not by id. An entry with stones stands for a hero who was there
    /// already, so it brings no card by itself; a new skin does, even for a hero owned long ago.
    /// Whoever meets both conditions still comes once. The query runs only when it is read, so it
    /// shows the lists as they are then.
    /// </summary>
    public static IEnumerable<OwnedCardInfo> NewCards(this Call call) =>
        call.Player.Heroes.Where(hero => call.Player.NewHeroes.Exists(news => news.ActorId == hero.Kind && news.StoneValue == 0)
            || call.Player.NewSkins.Exists(news => call.Player.SkinsOf(hero).Contains(news.SkinId))).Select(call.Card);

    /// <summary>What waits to be looked at.</summary>
    public static SyncPoint News(this Player player) => new()
    {
        IsNewMail = player.Letters.Exists(letter => !letter.Read),
        IsNewCompetition = Arena.Solo.Record(player).Attacked,
        IsNewApvp = Arena.Trio.Record(player).Attacked,
    };

    /// <summary>
    /// The hearts spent can also fall within a day: a lost battle that cost 6 gives 5 back through
    /// Lose, which leaves 1 as spent.
    /// </summary>
    public static SyncHeart Hearts(this Call call) => new()
    {
        Heart = call.Player.Hearts.Points,
        DailyCurrentCount = call.Player.Today.HeartsBought,
        CurrentTime = (int)call.Now,
        HeartFullTime = (int)call.HeartsFull,
        MaxHeart = call.MostHearts,
        CostHearts = call.Player.Today.HeartsSpent,
        ServerTimeZoneSeconds = call.ZoneSeconds,
    };

    /// <summary>
    /// Unlike the record of hearts, this one carries neither the maximum nor what was spent.
    /// </summary>
    public static SyncSkillPoint SkillPoints(this Call call) => new()
    {
        SkillPoint = call.Player.SkillPoints.Points,
        DailyCurrentCount = call.Player.Today.SkillPointsBought,
        CurrentTime = (int)call.Now,
        SkillFullTime = (int)call.SkillPointsFull,
    };

    /// <summary>Nothing in the demo takes courage, so there is always all of it.</summary>
    public static SyncCouragePoint Courage(this Call call) =>
        new() { CouragePoint = call.MostHearts, MaxCourage = call.MostHearts, CourageFullTime = (int)call.Now };

    /// <summary>A stack goes by the id of its item, since there is one of each.</summary>
    public static StuffInfo Stack(this Call call, int item) =>
        new() { Id = item, ItemId = item, Count = call.Player.Count(item), Type = call.Rules.Items[item].Number("TYPE") };

    /// <summary>The stacks that this request has changed, of things that the tables know.</summary>
    public static IEnumerable<StuffInfo> Changed(this Call call) => call.Player.Touched.Where(item => call.Rules.Items.Find(item) != null).Select(call.Stack);
}
