/*
 * Checks how the client counts task progress on its own, without a running server. Tests build a
 * small global task table, hand over activity records with InitStates, then report events and read
 * progress, completion and awards. The constructor puts a new game, task manager, player and time
 * into the globals that the counting reads. One test reads source code instead and compares what
 * the server counts with what the client reports.
 */
using System.Text.RegularExpressions;

namespace Client.Tests.Features;

public sealed partial class TaskTests : IDisposable
{
    private const int AnyLevel = 9, LevelById = 101, MonthCard = 27, Rank = 3;
    private const int Day = 1, Common = 2, Target = 3;

    private readonly Loop _loop = new();
    private readonly NManagerTask _tasks;
    /// <summary>
    /// The initializer also sets the global, so the new game is in place before the constructor
    /// body adds the task manager.
    /// </summary>
    private readonly NManagerGame _game = NGlobal.MGame = new();

    public TaskTests()
    {
        GameData.Load();
        _tasks = new Node("Tasks").Add<NManagerTask>();
        NGlobal.MTask = _tasks;
        _game.InitDataPackage();
        _game.playerInfo = new() { UserId = 1, Level = 5 };
        // Read as Unix seconds, this moment lies within the years 2020 to 2030 that Tasks gives to
        // its rows.
        _game.syncHeart = new() { CurrentTime = 1_700_000_000 };
    }

    public void Dispose() => NGlobal.MTask = null;

    [Fact]
    public void A_report_advances_every_task_that_it_is_about()
    {
        // Tasks 1 to 4 share a type but differ in kind and in what they are about. Task 2 wants a
        // 7 that no report names and stays at 0, while the target task 3 advances in spite of its
        // 9. Task 5 names the level that is swept below.
        Tasks((1, AnyLevel, Common, 0, 5), (2, AnyLevel, Common, 7, 5), (3, AnyLevel, Target, 9, 5), (4, AnyLevel, Day, 0, 5), (5, LevelById, Common, 300101, 1));
        _tasks.InitStates([new() { ActivityType = (ActivityType)AnyLevel }, new() { ActivityType = (ActivityType)LevelById }]);

        NGlobal.MBehavior.EndLevel(300101, success: false);
        Assert.Equal([0, 0, 0, 0, 0], Progress());
        NGlobal.MBehavior.MopUpLevel(300101, 3);
        Assert.Equal([3, 0, 3, 3, 1], Progress());
        _tasks.DoTask((ActivityType)AnyLevel, 4);
        // Progress stops at the target: 3 and 4 more show as 5.
        Assert.Equal([5, 0, 5, 5, 1], Progress());

        Assert.Equal([1, 3, 4, 5], Enumerable.Range(1, 5).Where(_tasks.TaskIsComplete));
        _tasks.CompleteTask(1);
        _tasks.CompleteTask(3);
        // Once collected, the common task 1 leaves the list but the target task 3 stays in it,
        // although both count as awarded.
        Assert.Equal([2, 3, 4, 5], _tasks.ActivityTask());
        Assert.Equal([1, 3], _tasks.GetAwardTask());

        // The first weeks ask for trials of any kind, which no task does.
        NGlobal.MBehavior.PracticeLevel(0, 2);
        // The 4 given to DoTask reached the tasks alone, so the ceremony still stands at the 3
        // sweeps.
        Assert.Equal((3, 2), (_game.CeremonyPackage.GetCeremonyStateByType(AnyLevel), _game.CeremonyPackage.GetCeremonyStateByType((int)ActivityType.PRACTICE_COUNT)));

        // Who was away for long may begin with a storey or skip those won before.
        NGlobal.MBehavior.DemonTowerLevel();
        NGlobal.MBehavior.PataSkipLevel();
        Assert.Equal(2, _game.PlayerReturnPackage.GetStateByType((int)ActivityType.ANY_DEMON_TOWER_COUNT));

        int[] Progress() => [.. Enumerable.Range(1, 5).Select(_tasks.TaskUICompleteState)];
    }

