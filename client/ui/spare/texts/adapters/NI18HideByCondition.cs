namespace Client.Ui;

/// <summary>Marks what needs a login that this platform doesn't have.</summary>
public sealed class NI18HideByCondition : Component
{
    protected override void Awake() => Node.SetActive(false);
}
