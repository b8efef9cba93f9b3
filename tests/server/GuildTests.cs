/*
 * Tests guilds: joining and leaving, gifts, worship, red packets, hired heroes, errands, chat and
 * names in two languages. Some guilds are led by the server and go on by themselves as the clock
 * moves; others are founded by the player, who then leads them, with friends logged in as members.
 * Time takes effect through requests, so after Clock.Pass the next one may end the day, and
 * rewards not taken then come in letters marked NewDay.LetterText. Profile holds what the login
 * returned, and several tests subtract it to get a gain or a cost.
 */
using static Protocol.ErrorCode;

namespace Server.Tests;

public sealed class GuildTests : IDisposable
{
    private const int Potion = 230001, Packet = 888061;

    private readonly TestServer _server = new(startLevel: 10);
    private readonly TestClient _player;

    public GuildTests() => _player = _server.LogIn("player");

    [Fact]
    public void A_newcomer_finds_a_living_guild_and_does_a_part_in_it()
    {
        var guild = Guilds(_player).First(guild => guild.GuildApplyType == GuildApplyType.ALL_JOIN);
        var joined = _player.Ask(Rpcs.UserGuildApply, new() { GuildId = guild.Id });
        Assert.Equal((1, guild.Name), (joined.Result, joined.PlayerInfo.GuildName));

        var before = Page(_player);
        Assert.NotEmpty(before.DonateExpLog.Log);
        var donated = _player.Ask(Rpcs.GuildDonateExp, new() { Step = 1 });
        Assert.Equal((1000, 20), (_player.Profile.Gold - donated.CommonRes.PlayerInfo.Gold, donated.CommonRes.PlayerInfo.GuildGold));
        // One gift of step 1 costs 1000 gold and gives 20 guild gold, 50 experience to the guild
        // and 10 points to the day's score. Three are allowed a day, so tomorrow's page shows 3 x
        // 10 = 30 as yesterday's score.
        Assert.Equal((before.GuildInfo.GuildExp + 50, 10), (donated.GuildInfo.GuildExp, donated.MyActive.MyTodayScore));
        for (int more = 0; more < 2; more++)
            _player.Ask(Rpcs.GuildDonateExp, new() { Step = 1 });
        Assert.Equal(GUILD_DONATE_EXP_OVER_TIME_LIMIT, _player.Refusal(Rpcs.GuildDonateExp, new() { Step = 1 }));

        // The others go on while the player is away.
        _server.Clock.Pass(TimeSpan.FromHours(20));
        var after = Page(_player);
        // Tuples compare the level first, then the experience, so a guild that has risen a level
        // counts as grown even if its experience starts low again.
        Assert.True((after.GuildInfo.GuildLv, after.GuildInfo.GuildExp).CompareTo((donated.GuildInfo.GuildLv, donated.GuildInfo.GuildExp)) > 0);
        Assert.Equal(30, after.MyActive.MyYestedayScore);
    }

    [Fact]
    public void Guilds_live_on_also_if_the_first_to_look_at_them_is_refused()
    {
        int[] before = Experience();
        _server.Clock.Pass(TimeSpan.FromHours(20));
        // The refused search is the first request after the 20 hours, so it is the one that lets
        // the guilds go on. Their progress must last although the request itself fails.
        Assert.Equal(GUILD_SEARCH_NOT_EXIST, _player.Refusal(Rpcs.SearchGuild, new() { Id = 1 }));
        Assert.NotEqual(before, Experience());

        // Sorted by id, so that another order in the list isn't taken for a change.
        int[] Experience() => [.. Guilds(_player).OrderBy(static guild => guild.Id).Select(static guild => guild.GuildExp)];
    }

