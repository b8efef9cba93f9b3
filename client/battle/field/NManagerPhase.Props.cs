namespace Client.Battle;

/// <summary>Which pick-ups come out: the more the attackers are hurt, the more.</summary>
public sealed partial class NManagerPhase
{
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
            PropAppear = Rolls(prop.ActorInfo.ID, weight);
            if (!PropAppear || prop.Show)
                continue;

            PropPositions[i] = prop.Place;
            prop.Show = true;
        }
    }

    /// <summary>Decides whether a pick-up comes out, with the random numbers of its kind.</summary>
    public bool Rolls(int prop, FP weight)
    {
        var (least, most) = (NGlobal.ParameterInfo.MinHPRatio, NGlobal.ParameterInfo.MaxHPRatio);
        var health = CurAttackHP / SumAttackHP;
        if (health <= least)
            return true;
        if (health >= most)
            return false;

        var random = NGlobal.CustomRandom;
        var roll = (prop - NConstValue.MedicKit) switch
        {
            0 => random.MedicKitWeightRnd,
            1 => random.BoostShoesWeightRnd,
            2 => random.OffShieldWeightRnd,
            3 => random.AngerKitWeightRnd,
            4 => random.ThunderBoltWeightRnd,
            _ => FP.Zero,
        };
        return weight / TSMath.Clamp(health, least, most) >= roll;
    }
}
