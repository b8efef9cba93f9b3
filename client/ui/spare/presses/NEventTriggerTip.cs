namespace Client.Ui;

/// <summary>Pushes one key while its node is pressed and another one after, such as those of a tip.</summary>
public sealed class NEventTriggerTip : NTreeLeaf
{
    [Authored] public string triggerEventKey { get; set; } = "";
    [Authored] public string untriggerEventKey { get; set; } = "";
    [Authored] public int eventData { get; set; }

    public bool isPress { get; private set; }

    internal void OnPress(bool pressed)
    {
        if (!Enabled || pressed == isPress)
            return;

        isPress = pressed;
        Push(pressed ? triggerEventKey : untriggerEventKey, eventData);
    }
}