    [Fact]
    public void A_guild_without_players_takes_in_whoever_asks()
    {
        // NOTIFY_JOIN otherwise leaves an applicant waiting for approval. With no player in the
        // guild to give it, the applicant is in at once.
        var guild = Guilds(_player).First(guild => guild.GuildApplyType == GuildApplyType.NOTIFY_JOIN);
        // It began with 11, and has been visited since.
        Assert.Equal(12, guild.CurrentMemNo);
        Assert.Equal(guild.Name, _player.Ask(Rpcs.UserGuildApply, new() { GuildId = guild.Id }).PlayerInfo?.GuildName);
    }

    [Fact]
    public void Players_who_never_come_back_keep_nobody_out_of_a_guild_that_the_server_leads()
    {
        int guild = _player.JoinSomeGuild();
        // Each passer-by logs in under a new name, joins, and is disposed of when the loop body
        // ends. The page is asked for again each time, until the guild has 30 members. The
        // newcomer after them must take a place that somebody gives up, since the number stays 30.
        for (int number = 0; Page(_player).GuildMember.Count < 30; number++)
        {
            using var passer = _server.LogIn($"passer-by {number}");
            passer.JoinGuild(guild);
        }

        using var newcomer = _server.LogIn("newcomer");
        newcomer.JoinGuild(guild);
        Assert.Equal(30, Page(_player).GuildMember.Count);
    }

    [Fact]
    public void Worship_is_paid_from_the_bag_and_makes_all_heroes_stronger()
    {
        _player.FoundGuild("Worshippers");
        Assert.Equal(GUILD_DONATE_BUFF_USE_ITEM_ILLEGAL, _player.Refusal(Rpcs.GuildDonateBuff, Offering(Packet, 1)));
        Assert.Equal(ITEM_NOT_ENOUGH, _player.Refusal(Rpcs.GuildDonateBuff, Offering(Potion, 99)));
        Assert.Equal(15, _player.Ask(Rpcs.GuildDonateBuff, Offering(Potion, 3)).MyGuildBuffInfo.DonateExp);

        var health = Health();
        var reply = new GuildQuickDonateBuffResponse();
        // Quick gifts take the day's total from the 15 above to its limit of 600 in three turns,
        // which brings step 1 of the buff and 30 more health. A fourth is refused.
        for (int gift = 1; gift <= 3; gift++)
            reply = _player.Ask(Rpcs.GuildQuickDonateBuff, new());
        Assert.Equal((3, 600, 1), (reply.GainRewardStep, reply.MyGuildBuffInfo.DonateExp, reply.MyGuildBuffInfo.GuildBuffInfo.Step));
        Assert.Equal(health + 30, Health());
        Assert.Equal(GUILD_DONATE_BUFF_OVER_DAILY_EXP_LIMIT, _player.Refusal(Rpcs.GuildQuickDonateBuff, new()));

        // Nobody gives more than that, also not all at once. The rest stays in the bag.
        _server.Clock.Pass(TimeSpan.FromDays(1));
        _server.Change(_player, static rich => rich.Items[Potion] = 10_000);
        // At 5 each, 10,000 potions would be worth 50,000. Only 600 counts in a day, so 600 / 5 =
        // 120 are taken and 9,880 stay. That the total is 600 and not 1200 shows that a new day
        // counts from zero.
        var all = _player.Ask(Rpcs.GuildDonateBuff, Offering(Potion, 10_000));
        Assert.Equal((600, 10_000 - 600 / 5), (all.MyGuildBuffInfo.DonateExp, all.CommonRes.OwnedStuffInfo.Single(static stack => stack.ItemId == Potion).Count));

        float Health() => _player.Ask(Rpcs.PlayerActorListOwnedCardAfter, new()).OwnedCardInfo[0].BloodOffset;
    }

