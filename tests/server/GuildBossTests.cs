/*
 * Tests the boss that a guild fights for a day. The leader chooses it with PublishGuildLevel; a
 * member then starts with GuildPveStart, reports damage with SyncGuildPveBlood and ends the fight
 * with GuildPveLevelClear, and a report without a start is refused. The wounds belong to the
 * guild, so members see each other's damage in BossHp. Whoever took part is paid by a letter,
 * found by GuildBosses.LetterText. The tests move the server's clock, because time decides both
 * how much damage is believed and when the day ends.
 */
using static Protocol.ErrorCode;

namespace Server.Tests;

/// <summary>What guilds fight together, a day at a time.</summary>
public sealed class GuildBossTests : IDisposable
{
    /// <summary>The first boss that a guild can choose.</summary>
    private const int First = 300901;

    private readonly TestServer _server = new(startLevel: 10);
    private readonly TestClient _player;

    public GuildBossTests() => _player = _server.LogIn("player");

    /// <summary>
    /// Reading this sends a request, so it shows the guild as it is now and may itself be the first
    /// request of a new day.
    /// </summary>
    private GuildInfo Guild => _player.Ask(Rpcs.ShowGuildPage, new()).GuildInfo;

    [Fact]
    public void A_boss_keeps_its_wounds_and_pays_whoever_took_part()
    {
        using var friend = _server.LogIn("friend");
        friend.JoinGuild(_player.FoundGuild("Hunters"));
        Assert.Equal(GUILD_NOT_HAVE_RIGHT, friend.Refusal(Rpcs.PublishGuildLevel, new() { PublishLevelId = First }));
        Assert.Equal(CLIENT_REQUEST_PARAM_ERROR, _player.Refusal(Rpcs.PublishGuildLevel, new() { PublishLevelId = First + 1 }));
        _player.Ask(Rpcs.PublishGuildLevel, new() { PublishLevelId = First });
        Assert.Equal(ILLEGAL_REQUEST, _player.Refusal(Rpcs.SyncGuildPveBlood, new() { Bossdamage = 1000 }));

        double whole = _player.Ask(Rpcs.GuildPveStart, new() { LevelId = First }).BossHp;
        // No time has passed since the start, so a blow of 1e300 isn't counted and the boss stays
        // whole. After 30 seconds 1000 is believed.
        Assert.Equal(whole, _player.Ask(Rpcs.SyncGuildPveBlood, new() { Bossdamage = 1e300 }).BossHp);
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        Assert.Equal(whole - 1000, _player.Ask(Rpcs.SyncGuildPveBlood, new() { Bossdamage = 1000 }).BossHp);
        Assert.Equal(whole - 1000, friend.Ask(Rpcs.GuildPveStart, new() { LevelId = First }).BossHp);
        _server.Clock.Pass(TimeSpan.FromMinutes(2));
        Assert.Equal(1, friend.Ask(Rpcs.GuildPveLevelClear, new() { LevelId = First }).LevelData.Star);
        Assert.Equal(GUILD_LEVEL_NOT_PUBLISH, _player.Refusal(Rpcs.GuildPveStart, new() { LevelId = First }));
        Assert.Equal(GUILD_LEVEL_NOT_PUBLISH, _player.Refusal(Rpcs.BuyGuildLevel, new()));

        var ranking = _player.Ask(Rpcs.ShowOutputRanking, new()).MemberOutputInfo;
        Assert.Equal([friend.Profile.UserId, _player.Profile.UserId], ranking.Select(member => member.UserId));
        // Shares may lose a little in rounding, so 99 will do.
        Assert.InRange(ranking.Sum(member => member.OutputPerCent), 99, 100);
        // A currency is written as kind and amount with a comma between: this is 240 of kind 5,
        // not five thousand.
        Assert.Contains(_player.Ask(Rpcs.ShowMail, new()).StaticMailContent, letter => letter.MailAttachment.Currency.Contains("5,240"));
    }

