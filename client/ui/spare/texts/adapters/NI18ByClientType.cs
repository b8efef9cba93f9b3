namespace Client.Ui;

/// <summary>Base of what changes a panel's layout for one edition of the client, once.</summary>
public abstract class NI18ByClientType : Component
{
    [Authored] public EClientType EClientType { get; set; } = EClientType.Overseas;

    protected abstract void Adapt();

    protected override void Awake()
    {
        if (NGameConfig.ClientType == EClientType)
            Adapt();
    }
}