    [Fact]
    public void Only_those_with_the_right_lead_a_guild()
    {
        using var friend = _server.LogIn("friend");
        int id = _player.FoundGuild("Friends", GuildApplyType.NOTIFY_JOIN);
        // Names that differ only in upper and lower case count as the same.
        Assert.Equal(GUILD_NAME_REPEAT, friend.Refusal(Rpcs.CreateGuild, new() { Name = "friends" }));
        // In a NOTIFY_JOIN guild with a player as leader this only leaves an application, which
        // the leader then refuses or approves. A refusal isn't for good: the friend can apply
        // again below.
        friend.JoinGuild(id);
        _player.Ask(Rpcs.ApproveApply, new() { UserId = friend.Profile.UserId, Result = false });
        Assert.Equal(Pushes.SocketSyncPointPush.Name, friend.Receive()!.Value.Header.Name);
        Assert.Single(friend.Letters(GuildOfficeRequests.RefusalLetter));
        Assert.NotEqual(1, friend.Ask(Rpcs.UserGuildApply, new() { GuildId = id }).Result);
        Assert.Equal(GUILD_MEMBER_NOT_EXIST, friend.Refusal(Rpcs.ApproveApply, new() { UserId = friend.Profile.UserId, Result = true }));

        Assert.Contains(_player.Ask(Rpcs.GuildApplyList, new()).ApplyInfos, applicant => applicant.UserId == friend.Profile.UserId);
        _player.Ask(Rpcs.ApproveApply, new() { UserId = friend.Profile.UserId, Result = true });
        Assert.Equal(GuildRole.Normal, Page(friend).GuildRole);
        Assert.Equal(GUILD_NOT_HAVE_RIGHT, friend.Refusal(Rpcs.RemoveGuildMember, new() { MemberUserId = _player.Profile.UserId }));
        Assert.Equal(GUILD_NOT_HAVE_RIGHT, friend.Refusal(Rpcs.GuildDismiss, new()));
        Assert.Equal(GUILD_LEADER_CAN_NOT_QUIT, _player.Refusal(Rpcs.QuitGuild, new()));
        // The friend is still a member, and a leader can dismiss the guild only when the others
        // have gone.
        Assert.Equal(GUILD_CANNOT_DISMISS, _player.Refusal(Rpcs.GuildDismiss, new()));

        _player.Ask(Rpcs.SendGuildMail, new() { Title = "Tonight", Content = "Bring a light." });
        Assert.Contains(friend.Ask(Rpcs.ShowMail, new()).MailContent, letter => letter.Title == "Tonight");

        // The chat has to be open before the role changes, or it would miss the push.
        using var chat = _server.JoinChat("friend");
        _player.Ask(Rpcs.UpdateGuildRole, new() { MemberUserId = friend.Profile.UserId, GuildRole = GuildRole.Leader });
        Assert.Equal(Pushes.Msg.Name, chat.Receive()!.Value.Header.Name);
        _player.Ask(Rpcs.QuitGuild, new());
        Assert.Equal(GuildRole.Leader, Page(friend).GuildRole);
        Assert.Equal(GUILD_MEMBER_NOT_EXIST, _player.Refusal(Rpcs.ShowGuildPage, new()));

        // Changing guilds all day to open their red packets isn't possible.
        int open = Guilds(_player).First(guild => guild.GuildApplyType == GuildApplyType.ALL_JOIN).Id;
        for (int joined = 0; joined < 3; joined++)
        {
            _player.JoinGuild(open);
            _player.Ask(Rpcs.QuitGuild, new());
        }

        Assert.Equal(GUILD_USER_LIMIT_APPLY, _player.Refusal(Rpcs.UserGuildApply, new() { GuildId = open }));
    }