    [Fact]
    public void A_blow_at_a_boss_that_a_friend_has_just_killed_counts()
    {
        using var friend = _server.LogIn("friend");
        friend.JoinGuild(_player.FoundGuild("Hunters"));
        _player.Ask(Rpcs.PublishGuildLevel, new() { PublishLevelId = First });
        _player.Ask(Rpcs.GuildPveStart, new() { LevelId = First });
        friend.Ask(Rpcs.GuildPveStart, new() { LevelId = First });
        _server.Clock.Pass(TimeSpan.FromMinutes(2));
        friend.Ask(Rpcs.GuildPveLevelClear, new() { LevelId = First });
        // Read after the kill, so the last line shows that the late blow adds nothing to the
        // guild's score, though it earns a place in the ranking and a letter.
        int score = Guild.GuildScore;

        Assert.Equal(0, _player.Ask(Rpcs.SyncGuildPveBlood, new() { Bossdamage = 1000 }).BossHp);
        var ranking = _player.Ask(Rpcs.ShowOutputRanking, new()).MemberOutputInfo;
        Assert.Equal([friend.Profile.UserId, _player.Profile.UserId], ranking.Select(static member => member.UserId));
        Assert.InRange(ranking.Sum(static member => member.OutputPerCent), 99, 100);
        Assert.NotEmpty(_player.Letters(GuildBosses.LetterText));
        Assert.Equal(score, Guild.GuildScore);
    }

