namespace Client.Ui;

/// <summary>Shows what the team gains from its sponsors.</summary>
public sealed class NEventAddInspireValue : NEventAddValue
{
    protected override float Interval => 0.1f;

    protected override IEnumerable<string> TextsOf(object? data) => base.TextsOf((data as NIntent)?.Value("propertyUp") ?? data);
}
