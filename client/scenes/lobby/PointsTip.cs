/*
 * Fills a tip box with the time until the next point and until all are back, redrawn about once a
 * second. An event from the tree opens the box and starts the routine anew; the routine ends by
 * itself at the first tick that finds the box closed. Subclasses supply the text keys and the
 * numbers, which are read afresh for each drawing.
 */
using System.Collections;

namespace Client.Scene;

/// <summary>Tells when points come back, for as long as its box is open.</summary>
public abstract class PointsTip : NTreeLeaf
{
    private const int Clock = 21;
    private const int Low = 97;
    private const int High = 147;

    [Authored] public Node tipObject { get; set; } = null!;
    [Authored] public Label labelTime { get; set; } = null!;
    [Authored] public Widget background { get; set; } = null!;
    [Authored] public Label labelBuyHeart { get; set; } = null!;
    [Authored] public Label labelNextHeartTime { get; set; } = null!;
    [Authored] public Label labelFullHeartTime { get; set; } = null!;

    /// <summary>Says how long one point takes.</summary>
    [Authored(Optional = true)] public Node? labelHeartTimeInterval { get; set; }

    /// <summary>Texts for the purchases of the day, the next point, all points, and that all are here.</summary>
    private protected abstract (int Bought, int Next, int All, int Full) Texts { get; }

    /// <summary>
    /// FullTime is a server time in seconds, since Draw takes the current server time from it.
    /// </summary>
    private protected abstract (int Now, int Most, int FullTime, int Bought, int ForSale) Points { get; }

    public void Close() => tipObject.SetActive(false);

    protected sealed override void TreeData(string? eventKey, object? data)
    {
        tipObject.SetActive(true);
        // Without this, a second event while the box is open would leave two routines drawing side
        // by side.
        StopRoutines();
        StartRoutine(CrontabDraw());
    }

    private IEnumerator CrontabDraw()
    {
        while (tipObject.ActiveSelf)
        {
            Draw();
            yield return 1f;
        }
    }

    private void Draw()
    {
        int time = NGlobal.MGame.ServerTime();
        var points = Points;
        // More points than the most count as full too, so the countdown never starts from a stock
        // that is over its limit.
        bool full = points.Now >= points.Most;
        labelTime.Text = Say(Clock, NUtils.FullClock((int)NUtils.GetDateTimeByTimestamps(time).TimeOfDay.TotalSeconds));
        labelBuyHeart.Text = Say(Texts.Bought, points.Bought, points.ForSale);
        labelFullHeartTime.Node.SetActive(!full);
        labelHeartTimeInterval?.SetActive(!full);
        background.Height = full ? Low : High;
        if (full)
        {
            labelNextHeartTime.Text = Say(Texts.Full);
            return;
        }

        int left = points.FullTime - time;
        // The remainder is the wait for the next point alone. If HeartCDTime were 300 and 740
        // seconds were left, this would show 140 seconds and the line below 740.
        labelNextHeartTime.Text = Say(Texts.Next, NUtils.FullClock(left % NConstValue.HeartCDTime));
        labelFullHeartTime.Text = Say(Texts.All, NUtils.FullClock(left));
    }

    private static string Say(int key, params object[] values) => NManagerLanguage.TextByKeyAndValue(key, values);
}
