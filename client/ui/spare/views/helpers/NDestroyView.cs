namespace Client.Ui;

/// <summary>Leads back and destroys the panel that is left.</summary>
public sealed class NDestroyView : Component
{
    internal void OnClick() => NViewContainerBase.Instance?.DestroyView();
}
