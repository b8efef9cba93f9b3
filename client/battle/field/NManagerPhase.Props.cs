namespace Client.Battle;

/// <summary>Which pick-ups come out: the more the attackers are hurt, the more.</summary>
public sealed partial class NManagerPhase
{
    /// <summary>Whether the last roll for a pick-up has brought it out.</summary>
    public bool PropAppear { get; private set; }

    /// <summary>By row of the phase, where pick-ups have come out in this turn.</summary>
    public TSVector[] PropPositions { get; private set; } = [];

    public void AppearProp()
    {
        if (PhaseInfo.PropTurns is not { } turns)
            return;

        PropPositions = new TSVector[turns.Length];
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
            PropAppear = NCalculate.AppearProp(prop.ActorInfo.ID, weight);
            if (!PropAppear || prop.Show)
                continue;

            PropPositions[i] = prop.Place;
            prop.Show = true;
        }
    }
}
