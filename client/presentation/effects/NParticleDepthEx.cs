namespace Client.Presentation;

/// <summary>Keeps an effect just before or just behind a widget, wherever that is drawn.</summary>
public sealed class NParticleDepthEx : Component
{
    private const int Before = 0;

    [Authored] public Widget m_target { get; set; } = null!;

    /// <summary>0 to lie before the widget, anything else to lie behind it.</summary>
    [Authored] public int m_type { get; set; }

    protected override void Start()
    {
        foreach (var renderer in Node.GetAllBelow<Renderer>())
            renderer.Beside = (m_target, m_type == Before ? 1 : -1);
    }
}
