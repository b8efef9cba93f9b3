namespace Client.Ui;

/// <summary>Takes unwanted words out of what the player types.</summary>
public sealed class NCheckInput : Component
{
    [Authored] public Input m_input { get; set; } = null!;

    public void CheckInput()
    {
        NManagerLanguage.CheckFilterKey(m_input.Value, out var allowed);
        m_input.Value = allowed;
    }
}
