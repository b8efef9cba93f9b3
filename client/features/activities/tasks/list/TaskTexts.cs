namespace Client.Features;

/// <summary>What tasks are called and ask for.</summary>
internal static class TaskTexts
{
    /// <summary>Descriptions with a place for the number to reach.</summary>
    private static readonly string[] CountingDescriptions = ["activity_eventDescription_36", "activity_eventDescription_160001"];

    public static string Name(NSysActivityList task)
    {
        string name = NManagerLanguage.TextByKeyAndValue(task.EventName);
        var pass = NGlobal.MGame.ProductPackage;
        if (task.Type != (int)ActivityType.MONTH_AWARDS || !pass.MonthlyCardEffect())
            return name;

        var left = pass.GetMonthlyLeftTimes();
        return name + (left[0] > 0 ? NManagerLanguage.TextByKeyAndValue("template2_left", left[0], left[1]) : NManagerLanguage.TextByKeyAndValue("template2_last"));
    }

    public static string Description(NSysActivityList task) => CountingDescriptions.Contains(task.EventDescription)
        ? NManagerLanguage.TextByKeyAndValue(task.EventDescription, task.Target)
        : NManagerLanguage.TextByKeyAndValue(task.EventDescription);
}