    [Fact]
    public void Members_share_packets_gifts_and_heroes()
    {
        using var friend = _server.LogIn("friend");
        friend.JoinGuild(_player.FoundGuild("Sharers"));

        _player.Ask(Rpcs.SendGuildRedPacket, new() { ItemId = Packet });
        int packet = friend.Ask(Rpcs.GetOneGuildAllRedPacket, new()).Info[0].Id;
        var opened = friend.Ask(Rpcs.GainGuildRedPacket, new() { Id = packet });
        // Profile still has the diamonds of the login, so the difference is what the packet gave.
        Assert.Equal(opened.TotalGainRedPacketDiamondInTheGuild, opened.CommonRes.PlayerInfo.Rmb - friend.Profile.Rmb);
        Assert.False(friend.Ask(Rpcs.GainGuildRedPacket, new() { Id = packet }).IsSuccess);
        using var late = _server.LogIn("late");
        late.JoinGuild(Page(_player).GuildInfo.Id);
        Assert.False(late.Ask(Rpcs.GainGuildRedPacket, new() { Id = packet }).IsSuccess);
        late.Ask(Rpcs.QuitGuild, new());

        DonateRequest gift = new() { UserId = (int)_player.Profile.UserId, Type = DonateType.DONATE_FREE };
        friend.Ask(Rpcs.Donate, gift);
        Assert.Equal(GUILD_DONATE_OVER_TIME, friend.Refusal(Rpcs.Donate, gift));
        Assert.Equal(200, _player.Ask(Rpcs.GetBeDonate, new()).BeDonateGold);

        _player.Ask(Rpcs.SendMercenary, new() { OwnedCardId = 1 });
        var offer = friend.Ask(Rpcs.ShowGuildMercenary, new()).MercenaryInfo.First(offer => offer.OwnedCardInfo.UserId == _player.Profile.UserId);
        int guest = offer.OwnedCardInfo.Id;
        // The hire is for one kind of fight, GODROAD_MER. The same team list is then sent for two
        // kinds: on the god road the guest fights beside hero 1, in the demon tower he is left
        // out.
        EmployMercenaryRequest hire = new() { OwnedCardId = guest, OwnedCardUserId = _player.Profile.UserId, FunctionId = GuildMercenaryIndex.GODROAD_MER };
        Assert.True(friend.Ask(Rpcs.EmployMercenary, hire).Info.IsMercenary);
        Assert.Equal(MERCENARY_CANNOT_EMPLOY, friend.Refusal(Rpcs.EmployMercenary, hire));
        Assert.Equal([1, guest], Fighters(PlayerTeamIndex.PlayerTeam_GodRoad, () => friend.Ask(Rpcs.GodRoadStart, new()).OwnedCardInfo));
        Assert.Equal([1], Fighters(PlayerTeamIndex.PlayerTeam_DEMON_TOWER, () => friend.Ask(Rpcs.DemonTowerStart, new() { LevelId = 310001 }).LevelStart.OwnedCardInfo));

        // The friend lends a hero too, so that the two hours pass for both: the player calls his
        // back and gets 300 in the reply, the friend is sent away and gets 300 in a letter.
        friend.Ask(Rpcs.SendMercenary, new() { OwnedCardId = 1 });
        _server.Clock.Pass(TimeSpan.FromHours(2));
        Assert.Equal(offer.PayGold, _player.Ask(Rpcs.ShowMyMercenary, new()).MyMercenaryInfo.Single().EmployGold);
        var back = _player.Ask(Rpcs.BackMercenary, new() { OwnedCardId = 1 });
        Assert.Equal((offer.PayGold, 300), (back.EmployGold, back.SendGold));

        // Whoever is sent away finds the same in a letter.
        _player.Ask(Rpcs.RemoveGuildMember, new() { MemberUserId = friend.Profile.UserId });
        Assert.Equal("2,300;", friend.Ask(Rpcs.ShowMail, new()).StaticMailContent[^1].MailAttachment.Currency);

        // The start comes as a function because the team has to be saved before the fight begins.
        int[] Fighters(PlayerTeamIndex team, Func<IEnumerable<OwnedCardInfo>> start)
        {
            friend.Ask(Rpcs.UpdatePlayerTeam, new() { TeamId = (int)team, PlayerCardIds = $"1;{guest};" });
            return [.. start().Select(static hero => hero.Id)];
        }
    }

