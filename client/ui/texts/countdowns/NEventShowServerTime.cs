using System.Collections;
using System.Globalization;

namespace Client.Ui;

/// <summary>Shows a time of the server's clock: the value, or without one the present time.</summary>
public sealed class NEventShowServerTime : NTreeLeaf
{
    private const string ClockText = "21";

    private int timeValue;

    [Authored] public Label timeLabel { get; set; } = null!;

    /// <summary>The key of the text around the time.</summary>
    [Authored] public string cnKey { get; set; } = "";

    /// <summary>The clock runs on.</summary>
    [Authored] public bool isGoCoroutine { get; set; }

    /// <summary>With the date.</summary>
    [Authored] public bool isShowAllTime { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        timeValue = data is null or "" ? NGlobal.MGame.ServerTime() : data.AsInt() ?? 0;
        StopRoutines();
        if (isGoCoroutine)
            StartRoutine(Run());
        else
            Show();
    }

    private IEnumerator Run()
    {
        for (; ; timeValue++)
        {
            Show();
            yield return 1f;
        }
    }

    private void Show()
    {
        var date = NUtils.GetDateTimeByTimestamps(timeValue);
        string text = isShowAllTime ? date.ToString("f", CultureInfo.CurrentCulture) : date.ToString("HH:mm:ss", CultureInfo.InvariantCulture);
        timeLabel.Text = NManagerLanguage.TextByKeyAndValue(cnKey.Length > 0 ? cnKey : ClockText, text);
    }
}
