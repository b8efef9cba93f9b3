using Protocol;
using Server;

namespace Trials;

/// <summary>What nobody gathers by tapping. Without it the walk would never see what costs much.</summary>
internal static class Supplies
{
    private const int OfEachThing = 100, Money = 100_000;

    /// <summary>The game finds them when the player signs in.</summary>
    public static void Deliver(World world, long id)
    {
        var player = world.Players.Find(id)!;
        foreach (var item in world.Rules.Items)
            player.Items[item.Id] = Math.Max(player.Count(item.Id), OfEachThing);
        foreach (var coin in Enum.GetValues<CommonAwardType>().Where(Player.IsCoin))
            player.Coins[coin] = Math.Max(player.Coins.GetValueOrDefault(coin), Money);
        (player.Gold, player.Diamonds) = (Math.Max(player.Gold, Money), Math.Max(player.Diamonds, Money));
        world.Players.Save(player);
    }
}
