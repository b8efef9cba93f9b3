namespace Client.Features;

/// <summary>A task and whether there is a way to it, for scripts that list both.</summary>
public sealed class STaskData
{
    public int ActivityId { get; set; }
    public bool CanGoto { get; set; }
}
