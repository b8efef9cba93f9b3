namespace Client.Features;

/// <summary>Lets the guide point at the button that turns a wheel, while that costs nothing and surely brings a hero.</summary>
public sealed class NEventIntroFreeTurn : NEventIntroHand
{
    protected override void OpenIntro(int introId)
    {
        var wheels = NGlobal.MGame.LottoPackage;
        if (wheels.GetLottoType() == LottoType.LottoRMB && wheels.IsRmbFree() && wheels.GetLottoHeroCount() == 1)
            base.OpenIntro(introId);
    }
}
