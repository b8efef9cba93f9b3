/*
 * Reveals the rows of a sweep result through a routine that OpenPanel starts once the response and
 * the coins are stored. Play calls ShowRun for one row after another and ends with ShowExtra,
 * which enlarges the sheet for the extra drops. A tap or the back key can stop that routine, and
 * SkipPlaying then fills all rows in one go. SetPlaying switches between the two phases, so the
 * panel can be closed only once playback is over.
 */
using System.Collections;
using System.Numerics;

namespace Client.Features;

/// <summary>Plays back what a sweep has brought, run by run. From the second run on a tap shows the rest at once.</summary>
public sealed class UIRaidsPanel : NViewBase
{
    private const float Pause = 0.3f;
    private const int RowHeight = 200;

    /// <summary>The upper edge of the sheet, and its height around one run and around the last with what comes below, and the button.</summary>
    private const int Top = 290, Low = 264, High = 632;

    private LevelMopUpResponse _mopUpResponse = new();
    private NRewardItemData? _coins;
    /// <summary>
    /// Index of the run being played, from 0. While it is 0 a tap does nothing, so the first run
    /// can't be skipped.
    /// </summary>
    private int waitInt;
    private Routine? _playback;

    /// <summary>Seconds that each run stays alone.</summary>
    [Authored] public float timeScale { get; set; } = 1;
    [Authored] public Sprite sheet { get; set; } = null!;
    [Authored] public ScrollView m_scrollPanel { get; set; } = null!;
    [Authored] public Button m_closeButton { get; set; } = null!;

    /// <summary>Takes taps after the playback, and while it runs.</summary>
    [Authored] public Hitbox m_boxcollider { get; set; } = null!;
    [Authored] public Hitbox m_boxcollider2 { get; set; } = null!;
    [Authored] public NRaidsItem_2 addRaidsItem { get; set; } = null!;

    /// <summary>Tells how much there is now of the item that the player came for.</summary>
    [Authored(Optional = true)] public Node? composeItemObj { get; set; }

    /// <summary>One for each possible run.</summary>
    [Authored] public NRaidsItem[] raidsItem { get; set; } = [];

    protected override bool IsShow => true;

    /// <summary>
    /// The smaller count wins: 12 results with 10 authored rows show 10, so an index below it fits
    /// both lists.
    /// </summary>
    private int Runs => Math.Min(_mopUpResponse.MopUpDropItems.Count, raidsItem.Length);

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        ResetPosition();
        waitInt = 0;
        SetPlaying(true);
        // Must be stored before the routine starts, since Play reads Runs from it. Without data
        // the response is empty, so Play shows no row and goes straight to the closable state.
        _mopUpResponse = data?.Value<LevelMopUpResponse>("LevelMopUpData") ?? new();
        _coins = data?.Value<NRewardItemData>("coins");
        _playback = StartRoutine(Play());
        NGlobal.MGame.VipShopPackage.IsSendVipMsg();
    }

    public void OnClickFinishedPlaying()
    {
        if (Runs <= 1 || waitInt == 0)
            return;

        // Spring and routine stop first, or they could still move the list or show rows after the
        // jump.
        m_scrollPanel.StopSpring();
        _playback?.Stop();
        SkipPlaying();
    }

    public void SkipPlaying()
    {
        for (int i = 0; i < Runs; i++)
            ShowRun(i, sounds: false);
        ShowExtra(_mopUpResponse.ExtraDropItem);
        Push("_scollViewTrans", false);
        m_scrollPanel.ResetPosition();
        // Moves past all rows but the last: three runs give 3 * 200 - 200 = 400. Without runs it
        // stays at 0.
        m_scrollPanel.MoveRelative(new Vector3(0, Math.Max(0, Runs * RowHeight - RowHeight), 0));
        SetPlaying(false);
    }

    public override void KeyBack()
    {
        if (m_closeButton.Node.ActiveSelf)
            CloseButtonClick();
        else
            OnClickFinishedPlaying();
    }

    public void CloseButtonClick()
    {
        ResetPosition();
        Views.Back();
        NGlobal.MGame.ShowSmallGame();
        NForestRoot.Broadcast("_ActivityFlag", NGlobal.MGame.ActivityPackage.RefInActivity());
    }

    public void ResetPosition()
    {
        m_scrollPanel.ResetPosition();
        resetItem();
    }

    public void resetItem()
    {
        // Hides every row, since the next sweep may have fewer runs than the one before.
        foreach (var run in raidsItem)
            run.Node.SetActive(false);
        addRaidsItem.Node.SetActive(false);
        composeItemObj?.SetActive(false);
        Fit(Low);
    }

    private IEnumerator Play()
    {
        for (int i = 0; i < Runs; i++)
        {
            waitInt = i;
            ShowRun(i, sounds: true);
            yield return timeScale;
            // The extra drops belong below the last run, so only that one brings them; earlier
            // runs scroll on instead.
            if (i == Runs - 1)
                ShowExtra([.. _mopUpResponse.ExtraDropItem.OrderByDescending(item => item.Type)]);
            else
                Push("_scollViewTrans");
            yield return Pause;
        }

        SetPlaying(false);
    }

    private void Fit(int height)
    {
        sheet.Height = height;
        // The position is the sheet's middle, so the upper edge stays at 290 while the height
        // changes: 264 gives 290 - 132 = 158, and 632 gives 290 - 316 = -26.
        sheet.Node.LocalPosition = new(0, Top - height / 2, 0);
    }

    private void ShowRun(int i, bool sounds)
    {
        var run = _mopUpResponse.MopUpDropItems[i];
        raidsItem[i].Node.SetActive(true);
        raidsItem[i].SetTitelStr(i + 1);
        raidsItem[i].SetGridsPlay(run.DropItem.Count, sounds);
        raidsItem[i].SetExpAndGold(run.AccountExpAdd, run.GoldAdd);
        Push($"_dropData_{i}", run.DropItem);
    }

    private void ShowExtra(IReadOnlyList<LevelDropItem> extra)
    {
        // SkipPlaying can come here with no runs; the first row then serves as the anchor instead
        // of index -1.
        var last = raidsItem[Math.Max(0, Runs - 1)].Node.LocalPosition;
        Fit(High);
        addRaidsItem.Node.SetActive(true);
        addRaidsItem.Node.LocalPosition = last with { Y = last.Y - RowHeight, Z = 0 };
        addRaidsItem.SetGridsPlay(extra.Count, _coins);
        Push("_dropExtraData", NIntent.With(
            ("_exarDropItemId", extra.Select(item => item.ItemId).ToList()),
            ("_exarDropItemCount", extra.Select(item => item.Count).ToList()),
            ("_exarDropItemType", extra.Select(item => item.Type).ToList())));
        if (NGlobal.MGame.ComposeItemId is > 0 and var wanted)
        {
            composeItemObj?.SetActive(true);
            Push("_composeItem", wanted);
            Push("_composeItemCount", NManagerLanguage.TextByKeyAndValue("sweep_have", NGlobal.MGame.StuffInfoPackage.ItemCount(wanted)));
        }
    }

    private void SetPlaying(bool playing)
    {
        m_closeButton.Node.SetActive(!playing);
        m_boxcollider.Enabled = !playing;
        m_boxcollider2.Enabled = playing;
    }
}
