namespace Client.Presentation;

/// <summary>Receives what clips tell at certain moments.</summary>
public sealed class NAnimationEvent : Component
{
    public NActor? m_pFrom { get; set; }

    public void DoEffect(string arg)
    {
        if (m_pFrom is null)
            Log.Error($"{Node.Name} has no owner!");
    }

    public void DoAudio(string arg) { }
}
