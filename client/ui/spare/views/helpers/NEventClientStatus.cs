namespace Client.Ui;

/// <summary>Shows what only some editions of the client have.</summary>
public sealed class NEventClientStatus : Component
{
    [Authored] public Node m_overseasObj { get; set; } = null!;
    [Authored] public bool m_isOverseasObj { get; set; } = true;

    protected override void Start() => m_overseasObj.SetActive(m_isOverseasObj);
}
