namespace Client.Features;

/// <summary>Diamonds for money, and what they make of a player.</summary>
public sealed class UILuaVIPPanel : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_refreshVipPanel");
        NRequest.RequestVipPanel(() => Push("_vipGiftPacks"));
    }
}
