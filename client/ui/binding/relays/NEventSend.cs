namespace Client.Ui;

/// <summary>Lets a button tell its panel that it was pressed.</summary>
public sealed class NEventSend : NTreeLeaf
{
    [Authored] public string eventSendKey { get; set; } = "";

    public void SendEvent()
    {
        Log.Info($"Send Event : {eventSendKey}");
        Push(eventSendKey);
    }
}
