namespace Client.Features;

/// <summary>Lets the guide point at the button that turns a wheel, as long as that costs nothing.</summary>
public sealed class NEventIntroFreeTurn : NEventIntroHand
{
    protected override void OpenIntro(int introId)
    {
        var wheels = NGlobal.MGame.LottoPackage;
        if (wheels.IsFreeByType(wheels.GetLottoType()))
            base.OpenIntro(introId);
    }
}
