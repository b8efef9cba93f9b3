namespace Client.Ui;

/// <summary>Gives a button the sprite whose name the value is.</summary>
public sealed class NEventButtonSprite : NTreeLeaf
{
    [Authored(Optional = true)] public Button? m_button { get; set; }

    protected override void TreeData(string? eventKey, object? data) => m_button?.NormalSprite = data as string ?? "";
}
