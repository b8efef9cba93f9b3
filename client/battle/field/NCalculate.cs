namespace Client.Battle;

/// <summary>Decides and measures what is placed on the field.</summary>
public static class NCalculate
{
    /// <summary>Whether a pick-up comes out, by the random numbers of its kind: the more the attackers are hurt, the sooner.</summary>
    public static bool AppearProp(int propID, FP weight)
    {
        var (least, most) = (NGlobal.ParameterInfo.MinHPRatio, NGlobal.ParameterInfo.MaxHPRatio);
        var health = NGlobal.MPhase.CurAttackHP / NGlobal.MPhase.SumAttackHP;
        if (health <= least)
            return true;
        if (health >= most)
            return false;

        var random = NGlobal.CustomRandom;
        var roll = (propID - NConstValue.MedicKit) switch
        {
            0 => random.MedicKitWeightRnd,
            1 => random.BoostShoesWeightRnd,
            2 => random.OffShieldWeightRnd,
            3 => random.AngerKitWeightRnd,
            4 => random.ThunderBoltWeightRnd,
            _ => FP.Zero,
        };
        var real = TSMath.Clamp(health, least, most);
        Log.Info($"prop id {propID},hp ratio {health},real ratio {real},weight {weight},weight/ratio {weight / real},rnd {roll}");
        return weight / real >= roll;
    }

    public static bool PointInCircle(TSVector2 vPos, TSVector2 vOrig, FP fRadius) => TSVector2.Distance(vPos, vOrig) < fRadius;

    /// <summary>How far a circle must go to touch another one from outside that it starts on the rim of.</summary>
    /// <param name="vOrig">The centre of the circle that stays.</param>
    public static TSVector2 TangentCirclePoint(TSVector2 vOrig, FP fRadiusA, TSVector2 vDir, TSVector2 vStart, FP fRadiusB)
    {
        var way = vDir.Normalized;
        var half = TSVector2.Dot(way, vStart - vOrig);
        var reach = fRadiusA + fRadiusB;
        var root = TSMath.Sqrt(half * half + reach * reach - fRadiusA * fRadiusA);
        return vStart + way * (root > half ? root - half : -half - root);
    }

    /// <summary>The greater root of a·x² + b·x + c if it is above 0, else the other one; 0 if there is none.</summary>
    internal static FP RootAhead(FP a, FP b, FP c)
    {
        var discriminant = b * b - 4 * a * c;
        if (a.Raw == 0 || discriminant < 0)
            return 0;

        var root = TSMath.Sqrt(discriminant);
        return (root > b ? root - b : -root - b) / (2 * a);
    }

    /// <summary>Pushes a circle out of two others, to the nearer place where it touches both.</summary>
    /// <returns>False when it was clear of them.</returns>
    public static bool NearestCircle(in NCircle pCircle0, in NCircle pCircle1, ref NCircle pCircle)
    {
        var reach0 = pCircle0.Radius + pCircle.Radius + NConstValue.MinE;
        var reach1 = pCircle1.Radius + pCircle.Radius + NConstValue.MinE;
        var between = pCircle1.Center - pCircle0.Center;
        var apart = between.Length;
        bool clear = TSVector2.Distance(pCircle.Center, pCircle0.Center) > reach0 && TSVector2.Distance(pCircle.Center, pCircle1.Center) > reach1;
        if (clear || apart.Raw == 0)
            return false;

        // Both places lie across the line between the centres.
        var way = between / apart;
        var along = (apart + (reach0 * reach0 - reach1 * reach1) / apart) / 2;
        var upwards = way.x < 0 ? new TSVector2(way.y, -way.x) : new TSVector2(-way.y, way.x);
        var aside = upwards * TSMath.Sqrt(reach0 * reach0 - along * along);
        var middle = pCircle0.Center + way * along;
        bool above = TSVector2.Distance(middle + aside, pCircle.Center) <= TSVector2.Distance(middle - aside, pCircle.Center);
        pCircle = new(above ? middle + aside : middle - aside, pCircle.Radius);
        return true;
    }
}
