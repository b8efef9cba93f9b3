namespace Client.Features;

/// <summary>Gives the potion that the player has chosen in the bag to heroes.</summary>
public sealed class UIAddExp : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_setData");
        Push("_itemId", NGlobal.MGame.StuffInfoPackage.GetStuffInfo(data?.Value<int>("_dataId") ?? 0)?.ItemId ?? 0);
        Push("_potionsLeft", data?.Value<int>("_count") ?? 0);
    }
}
