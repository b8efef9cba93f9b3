namespace Client.Features;

/// <summary>What tasks are called and ask for.</summary>
internal static class TaskTexts
{
    /// <summary>Descriptions with a place for the number to reach.</summary>
    private static readonly string[] CountingDescriptions = ["activity_eventDescription_36", "activity_eventDescription_160001"];

    public static string Name(NSysActivityList task)
    {
        string name = NManagerLanguage.TextByKeyAndValue(task.EventName);
        if (task.Type != (int)ActivityType.MONTH_AWARDS)
            return name;

        var left = NGlobal.MGame.ProductPackage.GetMonthlyLeftTimes();
        return name + NManagerLanguage.TextByKeyAndValue("template2_left", left[0], left[1]);
    }

    public static string Description(NSysActivityList task) => CountingDescriptions.Contains(task.EventDescription)
        ? NManagerLanguage.TextByKeyAndValue(task.EventDescription, task.Target)
        : NManagerLanguage.TextByKeyAndValue(task.EventDescription);
}