    [Fact]
    public void The_servers_records_replace_what_was_counted()
    {
        Tasks((1, AnyLevel, Common, 0, 5), (2, AnyLevel, Day, 0, 5));
        // Before a record arrives even the target reads 0, though the table says 5, and the task
        // must not pass for complete.
        Assert.Equal((0, 0, false), (_tasks.TaskUITarget(1), _tasks.GetActivityIdByType((ActivityType)AnyLevel), _tasks.TaskIsComplete(1)));

        var record = new ActivityState { ActivityType = (ActivityType)AnyLevel, StateItem = { new ActivityStateItem { CompleteState = 4 } } };
        // Daily progress travels in a list of its own and names its task, while the common
        // progress above names none.
        var second = new ActivityState { ActivityType = (ActivityType)AnyLevel, DayStateItem = { new ActivityDayStateItem { ActivityId = 2, CompleteState = 2 } } };
        _tasks.InitStates([record, second]);
        Assert.Equal((4, 2), (_tasks.TaskUICompleteState(1), _tasks.TaskUICompleteState(2)));

        _tasks.DoTask((ActivityType)AnyLevel, 1);
        Assert.True(_tasks.TaskHasComplete(ActivitySubType.ALL));
        // By now the counts are 5 and 3. This record says 4 and has no daily item, so they become
        // 4 and 0. It is the same object as before, so counting must not have written into it.
        _tasks.UpdateTaskState(record);
        Assert.Equal((4, 0), (_tasks.TaskUICompleteState(1), _tasks.TaskUICompleteState(2)));
        Assert.False(_tasks.TaskHasComplete(ActivitySubType.ALL));
    }

    [Fact]
    public void Some_progress_is_read_from_the_player()
    {
        Tasks((1, Rank, Common, 0, 6), (2, MonthCard, Common, 0, 1));
        _tasks.InitStates([new() { ActivityType = (ActivityType)Rank }, new() { ActivityType = (ActivityType)MonthCard }]);
        Assert.Equal((5, false, 0), (_tasks.TaskUICompleteState(1), _tasks.TaskIsComplete(1), _tasks.TaskUICompleteState(2)));

        // Level 6 meets the target of 6 with no report made, because this type is read from the
        // player at each question.
        _game.playerInfo = _game.playerInfo.With(p => p.Level = 6);
        // The card ends 60 after the current time and is therefore still running.
        _game.ProductPackage.MonthlyCardInfo = new() { EndTime = 1_700_000_060 };
        Assert.Equal((true, 1, ""), (_tasks.TaskIsComplete(1), _tasks.TaskUICompleteState(2), _tasks.TaskUIText(2)));

        _game.ClientConfig = (int)ClientConfigType.APP_REVIEW;
        Assert.False(_tasks.TaskIsShowCondition(2));
    }

    /// <summary>Otherwise players see that they have done it only at their next login.</summary>
    [Fact]
    public void The_game_counts_along_whatever_the_server_counts()
    {
        string[] counted = [.. Code("server", "*.cs").SelectMany(code => Counts().Matches(code)).Select(count => count.Groups["what"].Value)];
        string along = string.Concat(Code("client/features/activities/goals", "NManagerBehavior*.cs"));
        // With few or no matches the next check would pass without having compared much.
        Assert.True(counted.Length > 20);
        // The opening parenthesis asks for the name as a first argument; written with its enum in
        // front it would not be found.
        Assert.DoesNotContain(counted, what => !along.Contains($"({what}", StringComparison.Ordinal));

        // Needs the source folders next to the game data folder, as it reads the code from disk.
        static IEnumerable<string> Code(string folder, string files) =>
            Directory.EnumerateFiles(Path.Combine(GameData.Folder, "..", folder), files, SearchOption.AllDirectories).Select(File.ReadAllText);
    }

    [GeneratedRegex(@"\.Count\w*\(ActivityType\.(?<what>\w+)")]
    private static partial Regex Counts();

    /// <summary>
    /// Replaces the global table. Two empty lines stand between the header and the first row, and
    /// the dates and hours are wide enough that no task is out of season during a test.
    /// </summary>
    private static void Tasks(params (int Id, int Type, int SubType, int About, int Target)[] tasks) =>
        NGlobal.SysActivityList = GameData.Table<NSysActivityInfoList>(string.Join('\n',
        [
            "ID@TYPE@SUB_TYPE@GOAL_ID@TARGET@START_TIME@END_TIME@DAY_START_TIME@DAY_END_TIME", "", "",
            .. tasks.Select(t => $"{t.Id}@{t.Type}@{t.SubType}@{t.About}@{t.Target}@2020-01-01 00:00:00@2030-01-01 00:00:00@00:00:00@23:59:59"),
        ]));
}
