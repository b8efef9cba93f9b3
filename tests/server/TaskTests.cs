/*
 * Tests the rewards for daily tasks, for lasting ones and for goals of a week or month, and the
 * chests that the points of daily tasks open. Most tests do something, move the clock or change
 * the world directly through Look, and then ask for a reward with Take. A reward that isn't due
 * comes back as a code in Result. Changes made through Look bypass the game, so a sync has to
 * follow before the server counts them. Several tests use a server with a higher start level, and
 * a local Take then hides the one of the class.
 */
using System.Text.Json;
using static Protocol.ActivityErrorCode;

namespace Server.Tests;

public sealed class TaskTests : IDisposable
{
    private const int BeHere = 1, SoupAtNoon = 2, SoupInTheEvening = 3, TurnWheel = 7, WinToad = 101, WinGravel = 102, FirstChest = 40;

    private readonly TestServer _server = new();
    private readonly TestClient _player;

    public TaskTests() => _player = _server.LogIn("player");

    [Fact]
    public void A_reward_is_given_once_and_that_of_a_daily_task_once_a_day()
    {
        var taken = Take(BeHere);
        Assert.Equal((NONE_ACITIVTY_ERROR, _player.Profile.Gold + 500), (taken.Result, taken.PlayerInfo.Gold));
        // The soup can be had at once because the server's day begins at noon.
        var hearts = Take(SoupAtNoon).SyncHeart.Heart;
        Assert.Equal(_player.Login.SyncHeart.Heart + 20, hearts);

        var again = Take(BeHere);
        // Asking again is answered with a reason and without PlayerInfo, so nothing was paid out.
        Assert.Equal((HAVE_COMPLETE_THIS_ACTIVITY, null), (again.Result, again.PlayerInfo));
        Assert.Equal([BeHere], again.ActivityState.RewardActivityIds);

        _server.Clock.Pass(TimeSpan.FromDays(1));
        Assert.Equal(taken.PlayerInfo.Gold + 500, Take(BeHere).PlayerInfo.Gold);
    }

    /// <summary>
    /// Each case fails for another reason: the wrong hour, too low a level, a task not done, and an
    /// earlier task that has to come first.
    /// </summary>
    [Theory]
    [InlineData(SoupInTheEvening, NOT_DAY_AT_RIGHT_TIME)]
    [InlineData(TurnWheel, NOT_RANK_REQ)]
    [InlineData(WinToad, NOT_COMPLETE_THIS_ACTIVITY)]
    [InlineData(WinGravel, NOT_PRE_ACTIVITY_OVER)]
    public void What_is_not_earned_is_not_given(int task, ActivityErrorCode reason) => Assert.Equal(reason, Take(task).Result);

