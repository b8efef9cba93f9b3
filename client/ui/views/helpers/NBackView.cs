namespace Client.Ui;

public sealed class NBackView : Component
{
    internal void OnClick() => NViewContainerBase.Instance?.BackView();
}
