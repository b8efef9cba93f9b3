using System.Globalization;
using static Protocol.ActivityType;

namespace Client.Features;

/// <summary>When the reward can be taken.</summary>
public sealed partial class ActivityItemInfo
{
    /// <summary>Activities whose nine goals stand in a square, and the one whose goals are things to be collected.</summary>
    private const int Square = 6, LaterSquare = 14, Collection = 10;

    private const int FewestThings = 3;

    /// <summary>The line of the square that each of these kinds asks for, by places from 1.</summary>
    private static readonly Dictionary<Protocol.ActivityType, int[]> Lines = new()
    {
        [ACTIVITY_COMPLETE_123] = [1, 2, 3],
        [ACTIVITY_COMPLETE_456] = [4, 5, 6],
        [ACTIVITY_COMPLETE_789] = [7, 8, 9],
        [ACTIVITY_COMPLETE_ALL] = [1, 2, 3, 4, 5, 6, 7, 8, 9],
        [ACTIVITY_COMPLETE_369] = [3, 6, 9],
        [ACTIVITY_COMPLETE_258] = [2, 5, 8],
        [ACTIVITY_COMPLETE_147] = [1, 4, 7],
    };

    /// <summary>By the rule of the activity that it belongs to.</summary>
    /// <param name="goals">All of the activity, in their order.</param>
    /// <param name="itemIds">The things that it collects, if any.</param>
    public bool CanBeTaken(List<ActivityItemInfo> goals, string itemIds) => Type switch
    {
        Square or LaterSquare => CanGotReward_(goals),
        Collection when itemIds.Length > 0 => CanGotReward_ForType10(itemIds),
        _ => CanGotReward(),
    };

    /// <summary>A lower rank is a better one, and 0 is none.</summary>
    public bool CanGotReward() => (Protocol.ActivityType)ActivityType switch
    {
        COMPETITION_HISTORY_MAX_RANK or APVP_RANKING_COMPLETED or SCORE_RANKING_COMPLETED or MASTER_RANKING_COMPLETED =>
            CurrentCount != 0 && CurrentCount <= TargetCount,
        SELF_COMPETITION_COUNT when NGlobal.MGame.CompetionPackage.CompletionTaskComplete => true,
        WEEK_CHECK => !IsGotReward && CurrentCount == TargetCount,
        _ => CurrentCount >= TargetCount,
    };

    public bool CanGotReward_(List<ActivityItemInfo> goals) => Lines.TryGetValue((Protocol.ActivityType)ActivityType, out var line) && CanGotReward_(goals, line);

    /// <param name="places">Counted from 1.</param>
    public bool CanGotReward_(List<ActivityItemInfo> goals, IEnumerable<int> places) =>
        places.All(place => place <= goals.Count && goals[place - 1].CanGotReward());

    public bool CanGotReward_ForType10(string itemIds)
    {
        string[] ids = itemIds.Split(',');
        return ids.Length >= FewestThings
            && ids.All(static id => !int.TryParse(id, CultureInfo.InvariantCulture, out int item) || NGlobal.MGame.StuffInfoPackage.ItemCount(item) > 0);
    }
}
