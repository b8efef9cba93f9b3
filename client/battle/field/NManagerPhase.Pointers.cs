namespace Client.Battle;

/// <summary>Places at which the tutorial points; the middle of the field when there is nothing to point at.</summary>
public sealed partial class NManagerPhase
{
    public static TSVector ActorNGUIPosition(NActor? actor) => actor?.Place ?? TSVector.zero;

    public TSVector GetActiveActorPosition() => ActorNGUIPosition(ActiveActor);

    public TSVector GetActorHeroByIndex(int index) => ActorNGUIPosition(ActorGroup.AttackList.ElementAtOrDefault(index));

    /// <summary>Whom to attack: a boss that stands, or else the nearest enemy.</summary>
    public TSVector GetAttackActorPositon() =>
        ActiveBoss.Find(static boss => boss.Alive() && boss.CurState != EActorState.EAS_FalseDead) is { } boss
            ? boss.Place
            : GetNearMonsterByActiveActor();

    public TSVector GetNearMonsterByActiveActor()
    {
        var from = ActiveActor?.FieldPlace ?? TSVector2.zero;
        var nearest = ActorGroup.DefenceList.MinBy(actor => TSVector2.Distance(actor.FieldPlace, from).Raw);
        if (nearest is null)
            Log.Warning("defenceList.count == 0");
        return ActorNGUIPosition(nearest);
    }
}
