using System.Globalization;

namespace Client.Ui;

/// <summary>Shows by how much each property of a hero has grown. The value is the hero's id.</summary>
public sealed class NEventAddPropValue : NEventAddValue
{
    /// <summary>The text of the first property's name; the others follow.</summary>
    private const int FirstName = 106;

    private static readonly Func<OwnedCardInfo, float>[] Properties =
    [
        static c => c.Str + c.StrOffset,
        static c => c.Dex + c.DexOffset,
        static c => c.Int + c.IntOffset,
        static c => c.Blood + c.BloodOffset,
        static c => c.PhysicalAttack + c.PhysicalAttackOffset,
        static c => c.MagicAttack + c.MagicAttackOffset,
        static c => c.PhysicalDefence + c.PhysicalDefenceOffset,
        static c => c.MagicDefence + c.MagicDefenceOffset,
        static c => c.PhysicalCritical + c.PhysicalCriticalOffset,
        static c => c.MagicCritical + c.MagicCriticaloffset,
        static c => c.PhysicalPenetrate + c.PhysicalPenetrateoffset,
        static c => c.MagicPenetrate + c.MagicPenetrateOffset,
        static c => c.PhysicalStealLife + c.PhysicalStealLifeOffset,
        static c => c.MagicStealLife + c.MagicStealLifeOffset,
        static c => c.Speed + c.SpeedOffset,
        static c => c.RecoverBlood + c.RecoverBloodOffset,
        static c => c.RecoverAnger + c.RecoverAngerOffset,
    ];

    protected override void TreeData(string? eventKey, object? data)
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        if (data.AsInt() is not { } id || heroes.GetOwnedCardInfo(id) is not { } now || heroes.GetOldOwnCardInfo(id) is not { } before)
            return;

        for (int i = 0; i < Properties.Length; i++)
        {
            double rise = Math.Round((double)Properties[i](now) - Properties[i](before), 2);
            if (rise > 0)
                Add(string.Create(CultureInfo.InvariantCulture, $"{NManagerLanguage.TextByKeyAndValue(FirstName + i)} +{rise:0.0}"));
        }

        Play();
    }
}
