/*
 * Shows the extra things and coins of a sweep, or a line of text if there were neither.
 * SetGridsPlay prepares the slots and shows the coins at once, while PopIn switches the things on
 * one after the other.
 */
using System.Collections;

namespace Client.Features;

/// <summary>What a whole sweep has brought besides.</summary>
public sealed class NRaidsItem_2 : Component
{
    private const float Pause = 0.2f;
    private const int NothingThisTime = 2112;

    [Authored] public Label m_noRewardsLabel { get; set; } = null!;
    [Authored] public WonCoins coins { get; set; } = null!;
    [Authored] public Node[] stuffObj { get; set; } = [];

    public void ResetObj()
    {
        foreach (var slot in stuffObj)
            slot.SetActive(false);
    }

    /// <param name="number">Of the things.</param>
    public void SetGridsPlay(int number, NRewardItemData? won)
    {
        // Clears what an earlier sweep has left, since PopIn only ever switches slots on.
        ResetObj();
        SweepPlaces.Arrange(stuffObj, number);
        coins.Show(won);
        // Coins alone are enough to keep the text away, even if number is 0.
        m_noRewardsLabel.Node.SetActive(number == 0 && won is null);
        m_noRewardsLabel.Text = NManagerLanguage.TextByKeyAndValue(NothingThisTime);
        if (number > 0)
            StartRoutine(PopIn(number));
    }

    private IEnumerator PopIn(int number)
    {
        // Stops at the last slot if there are more things than places.
        for (int i = 0; i < Math.Min(number, stuffObj.Length); i++)
        {
            stuffObj[i].SetActive(true);
            NManagerSoundEffect.Instance?.PlaySound("getitem");
            yield return Pause;
        }
    }
}
