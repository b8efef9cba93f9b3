namespace Client.Ui;

/// <summary>Marks what belongs to another store.</summary>
public sealed class NI18ToggleForAmazon : Component
{
    [Authored] public bool isShow { get; set; } = true;

    protected override void Awake()
    {
        if (isShow)
            Node.SetActive(false);
    }
}
