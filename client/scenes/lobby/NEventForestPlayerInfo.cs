namespace Client.Scene;

/// <summary>Keeps what a panel shows of the player up to date.</summary>
public sealed class NEventForestPlayerInfo : NForestLeaf
{
    protected override void ForestData(string eventKey, object? data)
    {
        PlayerValues.Push(treeRoot);
        treeRoot?.Push("_playerCouragePoint");
        treeRoot?.Push("_playerStormGold", NGlobal.MGame.playerInfo.StormLandGold);
        treeRoot?.Push("_ShopPoint");
    }
}