    [Theory]
    [InlineData(1), InlineData(4)]
    public void What_a_day_has_for_members_VIPs_and_owners_of_packs_comes_by_letter_if_nobody_took_it(int away)
    {
        using var forgetful = _server.LogIn("forgetful");
        forgetful.JoinGuild(_player.FoundGuild("Givers"));
        // A day has to pass first, because GetGuildFoundtion below pays out for what was spent the
        // day before.
        _server.Clock.Pass(TimeSpan.FromDays(1));
        int before = 0;
        // The order counts: _player comes last, so before ends up as his gold after three gifts,
        // from which taken is reckoned.
        foreach (var member in new[] { forgetful, _player })
        {
            member.Buy("diamonds_60");
            member.Buy("month_hearts");
            for (int gift = 0; gift < 3; gift++)
                before = member.Ask(Rpcs.GuildDonateExp, new() { Step = 1 }).CommonRes.PlayerInfo.Gold;
        }

        _player.Ask(Rpcs.GetMonthPacket, new() { Type = MonthPacketType.MonthPacketType_Power });
        _player.Ask(Rpcs.GetVipDailyAward, new());
        _player.Ask(Rpcs.GetGuildWelfare, new() { Step = 1 });
        int taken = _player.Ask(Rpcs.GetGuildFoundtion, new()).PlayerInfo.Gold - before;
        _server.Clock.Pass(TimeSpan.FromDays(away));
        // By the end of the day the guild has grown and gives more.
        Assert.InRange(Left(forgetful, CommonAwardType.GOLD) - Left(_player, CommonAwardType.GOLD), taken, taken + 700);
        // There are 60 power for each day away. The player took the first day's himself, so he
        // finds one day less: 60 and 0 after one day, 240 and 180 after four.
        Assert.Equal((60 * away, 60 * (away - 1)), (Left(forgetful, CommonAwardType.POWER), Left(_player, CommonAwardType.POWER)));

        // Splits texts such as 2,300;5,240; at the semicolons and adds up the amounts of one kind.
        // The comma in the prefix keeps kind 1 from matching kind 10.
        static int Left(TestClient player, CommonAwardType money) => player.Letters(NewDay.LetterText)
            .SelectMany(static letter => letter.MailAttachment.Currency.Split(';')).Where(gift => gift.StartsWith($"{(int)money},"))
            .Sum(static gift => int.Parse(gift.Split(',')[1]));
    }

    [Fact]
    public void What_members_spend_comes_back_to_all_on_the_next_day()
    {
        using var friend = _server.LogIn("friend");
        friend.JoinGuild(_player.FoundGuild("Spenders"));
        Assert.Equal(GUILD_FOUNDTION_FOUNDTION_NOT_FOUND, friend.Refusal(Rpcs.GetGuildFoundtion, new()));

        _server.Clock.Pass(TimeSpan.FromDays(1));
        var spent = friend.Ask(Rpcs.GuildCostRankMes, new()).Yesterday;
        Assert.Equal((_player.Profile.UserId, 1), (spent.GuildCostMember[0].UserId, spent.GuildCostMember[0].Ranking));
        Assert.Equal(friend.Profile.UserId, spent.UserMember.UserId);
        Assert.Equal(1, Page(friend).GuildFoundtion);
        int gold = friend.Ask(Rpcs.GetGuildFoundtion, new()).PlayerInfo.Gold;
        // The share is 20 gold for each unit that the guild spent, up to 10,000: 200 spent would
        // give 4,000, while 500 or more give the full sum.
        Assert.Equal(Math.Min(20 * spent.TotalCost, 10_000), gold - friend.Profile.Gold);
        Assert.Equal(GUILD_FOUNDTION_HAS_GOT, friend.Refusal(Rpcs.GetGuildFoundtion, new()));
    }

