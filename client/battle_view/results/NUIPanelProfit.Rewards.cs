using System.Collections;
using Protocol;

namespace Client.BattleView;

public sealed partial class NUIPanelProfit
{
    private const float RowTime = 0.2f;
    private const int Columns = 5;
    private const int RowsSeen = 3;
    private const int RowHeight = 100;
    private const float Largest = 1.6f;

    private readonly List<NUIProfitStuff> profitStuffs = [];

    private int Rows => (profitStuffs.Count + Columns - 1) / Columns;

    /// <summary>Seconds between two boxes.</summary>
    [Authored] public float boxOpenTime { get; set; } = 0.2f;

    [Authored] public Layout profitStuffGrid { get; set; } = null!;
    [Authored] public Node profitStuffObj { get; set; } = null!;
    [Authored] public ScrollView m_scrollPanel { get; set; } = null!;

    /// <summary>Catches a touch while boxes open.</summary>
    [Authored] public Node m_boxcollider { get; set; } = null!;

    /// <summary>The player doesn't want to wait.</summary>
    public void OnClickFinishedPlaying()
    {
        StopRoutines();
        foreach (var stuff in profitStuffs)
            stuff.ShowIcon();
        int hidden = Rows - RowsSeen;
        if (hidden > 0)
        {
            m_scrollPanel.ResetPosition();
            m_scrollPanel.MoveRelative(new(0, hidden * RowHeight, 0));
        }

        PointToButtons();
    }

    /// <summary>A box for each single thing, or for each kind if its things count several times.</summary>
    private void CreateRewards(List<LevelDropItem> drops)
    {
        NUIProfitStuff.Clear(profitStuffs);
        int times = NGlobal.MGame.ActivityPackage.DoubleValueOfBattle();
        foreach (var drop in drops)
        {
            int boxes = times > 1 ? 1 : drop.Count;
            for (int i = 0; i < boxes; i++)
            {
                var stuff = NUIProfitStuff.Add(profitStuffs, profitStuffObj, profitStuffGrid, drop.ItemId, drop.Count / boxes);
                stuff.doubleObj?.Show(times);
                stuff.activityObj?.SetActive(drop.Type > 0);
            }
        }

        // A few things are larger and in the middle, so that they don't look lost.
        int rowsLeft = Math.Max(0, RowsSeen - Rows);
        var grid = profitStuffGrid.Node;
        grid.LocalPosition = new(0, -(1 + rowsLeft) * RowHeight / 2f, 0);
        grid.LocalScale = new(Math.Clamp((float)Columns / Math.Max(1, profitStuffs.Count), 1, Largest));
        profitStuffGrid.RepositionNow();
        // A touch would pull them up to where a list begins.
        m_scrollPanel.Enabled = Rows > RowsSeen;
    }

    private IEnumerator ShowRewardAnimation(int showstar)
    {
        m_boxcollider.SetActive(true);
        yield return showstar * stars.timeDelay;
        for (int i = 0; i < profitStuffs.Count; i++)
        {
            yield return boxOpenTime;
            profitStuffs[i].Show();
            int shown = i + 1;
            if (shown < Columns * RowsSeen || shown % Columns != 0 || shown == profitStuffs.Count)
                continue;

            Push("_scollViewTrans");
            yield return RowTime;
        }

        PointToButtons();
    }

    /// <summary>All is shown, and the player can go on.</summary>
    private void PointToButtons()
    {
        m_boxcollider.SetActive(false);
        m_againGoBtn.Get<ClipPlayer>()?.Play();
        m_closeBtn.Get<ClipPlayer>()?.Play();
    }
}
