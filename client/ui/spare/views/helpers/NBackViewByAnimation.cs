namespace Client.Ui;

/// <summary>Leads back once the panel's entrance is over.</summary>
public sealed class NBackViewByAnimation : Component
{
    private const float Entrance = 2;

    private bool iscanclick;

    protected override void Awake() => Invoke(DefaultTime, Entrance);

    internal void OnClick()
    {
        if (iscanclick)
            Views.Back();
    }

    private void DefaultTime() => iscanclick = true;
}
