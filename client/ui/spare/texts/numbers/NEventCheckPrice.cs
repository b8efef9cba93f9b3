namespace Client.Ui;

/// <summary>Lets a button be pressed only by who has enough gold.</summary>
public sealed class NEventCheckPrice : NTreeLeaf
{
    [Authored] public Button button { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => button.IsEnabled = NGlobal.MGame.playerInfo.Gold >= (data.AsInt() ?? 0);
}
