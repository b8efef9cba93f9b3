using System.Collections;

namespace Client.Ui;

/// <summary>Shows what the team gains from its sponsors, then lets the battle go on to what its treasures give.</summary>
public sealed class NEventAddInspireValue : NEventAddValue
{
    protected override float Interval => 0.1f;

    protected override IEnumerable<string> TextsOf(object? data) => base.TextsOf((data as NIntent)?.Value("propertyUp") ?? data);

    protected override IEnumerator End()
    {
        yield return 1f;
        NGlobal.MBattleField?.ShowTreasure();
    }
}
