using System.Collections;

namespace Client.Scene;

/// <summary>Tells when hearts come back, for as long as its box is open.</summary>
public sealed class NEventHeartTip : NTreeLeaf
{
    private const int Low = 97;
    private const int High = 147;

    [Authored] public Node tipObject { get; set; } = null!;
    [Authored] public Label labelTime { get; set; } = null!;
    [Authored] public Widget background { get; set; } = null!;
    [Authored] public Label labelBuyHeart { get; set; } = null!;
    [Authored] public Label labelNextHeartTime { get; set; } = null!;
    [Authored] public Label labelFullHeartTime { get; set; } = null!;

    public void Close() => tipObject.SetActive(false);

    protected override void TreeData(string? eventKey, object? data)
    {
        tipObject.SetActive(true);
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
        var game = NGlobal.MGame;
        var hearts = game.syncHeart;
        bool full = hearts.Heart >= hearts.MaxHeart;
        labelTime.Text = NManagerLanguage.TextByKeyAndValue(21, NDataLotto.FormatTimer((int)NUtils.GetDateTimeByTimestamps(game.ServerTime()).TimeOfDay.TotalSeconds));
        labelBuyHeart.Text = NManagerLanguage.TextByKeyAndValue(22, hearts.DailyCurrentCount, game.BuyHeartCount);
        labelFullHeartTime.Node.SetActive(!full);
        background.Height = full ? Low : High;
        if (full)
        {
            labelNextHeartTime.Text = NManagerLanguage.TextByKeyAndValue(26);
            return;
        }

        int next = game.syncTimer.NowResidueTime(hearts.HeartFullTime, hearts.CurrentTime, NConstValue.HeartCDTime);
        int all = game.syncTimer.FullResidueTime(hearts.HeartFullTime, hearts.CurrentTime);
        labelNextHeartTime.Text = NManagerLanguage.TextByKeyAndValue(23, NDataLotto.FormatTimer(next));
        labelFullHeartTime.Text = NManagerLanguage.TextByKeyAndValue(24, NDataLotto.FormatTimer(all));
    }
}
