namespace Client.Features;

/// <summary>What is special about the tasks of one kind. Without anything said, what the player does counts at once.</summary>
public sealed record TaskKind(ActivityType Type)
{
    /// <summary>Only the server counts, or the progress shows elsewhere.</summary>
    public bool CountsElsewhere { get; init; }

    /// <summary>Finds the progress from the task and what was counted for it.</summary>
    public Func<NSysActivityList, int, int> Progress { get; init; } = (_, counted) => counted;

    /// <summary>Players see only whether the target is reached.</summary>
    public bool IsYesOrNo { get; init; }

    /// <summary>Counts only while the task is shown.</summary>
    public bool CountsWhileShown { get; init; }

    public Func<NSysActivityList, bool> IsOffered { get; init; } = _ => true;

    /// <summary>Stands in place of the progress.</summary>
    public Func<int, string> Text { get; init; } = _ => "";

    /// <summary>The task leads to where it is done; null leaves that to the tasks of the day.</summary>
    public bool? HasWay { get; init; }

    /// <summary>The way there. Goals of weeks, events and guilds take it in any case.</summary>
    public Action<NSysActivityList> Go { get; init; } = _ => { };

    /// <summary>The name under which the visits to that place are counted, if they are.</summary>
    public string Visit { get; init; } = "";

    public void Goto(NSysActivityList task)
    {
        Go(task);
        if (Visit.Length > 0)
            NManagerAnalytics.Instance.OpenEvent(Visit);
    }
}
