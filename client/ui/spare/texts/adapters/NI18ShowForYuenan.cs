namespace Client.Ui;

/// <summary>Marks what belongs to an edition that this client isn't.</summary>
public sealed class NI18ShowForYuenan : Component
{
    protected override void Awake() => Node.SetActive(false);
}
