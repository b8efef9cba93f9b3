namespace Client.BattleView;

/// <summary>Coins or diamonds that a battle has brought beside all else.</summary>
public sealed class WonCoins : Component
{
    [Authored] public Picture icon { get; set; } = null!;
    [Authored] public Label count { get; set; } = null!;

    public void Show(NRewardItemData? won)
    {
        Node.SetActive(won != null);
        if (won is null)
            return;

        icon.Load(NManagerGame.LoadCurrencyIcon(won.AwardType), overseas: false);
        count.Text = $"+{won.AwardCount}";
    }
}