    [Fact]
    public void What_is_counted_for_today_is_gone_tomorrow_and_the_rest_stays()
    {
        _player.Ask(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoRMBFree });
        Assert.Equal((1, 1), Turns());
        _server.Clock.Pass(TimeSpan.FromDays(1));
        // The new day clears its own count, while the count of all turns keeps the 1.
        Assert.Equal((0, 1), Turns());
        // Turns for gold and for diamonds feed the same counters.
        _player.Ask(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoGoldFree });
        Assert.Equal((1, 2), Turns());
    }

    [Fact]
    public void Tasks_of_later_kinds_are_told_each_by_itself()
    {
        const int Nightmares = 221;
        // Single fails if the kind is told twice, and the line below if its entry holds tasks
        // besides this one.
        var state = _player.Ask(Rpcs.SyncUserRewards, new()).ActivityStates.Single(static state => state.ActivityType == ActivityType.ANY_NIGHTMARE_LEVEL_COUNT);
        Assert.Equal([Nightmares], state.StateItem.Select(static item => item.ActivityId));
    }

    [Fact]
    public void The_days_tasks_bring_points_that_open_its_chests()
    {
        using var server = new TestServer(startLevel: 10);
        using var player = server.LogIn("player");
        player.Ask(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoRMBFree });
        // Each of these tasks brings 10 points, and the reply tells the sum so far.
        Assert.Equal([10, 20], new[] { BeHere, SoupAtNoon }.Select(task => Take(task).PlayerCurrentActivity));
        // The chest needs more than the 20 points there are now. The third task makes them 30, and
        // then it opens.
        Assert.Equal(NOT_COMPLETE_THIS_ACTIVITY, Take(FirstChest).Result);

        var third = Take(TurnWheel);
        Assert.Equal((30, false), (third.PlayerCurrentActivity, third.StuffInfos.Any(stack => stack.ItemId == 881015)));
        Assert.Equal(third.PlayerInfo.Gold + 2000, Take(FirstChest).PlayerInfo.Gold);
        Assert.Equal(HAVE_COMPLETE_THIS_ACTIVITY, Take(FirstChest).Result);
        server.Clock.Pass(TimeSpan.FromDays(1));
        // The points begin anew with the day, so the first task leads to 10 and not to 40.
        Assert.Equal(10, Take(BeHere).PlayerCurrentActivity);

        ActivityGetRewardResponse Take(int task) => player.Ask(Rpcs.ActivityGetReward, new() { SysActivityId = task });
    }

    [Fact]
    public void What_was_earned_but_not_taken_comes_by_mail_the_next_day()
    {
        using var server = new TestServer(startLevel: 10);
        using var player = server.LogIn("player");
        player.Ask(Rpcs.Lotto, new() { LottoRPCType = LottoRPCType.LottoRMBFree });
        // Takes one of three finished tasks, so being here and turning the wheel are left for the
        // letter.
        player.Ask(Rpcs.ActivityGetReward, new() { SysActivityId = SoupAtNoon });
        server.Clock.Pass(TimeSpan.FromDays(1));

        // With the points for them the first chest would have opened too. Today's soup has to be fetched.
        var letter = Assert.Single(player.Letters(NewDay.LetterText));
        // The 2500 match the 500 for being here and the 2000 from the first chest. The soup's 10
        // points and the 20 of the two tasks left over make the 30 that open it.
        Assert.Equal("2,2500;14,5;", letter.MailAttachment.Currency);
        Assert.Equal([(230001, 5), (880040, 2)], letter.MailAttachment.MailAttachmentItem.Select(static gift => (gift.ItemId, gift.ItemCount)));
        // Experience can bring a new level, and that brings hearts.
        var accepted = player.Ask(Rpcs.AcceptMail, new() { Id = { letter.Id } });
        Assert.Equal(player.Ask(Rpcs.SyncHeart, new()).SyncHeart.Heart, accepted.SyncHeart?.Heart);
    }

    [Fact]
    public void What_a_player_has_done_to_the_end_counts_as_done()
    {
        const int gainLevels = 6, raiseSkills = 8, fightInArena = 13, fightInCloister = 17, gainFiveLevels = 10121;
        using var server = new TestServer(startLevel: 20);
        using var player = server.LogIn("player");
        int[] tasks = [gainLevels, raiseSkills, fightInArena, fightInCloister];
        // Leaves out gainLevels, which is tried further down, after the heroes were changed but
        // before the player is told.
        Assert.All(tasks[1..], task => Assert.Equal(NOT_COMPLETE_THIS_ACTIVITY, Take(task)));
        int cells = player.Ask(Rpcs.SyncCloister, new()).Items.Count;

        server.Look(world =>
        {
            var champion = world.Players.Find(player.Profile.UserId)!;
            // Level 22 is as far as heroes get with a player of level 20, so nothing is left to
            // learn.
            champion.Heroes.ForEach(static hero => (hero.Level, hero.Experience, hero.Skills) = (22, 4839, [22, 22, 22, 22]));
            // Marks every cell of this week's cloister as passed, and the line below puts the
            // player alone, and so first, on the arena's list.
            champion.Cloister = new() { Week = Call.WeekOf(champion.Today.Day), Passed = [.. Enumerable.Range(1, cells)] };
            world.Players.Save(champion);
            world.Players.Share($"places {LevelType.ELTypePVP}", JsonSerializer.SerializeToUtf8Bytes((long[])[champion.Id]));
        });
        // The game doesn't see it by itself, so it counts once the player was told, and still does when there is more to do again.
        Assert.Equal(NOT_COMPLETE_THIS_ACTIVITY, Take(gainLevels));
        // This request makes the server take notice. The five levels that can't be gained any more
        // now count as gained.
        Assert.Equal(5, player.Ask(Rpcs.CommonUserData, new()).SyncCeremony.CeremonyStates.Single(static state => state.ActivityType == ActivityType.ANY_CARD_LEVEL_UP_TIME).State);
        server.Look(world =>
        {
            var overtaken = world.Players.Find(player.Profile.UserId)!;
            // Gives the first hero something to learn again, and the list below puts 1 ahead of
            // the player. The rewards must still be due, because they were noted before.
            overtaken.Heroes[0].Experience = 0;
            world.Players.Save(overtaken);
            world.Players.Share($"places {LevelType.ELTypePVP}", JsonSerializer.SerializeToUtf8Bytes((long[])[1, overtaken.Id]));
        });
        Assert.All(tasks, task => Assert.Equal(NONE_ACITIVTY_ERROR, Take(task)));
        Assert.Equal(NONE_ACITIVTY_ERROR, player.Ask(Rpcs.CeremonyGetReward, new() { SysCeremonyId = gainFiveLevels }).Result);
        using var again = server.LogIn("player");
        // A new login still names the player champion, though second on the list by now.
        Assert.True(again.Login.IsCompetitionChampion);

        // Thursday's reward comes on Monday, though the cloister begins anew then.
        const int cloisterPotion = 230011;
        server.Clock.Pass(TimeSpan.FromDays(1));
        // Lets the server notice on this day, too, that the cloister is done, before the clock
        // moves on into the next week.
        again.Ask(Rpcs.SyncUserRewards, new());
        server.Clock.Pass(TimeSpan.FromDays(4));
        var gifts = again.Ask(Rpcs.ShowMail, new()).StaticMailContent.SelectMany(static letter => letter.MailAttachment.MailAttachmentItem);
        // The potion comes once, for the one day on which the player was seen, and not for the
        // days without a visit.
        Assert.Single(gifts, static gift => gift.ItemId == cloisterPotion);

        ActivityErrorCode Take(int task) => player.Ask(Rpcs.ActivityGetReward, new() { SysActivityId = task }).Result;
    }

    [Fact]
    public void Goals_that_were_reached_as_the_arenas_champion_stay_reached_when_another_takes_the_place()
    {
        const int fightOfTheWeek = 10431, fightsOfTheMonth = 3302;
        using var server = new TestServer(startLevel: 10);
        using var player = server.LogIn("player");
        server.Clock.Pass(TimeSpan.FromDays(3));
        Place(player.Profile.UserId);
        // The server notes the first place when the player syncs, so this has to come before
        // another takes it.
        player.Ask(Rpcs.CommonUserData, new());
        Assert.Contains(player.Ask(Rpcs.GetMonthOperActivity, new()).Items, static goal => goal.Id == fightsOfTheMonth && goal.UserTarget >= goal.Target);

        // Now the player is second. The rewards asked for a day later show that both goals were
        // kept.
        Place(1, player.Profile.UserId);
        server.Clock.Pass(TimeSpan.FromDays(1));
        player.Ask(Rpcs.GetOperActivityRewards, new() { Id = fightsOfTheMonth });
        Assert.Equal(NONE_ACITIVTY_ERROR, player.Ask(Rpcs.CeremonyGetReward, new() { SysCeremonyId = fightOfTheWeek }).Result);

        // Replaces the arena's list with these ids, the first place first.
        void Place(params long[] order) =>
            server.Look(world => world.Players.Share($"places {LevelType.ELTypePVP}", JsonSerializer.SerializeToUtf8Bytes(order)));
    }

    /// <summary>
    /// With two levels left to gain, a task that asks for three can't be done. At player level 20
    /// it then counts as done. At 14 it doesn't, because the heroes' limit of 18 still rises with
    /// the player, as the 22 at level 20 shows.
    /// </summary>
    [Theory]
    [InlineData(20, 22, NONE_ACITIVTY_ERROR)]
    [InlineData(14, 18, NOT_COMPLETE_THIS_ACTIVITY)]
    public void What_heroes_can_never_learn_is_not_asked_for(int level, int highest, ActivityErrorCode answer)
    {
        const int gainThreeLevels = 6, raiseThreeSkills = 8, gainFiveLevelsInAWeek = 10121;
        using var server = new TestServer(startLevel: level);
        using var player = server.LogIn("player");
        // Three levels are just as many as the tasks ask for, so they have to be earned.
        Leave(3);
        Assert.All([gainThreeLevels, raiseThreeSkills], task => Assert.Equal(NOT_COMPLETE_THIS_ACTIVITY, Take(task)));
        Leave(2);
        Assert.All([gainThreeLevels, raiseThreeSkills], task => Assert.Equal(answer, Take(task)));
        // The goal of five levels isn't waived while two can still be gained.
        Assert.Equal(NOT_COMPLETE_THIS_ACTIVITY, player.Ask(Rpcs.CeremonyGetReward, new() { SysCeremonyId = gainFiveLevelsInAWeek }).Result);

        // Brings all heroes and skills to the highest level, except the first hero and his first
        // skill, which keep this many levels to go. It also clears what was noted today, or the
        // first call would influence the second, and syncs at the end so that the server judges
        // the new state.
        void Leave(int levels)
        {
            server.Look(world =>
            {
                var grown = world.Players.Find(player.Profile.UserId)!;
                grown.Heroes.ForEach(hero => (hero.Level, hero.Skills) = (highest, [highest, highest, highest, highest]));
                (grown.Heroes[0].Level, grown.Heroes[0].Experience, grown.Heroes[0].Skills[0]) = (highest - levels, 0, highest - levels);
                (grown.Today.Mastered, grown.Today.Tasks) = ([], new());
                world.Players.Save(grown);
            });
            player.Ask(Rpcs.SyncUserRewards, new());
        }

        ActivityErrorCode Take(int task) => player.Ask(Rpcs.ActivityGetReward, new() { SysActivityId = task }).Result;
    }

    public void Dispose()
    {
        _player.Dispose();
        _server.Dispose();
    }

    /// <summary>
    /// Uses Ask even where a refusal is expected, because the reason comes in the Result of a
    /// normal reply.
    /// </summary>
    private ActivityGetRewardResponse Take(int task) => _player.Ask(Rpcs.ActivityGetReward, new() { SysActivityId = task });

    /// <summary>
    /// Reads how often the wheel was turned today and in all. Each count must have exactly one
    /// entry, or Assert.Single fails.
    /// </summary>
    private (int Today, int Ever) Turns()
    {
        var state = _player.Ask(Rpcs.SyncUserRewards, new()).ActivityStates.Single(state => state.ActivityType == ActivityType.LOTTO_COUNT);
        return (Assert.Single(state.DayStateItem).CompleteState, Assert.Single(state.StateItem).CompleteState);
    }
}