    [Fact]
    public void What_a_member_has_brought_the_others_stays_when_he_leaves_and_the_guild_has_grown()
    {
        using var friend = _server.LogIn("friend");
        int guild = _player.FoundGuild("Givers");
        friend.JoinGuild(guild);
        for (int gift = 0; gift < 3; gift++)
            friend.Ask(Rpcs.GuildDonateExp, new() { Step = 3 });
        // Three gifts of step 3 are enough for level 2. The friend then leaves, but the level
        // stays, and step 2 of the welfare can still be taken.
        Assert.Equal(2, Page(_player).GuildInfo.GuildLv);
        friend.Ask(Rpcs.QuitGuild, new());
        Assert.Equal(1, Page(_player).GuildWelfare);
        _player.Ask(Rpcs.GetGuildWelfare, new() { Step = 2 });

        friend.JoinGuild(guild);
        _server.Clock.Pass(TimeSpan.FromDays(1));
        // Yesterday's total is read before and after the friend leaves; it must not shrink with
        // the member list.
        int spent = _player.Ask(Rpcs.GetGuildFoundtionMes, new()).YesterdayTotalCost;
        friend.Ask(Rpcs.QuitGuild, new());
        Assert.Equal(spent, _player.Ask(Rpcs.GetGuildFoundtionMes, new()).YesterdayTotalCost);
    }

    [Fact]
    public void What_a_member_spends_counts_for_the_others_also_when_he_leaves_on_the_same_day()
    {
        using var friend = _server.LogIn("friend");
        friend.JoinGuild(_player.FoundGuild("Givers"));
        for (int gift = 0; gift < 3; gift++)
            friend.Ask(Rpcs.GuildDonateExp, new() { Step = 3 });
        friend.Ask(Rpcs.QuitGuild, new());
        _server.Clock.Pass(TimeSpan.FromDays(1));
        // This is the whole guild's spending of that day, and the friend's part stays in it though
        // he left before the day was over.
        Assert.Equal(200, _player.Ask(Rpcs.GetGuildFoundtionMes, new()).YesterdayTotalCost);
    }

    [Fact]
    public void Errands_are_counted_paid_once_and_make_the_guild_grow()
    {
        using var forgetful = _server.LogIn("forgetful");
        forgetful.JoinGuild(_player.FoundGuild("Errands"));
        Assert.Equal(GUILD_TASK_RING_CANNOT_GET, _player.Refusal(Rpcs.GetGuildRingEventRewards, new() { RingEventId = 1 }));
        Assert.Equal(GUILD_TASK_FINAL_CANNOT_GET, _player.Refusal(Rpcs.GetGuildRingEventFinalRewards, new()));

        // A place in the list, counted from 0, while RingEventId counts from 1; hence wheel + 1
        // below.
        int wheel = TurnWheel(_player);
        TurnWheel(forgetful);
        var errand = _player.Ask(Rpcs.GetGuildRingEvent, new()).GuildRingEvents[wheel];
        // Parameter is what remains to be done, and two turns of the wheel have brought it to 0.
        Assert.Equal(0, errand.Parameter);
        Assert.Equal(1, Page(_player).GuildTaskRedDot);
        _player.Ask(Rpcs.GetGuildRingEventRewards, new() { RingEventId = wheel + 1 });
        Assert.Equal(GUILD_TASK_RING_HAS_GET, _player.Refusal(Rpcs.GetGuildRingEventRewards, new() { RingEventId = wheel + 1 }));
        Assert.Equal(5, Page(_player).MyActive.GetGuildTaskScore);

        // What was earned doesn't go with the guild.
        forgetful.Ask(Rpcs.QuitGuild, new());
        _server.Clock.Pass(TimeSpan.FromDays(1));
        // Both get the rest of the day's rewards by letter. The player took one errand's himself,
        // so the forgetful one finds just that many more, though he left the guild.
        Assert.Equal(Left(_player) + errand.Rewards.Count, Left(forgetful));

        static int TurnWheel(TestClient player)
        {
            // Free renewals bring the wheel sooner or later; after them they cost something.
            int wheel = Wheel(player.Ask(Rpcs.GetGuildRingEvent, new()));
            // Wheel gives -1 while no errand asks for the wheel. The limit of 20 keeps bad luck
            // from making the loop endless.
            for (int renewed = 0; wheel < 0 && renewed < 20; renewed++)
                wheel = Wheel(player.Ask(Rpcs.GuildRingEventRefreshEvent, new()).GetGuildRingEvevt);
            for (int turn = 0; turn < 2; turn++)
                player.Ask(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoGoldOne });
            return wheel;
        }

