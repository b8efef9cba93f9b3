namespace Client.Features;

/// <summary>Shows the place for gifts, unless the value says that a letter has none.</summary>
public sealed class NEventShowMailPanel : NTreeLeaf
{
    [Authored] public Node m_eMail2 { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data) => m_eMail2.SetActive(data.AsFlag() == false);
}
