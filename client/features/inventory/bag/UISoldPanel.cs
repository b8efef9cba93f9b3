/*
 * Prepares the sale of one stack, from 1 up to its whole count. A stack that is not found is
 * replaced by a new StuffInfo, which spares the null checks.
 */
namespace Client.Features;

/// <summary>Lets the player choose how many of a thing to sell.</summary>
public sealed class UISoldPanel : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        var stack = NGlobal.MGame.StuffInfoPackage.GetStuffInfo(data?.Value<int>("_dataId") ?? 0) ?? new();
        // The limits go into the intent too, because it is itself pushed as "_numberRange".
        data?.Push("_minNumber", 1);
        data?.Push("_maxNumber", stack.Count);
        base.OpenPanel(data);
        Push("_count", stack.Count);
        Push("_dataId", stack.Id);
        Push("_price", NGlobal.SysItemInfoList[stack.ItemId]?.SoldGold ?? 0);
        Push("_minNumber", 1);
        Push("_maxNumber", stack.Count);
        Push("_numberRange", data);
    }
}
