namespace Client.BattleView;

/// <summary>Coins or diamonds that a battle has brought beside all else.</summary>
public sealed class WonCoins : Component
{
    [Authored] public Sprite icon { get; set; } = null!;
    [Authored] public Label count { get; set; } = null!;

    public void Show(NRewardItemData? won)
    {
        Node.SetActive(won != null);
        if (won is null)
            return;

        icon.SpriteName = NManagerGame.SetAwardIcon(won.AwardType);
        count.Text = $"+{won.AwardCount}";
    }
}
