namespace Client.Battle;

/// <summary>Which pick-ups come out: the more the attackers are hurt, the more.</summary>
public sealed partial class NManagerPhase
{
    /// <summary>Whether a pick-up lies on the field.</summary>
    public bool PropAppear => ActorGroup.PropList.Exists(IsOut);

    public IEnumerable<TSVector> PropPositions => ActorGroup.PropList.FindAll(IsOut).Select(ActorNGUIPosition);

    public void AppearProp()
    {
        if (PhaseInfo.PropTurns is not { } turns)
            return;

        for (int i = 0; i < turns.Length; i++)
        {
            if (ActorGroup.PropList.ElementAtOrDefault(i) is not NActorProp prop)
            {
                Log.Error($"phase id {PhaseInfo.ID} prop turn != prop count");
                continue;
            }

            bool due = TurnCount > turns[i] || turns[i] != 0 && TurnCount % turns[i] == 0;
            if (prop.Valid || prop.CurState == EActorState.EAS_Dead || !due)
                continue;

            // The roll is made also for one that is out already, so that the numbers drawn stay the same.
            var weight = i < PhaseInfo.PropWeights?.Length ? PhaseInfo.PropWeights[i] : FP.Zero;
            if (NCalculate.AppearProp(prop.ActorInfo.ID, weight) && !prop.Show)
                prop.Show = true;
        }
    }

    private static bool IsOut(NActor prop) => prop is NActorProp { Show: true };
}
