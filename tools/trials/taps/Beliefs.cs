/*
 * Gathers the entries that compare client and server into one list and holds those for the
 * player's own counts and for news. An entry's first reader gets the client's game and its second
 * the server's truth; neither runs when the list is built, only when the entry is used. Hearts and
 * skill points need more than a stored number, since they grow with time, so the client's value is
 * worked out for the present moment before it is compared.
 */
using Client.Config;
using Client.Core;
using Client.Game;
using Protocol;
using Server;

namespace Trials;

/// <summary>All that client and server both keep; a line is all that a new count needs. What the client hasn't loaded yet is compared with nothing.</summary>
internal static partial class Beliefs
{
    /// <summary>A first answer takes the server a moment, in which the game's time goes on quickly.</summary>
    private const int Slack = 10;

    /// <summary>
    /// Building this list only creates delegates. That matters because the order in which static
    /// fields of a partial class are set isn't fixed across its files: Teams and OfHeroes are read
    /// later, when a reader runs.
    /// </summary>
    public static readonly Belief[] All = [.. Player, .. Heroes, .. Modes, .. Goals, .. Offers, .. Company, .. News];

    /// <summary>
    /// The clock entry puts all its work on the server's side: the client says 0, and so does the
    /// server unless the gap is more than Slack. A gap of 10 gives 0, one of 11 gives 11, and -11
    /// stays -11, so the difference itself can be seen.
    /// </summary>
    private static Belief[] Player =>
    [
        new("seconds apart", static _ => 0, static server => server.Call.Now - Game.ServerTime() is var apart && Math.Abs(apart) > Slack ? apart : 0),
        new("midnight", static game => game.OverNightTimestamp, static server => (int)server.Call.Midnight),
        new("player", static game => game.playerInfo, static server => server.Call.Profile()),
        new("vip", static game => game.Vip, static server => server.Call.Vip()),
        new("hearts", Hearts, static server => server.Call.Player.Hearts.Points),
        new("hearts bought", static game => game.syncHeart.DailyCurrentCount, static server => server.Call.Player.Today.HeartsBought),
        new("hearts spent", static game => game.syncHeart.CostHearts, static server => server.Call.Player.Today.HeartsSpent),
        new("skill points", SkillPoints, static server => server.Call.Player.SkillPoints.Points),
        new("skill points bought", static game => game.syncSkill.DailyCurrentCount, static server => server.Call.Player.Today.SkillPointsBought),
        new("things", static game => game.StuffInfoPackage.GetStuffInfos().ToDictionary(static stack => stack.ItemId, static stack => stack.Count),
            static server => server.Call.Player.Items),
    ];

    /// <summary>
    /// The server's letters are cut to those the client holds, so a letter not yet fetched is no
    /// difference, but one that the server no longer has is. Both readers of the red points look at
    /// the client alone: what is shown against what would be shown after a fresh look.
    /// </summary>
    private static Belief[] News =>
    [
        new("new mail", static game => game.MailPackage.sync_isNewMail, static server => server.Call.Player.News().IsNewMail),
        new("friends", static game => game.FriendsPackage is var friends
                ? new[] { friends.IsHaveFriendApplication, friends.IsCanReceiveHeart, friends.IsCanReceiveGift, friends.IsHaveAskForGift } : null,
            static server => server.Call.Player.Circle is var circle
                ? new[] { circle.Asking.Count > 0, circle.Hearts.Count > 0, Waits(circle, isWish: false), Waits(circle, isWish: true) } : null),
        new("letters", static game => game.MailPackage.MailIds().Order(),
            static server => server.Call.Player.Letters.Select(static letter => letter.Id).Intersect(Game.MailPackage.MailIds()).Order()),
        new("red points", static _ => RedPoints.Shown(), static _ => RedPoints.Due()),
    ];

    /// <summary>
    /// For the helpers and the server's readers, which aren't handed the client's game.
    /// </summary>
    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>
    /// The stored Heart is only as fresh as the last sync, so PointsAt works out the present number
    /// from the time at which the hearts are full.
    /// </summary>
    private static object Hearts(NManagerGame game) =>
        game.syncHeart is var hearts ? Grown(hearts.Heart, hearts.MaxHeart, game.PointsAt(hearts.HeartFullTime, hearts.MaxHeart)) : 0;

    private static object SkillPoints(NManagerGame game)
    {
        var points = game.syncSkill;
        // Without such a VIP function the limit is 0, and Grown then returns the stored points for
        // any number from 0 up.
        int most = game.VipFunction(EVipType.Skill_10_TO_20)?.Count1 ?? 0;
        // With a limit of 10, a stored 12 stays 12, while a stored 4 is replaced by what NowValue
        // finds for this moment.
        return Grown(points.SkillPoint, most, game.syncSkillTimer.NowValue(points.SkillFullTime, points.CurrentTime, NConstValue.HeartCDSkillTime, most));
    }

    /// <summary>Points grow back, but more than enough stay as they are.</summary>
    private static int Grown(int last, int most, int now) => last >= most ? last : now;

    /// <summary>
    /// Gifts and wishes lie in the same list and are parted by IsWish; those already done don't
    /// count.
    /// </summary>
    private static bool Waits(Circle circle, bool isWish) => circle.Gifts.Exists(gift => gift.IsWish == isWish && !gift.Done);
}
