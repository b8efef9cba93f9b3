/*
 * Pushes the player's name, icon, frame, VIP level and balances into a panel's tree, so that every
 * caller fills the same keys. Without a tree nothing is pushed.
 */
namespace Client.Scene;

/// <summary>What panels show of the player, under the keys that their widgets follow.</summary>
internal static class PlayerValues
{
    public static void Push(NTreeRoot? panel)
    {
        var game = NGlobal.MGame;
        var player = game.playerInfo;
        panel?.Push("_playerName", player.NickName);
        panel?.Push("_playerIcon", player.Icon);
        panel?.Push("_playerIconKuang", player.Iconkuang);
        panel?.Push("_playerVip", game.Vip.VipLevel);
        panel?.Push("_playerRmb", player.Rmb);
        panel?.Push("_playerGold", player.Gold);
        // Hearts and experience go out as bare keys, without a value.
        panel?.Push("_playerHeart");
        panel?.Push("_expShow");
        panel?.Push("_playerLevel", player.Level);
    }
}
