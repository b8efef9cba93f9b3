/*
 * Shows the experience, gold and items of one run, the items popping in one by one. SetGridsPlay
 * arranges the slots and makes them invisible, and the routine PopIn then brings them back in
 * turn.
 */
using System.Collections;

namespace Client.Features;

/// <summary>What one run of a sweep has brought.</summary>
public sealed class NRaidsItem : Component
{
    private const float Pause = 0.2f;
    private const int Nothing = 2116;

    [Authored] public Label m_Titel { get; set; } = null!;

    /// <summary>Stands in the place of items if there are none.</summary>
    [Authored] public Label m_label { get; set; } = null!;
    [Authored] public Label m_expLabel { get; set; } = null!;
    [Authored] public Label m_goldLabel { get; set; } = null!;
    [Authored] public Widget[] stuffObj { get; set; } = [];

    /// <param name="i">From 1 on.</param>
    public void SetTitelStr(int i) => m_Titel.Text = NManagerLanguage.TextByKeyAndValue($"27{i:00}");

    public void SetExpAndGold(int exp, int gold) => (m_expLabel.Text, m_goldLabel.Text) = (exp.AsText(), gold.AsText());

    public void SetGridsPlay(int number, bool isPlayerSound)
    {
        m_label.Node.SetActive(number == 0);
        m_label.Text = NManagerLanguage.TextByKeyAndValue(Nothing);
        SweepPlaces.Arrange(stuffObj.Select(static slot => slot.Node), number);
        // Only the alpha goes to 0, not the nodes' active state, so the arranged slots are there
        // but unseen until PopIn raises them.
        foreach (var slot in stuffObj)
            slot.Alpha = 0;
        if (number > 0)
            StartRoutine(PopIn(number, isPlayerSound));
    }

    private IEnumerator PopIn(int number, bool sounds)
    {
        // More items than slots are left out: 12 items in 10 slots pop in 10 times.
        for (int i = 0; i < Math.Min(number, stuffObj.Length); i++)
        {
            stuffObj[i].Alpha = 1;
            stuffObj[i].Get<ClipPlayer>()?.Play("UIdropAnimo01");
            if (sounds)
                NManagerSoundEffect.Instance?.PlaySound("getitem");
            // Five items come at 0, 0.2, 0.4, 0.6 and 0.8 seconds.
            yield return Pause;
        }
    }
}
