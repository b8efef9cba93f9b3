namespace Client.Features;

/// <summary>What a task brings, and how the player gets it.</summary>
internal static class TaskReward
{
    /// <summary>The item that stands for points of the day. They show apart from the other rewards.</summary>
    private const int DayPoints = 881015;

    private static bool IsFullLevel => NGlobal.MGame.GamePackage.PlayerInfoFullLevel;

    public static int PointsOf(NSysActivityList task) => task.AwardList.Find(IsPoints)?.AwardCount ?? 0;

    /// <summary>The experience; nothing for a player who can't grow any more.</summary>
    public static int ExperienceOf(NSysActivityList task) => IsFullLevel ? 0 : task.GetExpReward()?.AwardCount ?? 0;

    /// <summary>All but experience and points. At the highest level there is something else for the experience.</summary>
    public static List<NRewardItemData> ThingsOf(NSysActivityList task)
    {
        var things = task.GetRewardExpectExp();
        if (IsFullLevel && task.ReplaceExpReward is { } instead)
            things.Add(instead);
        RemovePoints(things);
        return things;
    }

    /// <summary>Shows a reward with its amount beside it instead of on it.</summary>
    public static void Show(NRewardItemData reward, NLuaWidgetBase widget, Label number)
    {
        var plain = NRewardItemData.CloneRewardData(reward);
        plain.AwardCount = 0;
        widget.Event(plain);
        number.Text = $"x{reward.AwardCount}";
    }

    /// <summary>Asks the server for the reward, and shows it. The task counts as taken when the player has seen it.</summary>
    /// <param name="answered">Called at once, even if the server refuses.</param>
    public static void Take(NSysActivityList task, Action? taken, Action? answered = null) => NRequest.RequestActivityGetAward(task.ID, (given, player) =>
    {
        if (given)
            Open(task, player, taken);
        answered?.Invoke();
    });

    private static void Open(NSysActivityList task, PlayerInfo? player, Action? taken)
    {
        NContainerLobby.Instance?.OpenRewardInfo(ShownFor(task), ERewardTip.Task, () =>
        {
            NGlobal.MBehavior.CompleteTask(task.ID);
            NRequest.Take(player);
            if (task.Type == (int)ActivityType.GET_REWARD)
                NToLuaInterface.OpenManagerPush(EFirstPushState.FirstGetHeart);
            taken?.Invoke();
        });
        NForestRoot.Broadcast("_taskActivityCurrentState");
    }

    private static List<NRewardItemData> ShownFor(NSysActivityList task)
    {
        if (IsFullLevel)
            return ThingsOf(task);

        List<NRewardItemData> rewards = [.. task.AwardList];
        RemovePoints(rewards);
        return rewards;
    }

    private static void RemovePoints(List<NRewardItemData> rewards)
    {
        if (rewards.FindIndex(IsPoints) is >= 0 and var place)
            rewards.RemoveAt(place);
    }

    private static bool IsPoints(NRewardItemData reward) => reward.AwardId == DayPoints;
}
