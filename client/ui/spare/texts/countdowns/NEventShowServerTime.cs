using System.Collections;
using System.Globalization;

namespace Client.Ui;

/// <summary>Shows a time of the server's clock: the value, or without one the present time.</summary>
public sealed class NEventShowServerTime : NTreeLeaf
{
    private const string ClockText = "21";

    /// <summary>How far the shown clock is ahead of the server's.</summary>
    private int _ahead;

    [Authored] public Label timeLabel { get; set; } = null!;

    /// <summary>The key of the text around the time.</summary>
    [Authored] public string cnKey { get; set; } = "";

    /// <summary>Whether the clock runs on, or stands at the value.</summary>
    [Authored] public bool isGoCoroutine { get; set; }

    /// <summary>Whether the date shows too.</summary>
    [Authored] public bool isShowAllTime { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        _ahead = data is null or "" ? 0 : (data.AsInt() ?? 0) - NGlobal.MGame.ServerTime();
        StopRoutines();
        if (isGoCoroutine)
            StartRoutine(Run());
        else
            Show();
    }

    private IEnumerator Run()
    {
        while (true)
        {
            Show();
            yield return 1f;
        }
    }

    private void Show()
    {
        var date = NUtils.GetDateTimeByTimestamps(NGlobal.MGame.ServerTime() + _ahead);
        string text = isShowAllTime ? date.ToString("f", CultureInfo.CurrentCulture) : date.ToString("HH:mm:ss", CultureInfo.InvariantCulture);
        timeLabel.Text = NManagerLanguage.TextByKeyAndValue(cnKey.Length > 0 ? cnKey : ClockText, text);
    }
}
