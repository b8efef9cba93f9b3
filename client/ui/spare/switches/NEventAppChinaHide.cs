namespace Client.Ui;

/// <summary>Hides a node in the Chinese edition.</summary>
public sealed class NEventAppChinaHide : Component
{
    [Authored] public Node m_obj { get; set; } = null!;

    protected override void Start() => m_obj.SetActive(NGameConfig.ClientType != EClientType.China);
}
