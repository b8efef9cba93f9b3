namespace Client.Features;

/// <summary>Tells what a team gains, a line for each.</summary>
public sealed class TeamGains : NTreeLeaf
{
    [Authored] public Label label { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) =>
        label.Text = string.Join('\n', (data as IEnumerable<string> ?? []).DefaultIfEmpty(NManagerLanguage.TextByKeyAndValue("team_no_gains")));
}