    [Fact]
    public void A_fight_against_the_boss_goes_on_past_midnight_though_another_one_has_come()
    {
        using var friend = _server.LogIn("friend");
        friend.JoinGuild(_player.FoundGuild("Night watch"));
        _player.Ask(Rpcs.PublishGuildLevel, new() { PublishLevelId = First });
        double whole = friend.Ask(Rpcs.GuildPveStart, new() { LevelId = First }).BossHp;
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        double left = friend.Ask(Rpcs.SyncGuildPveBlood, new() { Bossdamage = 1000 }).BossHp;
        _player.Ask(Rpcs.GuildPveStart, new() { LevelId = First });
        // Thirteen hours reach past midnight, for the test clock starts about noon. The player's
        // fight began before that, so it stays with the old boss, while a new one with the same id
        // is chosen beside it.
        _server.Clock.Pass(TimeSpan.FromHours(13));
        Assert.NotEmpty(friend.Letters(GuildBosses.LetterText));
        _player.Ask(Rpcs.PublishGuildLevel, new() { PublishLevelId = First });

        // The blow falls on the wounded old boss: whole less the friend's 1000 and these 500. Only
        // the next GuildPveStart turns to the new one, which is unhurt.
        Assert.Equal(left - 500, _player.Ask(Rpcs.SyncGuildPveBlood, new() { Bossdamage = 500 }).BossHp);
        Assert.Contains("5,240;", Reward());
        Assert.Equal(1, _player.Ask(Rpcs.GuildPveLevelClear, new() { LevelId = First }).LevelData.Star);
        Assert.Equal(whole, _player.Ask(Rpcs.GuildPveStart, new() { LevelId = First }).BossHp);
        Assert.Contains("5,300;", Reward());

        // Single holds before and after the kill: there is one letter, whose sum is 240 at first
        // and 300 once the boss is dead.
        string Reward() => Assert.Single(_player.Letters(GuildBosses.LetterText)).MailAttachment.Currency;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_reward_for_a_boss_isnt_lost_on_somebody_who_becomes_a_friend_or_logs_in_as_another_by_the_request_that_ends_the_day(bool logsIn)
    {
        using var friend = _server.LogIn("friend");
        _player.FoundGuild("Night watch");
        _player.Ask(Rpcs.PublishGuildLevel, new() { PublishLevelId = First });
        _player.Ask(Rpcs.GuildPveStart, new() { LevelId = First });
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        _player.Ask(Rpcs.SyncGuildPveBlood, new() { Bossdamage = 500 });
        _player.Ask(Rpcs.AddFriends, new() { FriendIds = { $"1_{friend.Identity.UserId}" } });

        _server.Clock.Pass(TimeSpan.FromHours(13));
        // Either request is the first after midnight and concerns two accounts, the player's and
        // another. What the end of the day brings the player must be kept whichever account the
        // request goes on with.
        if (logsIn)
            _player.Ask(Rpcs.GuestLogin, new() { Uuid = "sister" });
        else
            Assert.True(friend.Ask(Rpcs.AddFriends, new() { FriendIds = { $"1_{_player.Identity.UserId}" } }).Res);
        Assert.NotEmpty(_player.Letters(GuildBosses.LetterText));
    }

    [Fact]
    public void The_reward_for_a_boss_doesnt_go_with_the_guild()
    {
        using var friend = _server.LogIn("friend");
        friend.JoinGuild(_player.FoundGuild("Hunters"));
        _player.Ask(Rpcs.PublishGuildLevel, new() { PublishLevelId = First });
        TestClient[] hunters = [_player, friend];
        foreach (var hunter in hunters)
            hunter.Ask(Rpcs.GuildPveStart, new() { LevelId = First });
        _server.Clock.Pass(TimeSpan.FromSeconds(30));
        foreach (var hunter in hunters)
            hunter.Ask(Rpcs.SyncGuildPveBlood, new() { Bossdamage = 500 });

        // The friend goes first, because a guild with other members can't be dismissed. No day
        // ends in this test, so the letters come with the leaving, not with midnight.
        friend.Ask(Rpcs.QuitGuild, new());
        _player.Ask(Rpcs.GuildDismiss, new());
        Assert.All(hunters, static hunter => Assert.NotEmpty(hunter.Letters(GuildBosses.LetterText)));
    }

    [Fact]
    public void A_guild_whose_boss_was_chosen_by_a_clock_that_went_ahead_lives_on_when_that_day_comes()
    {
        _player.FoundGuild("Night watch");
        _player.Ask(Rpcs.PublishGuildLevel, new() { PublishLevelId = First });
        // Two days back, the chosen boss belongs to a day yet to come; two days on, that day has
        // arrived again. The guild page must open at both times.
        foreach (int days in (int[])[-2, 2])
        {
            _server.Clock.Pass(TimeSpan.FromDays(days));
            Assert.NotNull(Guild);
        }
    }

    [Fact]
    public void A_guild_that_the_server_leads_has_its_boss_as_soon_as_the_day_begins()
    {
        _server.Clock.Pass(TimeSpan.FromHours(11.75));
        _player.JoinSomeGuild();
        Assert.NotEqual(0, _player.Ask(Rpcs.GuildLevel, new()).PublishLevelId);
        // Midnight lies within these 20 minutes, so the second question falls on a day that is
        // only minutes old.
        _server.Clock.Pass(TimeSpan.FromMinutes(20));
        Assert.NotEqual(0, _player.Ask(Rpcs.GuildLevel, new()).PublishLevelId);
    }

    [Fact]
    public void A_clock_that_is_put_back_over_midnight_brings_no_other_boss()
    {
        int guild = _player.JoinSomeGuild();
        _server.Clock.Pass(TimeSpan.FromHours(12.25));
        int bosses = Bosses();
        // The 12.25 hours led just past midnight, and half an hour back is the evening before. An
        // equal number of log entries means that no boss was chosen a second time, and the friend
        // must still be able to fight the one there is.
        _server.Clock.Pass(TimeSpan.FromHours(-0.5));
        using var friend = _server.LogIn("friend");
        friend.JoinGuild(guild);
        Assert.Equal(bosses, Bosses());
        friend.Ask(Rpcs.GuildPveStart, new() { LevelId = friend.Ask(Rpcs.GuildLevel, new()).PublishLevelId });
        friend.Ask(Rpcs.SyncGuildPveBlood, new() { Bossdamage = 1 });

        int Bosses() => _player.Ask(Rpcs.GuildLog, new()).GuildLog.Count(static news => news.LogType == GuildLogType.PublishLevelAuto);
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }
}
