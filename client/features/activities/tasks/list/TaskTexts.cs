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

        // Without a pass there is no time to tell.
        return NGlobal.MGame.ProductPackage.GetMonthlyLeftTimes() is [var days, var hours] && days + hours > 0
            ? name + NManagerLanguage.TextByKeyAndValue("template2_left", days, hours)
            : name;
    }

    public static string Description(NSysActivityList task) => CountingDescriptions.Contains(task.EventDescription)
        ? NManagerLanguage.TextByKeyAndValue(task.EventDescription, task.Target)
        : NManagerLanguage.TextByKeyAndValue(task.EventDescription);
}
