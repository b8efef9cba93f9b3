namespace Client.Ui;

/// <summary>Lets buttons show and hide a node.</summary>
public sealed class NEventActivity3 : Component
{
    [Authored] public Node m_eventObject { get; set; } = null!;

    public void OnActivity() => m_eventObject.SetActive(true);

    public void OffActivity() => m_eventObject.SetActive(false);
}
