namespace Client.Ui;

/// <summary>Takes the extra room between characters from all labels at and below its node.</summary>
public sealed class NI18Label : Component
{
    protected override void Awake()
    {
        if (NGameConfig.ClientType != EClientType.Overseas)
            return;

        foreach (var label in Node.GetAllBelow<Label>(alsoInactive: true))
            label.SpacingX = 0;
    }
}
