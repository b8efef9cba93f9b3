/*
 * Shows the LevelEndData of a finished level: gold, diamonds and a box for each drop. OpenPanel
 * first builds the boxes and fits the sheet to them, then starts the routine that opens them in
 * turn. Closing goes back a view and lets the scripts reopen the chapter.
 */
using System.Collections;

namespace Client.Features;

/// <summary>What a level of the ancient dungeon has left: gold, and boxes that open one after another.</summary>
public sealed class NUIAncientProfit : NViewBase
{
    private const int Row = 5;
    private const int RowsSeen = 2;
    private const int Top = 190;

    private readonly List<NUIProfitStuff> profitStuffs = [];

    [Authored] public Label Coinnumber { get; set; } = null!;
    [Authored] public WonCoins diamonds { get; set; } = null!;
    [Authored] public Node profitstuffobj { get; set; } = null!;
    [Authored] public Layout profitStuffGrid { get; set; } = null!;

    /// <summary>The sheet, which ends below what it shows, and the button on it.</summary>
    [Authored] public Sprite bg { get; set; } = null!;
    [Authored] public Button take { get; set; } = null!;

    /// <summary>Seconds between two boxes.</summary>
    [Authored] public float boxOpenTime { get; set; } = 0.2f;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        if (data?.Value<LevelEndData>("AncientProfitData") is not { } end)
            return;

        Coinnumber.Text = end.goldAdd.AsText();
        diamonds.Show(end.coins);
        CreateProfitStuff(end.levelDropItem ?? []);
        StartRoutine(ShowRewardAnimation());
    }

    public override void KeyBack() => CloseProfit();

    public void CloseProfit()
    {
        Views.Back();
        UILuaAncientCheckPoint.Return();
    }

    private void CreateProfitStuff(List<LevelDropItem> drops)
    {
        NUIProfitStuff.Clear(profitStuffs);
        foreach (var drop in drops)
            NUIProfitStuff.Add(profitStuffs, profitstuffobj, profitStuffGrid, drop.ItemId, drop.Count);

        profitStuffGrid.RepositionNow();
        // Up to five drops fit in one row; a sixth needs the higher sheet.
        Fit(drops.Count <= Row ? 330 : 450);
    }

    /// <summary>
    /// Everything is measured down from Top, with the button 56 above the lower end. A height of
    /// 330 puts the sheet at 25 and the button at -84; 450 puts them at -35 and -204.
    /// </summary>
    private void Fit(int height)
    {
        bg.Height = height;
        bg.Node.LocalPosition = new(0, Top - height / 2, 0);
        take.Node.LocalPosition = new(0, Top - height + 56, 0);
    }

    private IEnumerator ShowRewardAnimation()
    {
        for (int i = 0; i < profitStuffs.Count; i++)
        {
            yield return boxOpenTime;
            profitStuffs[i].Show();
            int opened = i + 1;
            // Scrolling starts once the two visible rows are open, and only at the end of a row
            // with more to come. Of 12 boxes, the tenth scrolls; of 10, none does.
            if (opened < Row * RowsSeen || opened % Row != 0 || opened == profitStuffs.Count)
                continue;

            Push("_scollViewTrans");
            yield return boxOpenTime;
        }
    }
}