        // Both have left the same rewards of the day's tasks.
        int Left(TestClient player) => player.Letters(NewDay.LetterText)
            .SelectMany(static letter => letter.MailAttachment.MailAttachmentItem).Where(gift => gift.ItemId == errand.Rewards.Id).Sum(static gift => gift.ItemCount);

        static int Wheel(GetGuildRingEventResponse ring) => ring.GuildRingEvents.ToList().FindIndex(errand => errand.RingEventType == (int)ActivityType.LOTTO_COUNT);
    }

    [Fact]
    public void Newcomers_whose_heroes_have_learnt_all_they_can_for_now_still_get_errands()
    {
        using var server = new TestServer();
        using var newcomer = server.LogIn("newcomer");
        server.Look(world =>
        {
            var player = world.Players.Find(newcomer.Profile.UserId)!;
            // With level and skills at 3 there is nothing more to learn for now. Four different
            // kinds of errand must still be found, and a renewal must still be answered.
            player.Heroes.ForEach(static hero => (hero.Level, hero.Skills) = (3, [3, 3, 3, 3]));
            world.Players.Save(player);
        });
        newcomer.JoinSomeGuild();
        Assert.Equal(4, newcomer.Ask(Rpcs.GetGuildRingEvent, new()).GuildRingEvents.DistinctBy(static errand => errand.RingEventType).Count());
        newcomer.Ask(Rpcs.GuildRingEventRefreshEvent, new());
    }

    [Theory]
    [InlineData(true, 150), InlineData(false, 0)]
    public void A_ring_of_errands_that_was_done_but_not_taken_makes_the_guild_grow_once(bool allKnown, int growth)
    {
        // The others in the guild do nothing within its first hour.
        _server.Clock.Pass(TimeSpan.FromHours(11.8));
        _player.FoundGuild("Errands");
        int before = Page(_player).GuildInfo.GuildExp;
        _server.Look(world =>
        {
            var player = world.Players.Find(_player.Profile.UserId)!;
            // Marks the errands as done in the stored player, without playing them. If the first
            // one's type is then set to NONE, the guild gets 0 for the ring instead of 150.
            player.Today.Guild.Ring.Errands.ForEach(static errand => errand.Left = 0);
            if (!allKnown)
                player.Today.Guild.Ring.Errands[0].Type = ActivityType.NONE;
            world.Players.Save(player);
        });

        // Together 11.8 and 0.4 hours cross midnight, so the login that follows ends the day. The
        // exact sum shows that the ring is paid once, not again when the page is shown.
        _server.Clock.Pass(TimeSpan.FromHours(0.4));
        _player.LogIn("player", _server.Ticket("player"));
        Assert.Equal(before + growth, Page(_player).GuildInfo.GuildExp);
    }

    [Fact]
    public void Members_whom_the_server_plays_welcome_a_player_and_answer()
    {
        var guild = Guilds(_player).First(guild => guild.GuildApplyType == GuildApplyType.ALL_JOIN);
        _player.JoinGuild(guild.Id);
        using var chat = _server.JoinChat("player");
        string room = $"Guild:1/{guild.Id}";
        // The first call waits for a welcome that nobody asked for, the second for an answer to
        // the line sent in between.
        Hear();
        chat.Ask(Rpcs.SendMsg, new() { Msg = new() { RoomId = room, Content = """{"content":"Hello!","msgType":"1"}""" } });
        Hear();

        void Hear()
        {
            int before = Lines().Count;
            _server.Clock.Pass(TimeSpan.FromSeconds(10));
            // The server's clock jumps, but the lines appear in their own time, so the test polls
            // for up to ten real seconds. In the second call the player's own line is already in
            // the count, so a larger one means that somebody else spoke.
            Assert.True(SpinWait.SpinUntil(() => Lines().Count > before, 10_000));
            Assert.NotEqual($"1_{_player.Profile.UserId}", Lines()[^1].UserId);
        }

        IList<Msg> Lines() => chat.Ask(Rpcs.EnterChatRoom, new() { RoomId = room }).OldMsgs;
    }

    [Fact]
    public void Red_packets_that_members_talk_of_are_there_whatever_request_has_let_the_guild_go_on()
    {
        int guild = _player.JoinSomeGuild();
        for (int hour = 0; hour < 11; hour++)
        {
            _server.Clock.Pass(TimeSpan.FromHours(1));
            // A heartbeat has nothing to do with guilds, yet it must let them go on. Eleven hours
            // from about noon end before midnight, so the packets are still those of one day.
            _player.Ask(Rpcs.SyncHeart, new());
        }

        string[] words = [];
        _server.Look(world => words = world.Rules.Economy.Guilds.Talk[SystemLanguage.English].Packet);
        long[] sent = [.. _player.Ask(Rpcs.GetOneGuildAllRedPacket, new()).Info.Select(static packet => (long)packet.SendTime)];
        using var chat = _server.JoinChat("player");
        var lines = chat.Ask(Rpcs.EnterChatRoom, new() { RoomId = $"Guild:1/{guild}" }).OldMsgs.Where(line => Array.Exists(words, line.Content.Contains)).ToArray();
        // Assert.All passes on an empty list, so there must be at least one line first.
        Assert.NotEmpty(lines);
        // Chat times are in milliseconds and packet times in seconds, hence the division. Each
        // mention must fall in a second in which a packet was sent.
        Assert.All(lines, line => Assert.Contains(line.Time / 1000, sent));
    }

    [Fact]
    public void What_the_server_has_named_is_read_in_each_players_language()
    {
        Assert.Equal(GUILD_NAME_REPEAT, _player.Refusal(Rpcs.CreateGuild, new() { Name = "守灯人" }));
        Assert.Equal(("Lantern Keepers", "Fenna"), Read());
        // The language is set by the login, so the player logs in again to change it, and the
        // guild's name in his own profile follows too.
        _player.LogIn("player", _server.Ticket("player"), SystemLanguage.Chinese);
        Assert.Equal("守灯人", _player.Profile.GuildName);
        Assert.Equal(("守灯人", "芬娜"), Read());
        _player.LogIn("player", _server.Ticket("player"));
        Assert.Equal(("Lantern Keepers", "Fenna"), Read());

        (string Guild, string Leader) Read()
        {
            var guild = Guilds(_player).First();
            if (_player.Profile.GuildId == 0)
                _player.JoinGuild(guild.Id);
            return (guild.Name, Page(_player).GuildMember.First(member => member.GuildRole == GuildRole.Leader).Name);
        }
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    private static GuildDonateBuffRequest Offering(int item, int count) =>
        new() { ItemInfos = { new CommonItem { AwardType = CommonAwardType.ITEM, StuffItemId = item, StuffItemCount = count } } };

    private static IEnumerable<GuildInfo> Guilds(TestClient client) => client.Ask(Rpcs.ShowGuildList, new()).GuildInfo;

    private static ShowGuildPageResponse Page(TestClient client) => client.Ask(Rpcs.ShowGuildPage, new());
}
