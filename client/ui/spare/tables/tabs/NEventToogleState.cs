namespace Client.Ui;

/// <summary>What <see cref="NEventToggle"/> pushes in a state: a number, else a text, else nothing.</summary>
public sealed class NEventToogleState
{
    private const int NoNumber = int.MinValue;

    [Authored] public int eventState { get; set; } = -1;
    [Authored] public string eventKey { get; set; } = "";
    [Authored] public int eventIntData { get; set; } = NoNumber;
    [Authored] public string eventStringData { get; set; } = "";

    public object? Data => eventIntData != NoNumber ? eventIntData : eventStringData.Length > 0 ? eventStringData : null;
}
