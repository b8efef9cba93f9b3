namespace Client.Ui;

public sealed class NI18HideByPlatformType : Component
{
    /// <summary>The platform that this client counts as.</summary>
    private const string Platform = "android";

    [Authored] public string typeName { get; set; } = "ios";

    protected override void Awake()
    {
        if (typeName == Platform)
            Node.SetActive(false);
    }
}
