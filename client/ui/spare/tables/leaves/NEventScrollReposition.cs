namespace Client.Ui;

/// <summary>Lets a button scroll a list back to its start.</summary>
public sealed class NEventScrollReposition : Component
{
    [Authored] public ScrollView m_scrollView { get; set; } = null!;

    public void Repositon()
    {
        Log.Info("reposition ...");
        m_scrollView.ResetPosition();
    }
}
