/*
 * Shows one card face down or open; a tap goes to ScoreGameCards, which decides whether the card
 * may turn and then calls Open.
 */
using Protocol;

namespace Client.BattleView;

/// <summary>A card with a reward below it.</summary>
public sealed class ScoreGameCard : Component
{
    private ScoreGameCards _cards = null!;

    [Authored] public Node back { get; set; } = null!;
    [Authored] public NCommonObject reward { get; set; } = null!;

    public bool IsOpen { get; private set; }

    /// <summary>
    /// Must come before Turn, which needs the cards kept here.
    /// </summary>
    public void Deal(ScoreGameCards cards)
    {
        _cards = cards;
        IsOpen = false;
        back.SetActive(true);
        reward.Node.SetActive(false);
    }

    /// <summary>
    /// Shows the first reward alone; an empty list opens the card without one.
    /// </summary>
    public void Open(IReadOnlyList<CommonReward> given)
    {
        IsOpen = true;
        back.SetActive(false);
        reward.Node.SetActive(given.Count > 0);
        if (given.Count > 0)
            reward.ShowReward(given[0].Type, given[0].Id, given[0].Count);
    }

    public void Turn() => _cards.Turn(this);
}
