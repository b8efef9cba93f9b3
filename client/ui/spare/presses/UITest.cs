namespace Client.Ui;

/// <summary>An empty panel for trying out widgets.</summary>
public sealed class UITest : NViewBase
{
    public void BtnStart() { }
}
