namespace Client.Battle;

/// <summary>Sparks that fly to a hero and charge it. How they fly is the view's; when they arrive is the battle's.</summary>
public sealed class NManagerDrop
{
    public static readonly FP FlightTime = FP.Half;

    public void DropAnger(int iAngerIndex, TSVector vOrig, NActorHero? pCurHero)
    {
        if (pCurHero is null)
            return;

        NGlobal.BattleView.DropAnger(vOrig, pCurHero);
        NGlobal.ManagerUpdate.StartCoroutine(FlightTime, () =>
        {
            if (!pCurHero.Alive())
                return;

            pCurHero.ChangeAnger(iAngerIndex);
            pCurHero.Looks.AbsorbAnger(NGlobal.ParameterInfo.AngerRimTime);
        });
    }
}
