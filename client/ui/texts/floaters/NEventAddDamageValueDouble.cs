namespace Client.Ui;

/// <summary>Shows who did how much damage, in whole numbers.</summary>
public sealed class NEventAddDamageValueDouble : NEventAddDamageValue
{
    protected override IEnumerable<string> Damages(object? damages) =>
        (damages as IEnumerable<double> ?? []).Select(static d => Math.Ceiling(d).AsText());
}
