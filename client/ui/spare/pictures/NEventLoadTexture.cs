namespace Client.Ui;

/// <summary>Shows a texture by its path, one that the template names or that its owner asks for.</summary>
public sealed class NEventLoadTexture : Component
{
    [Authored(Optional = true)] public Picture? m_texture { get; set; }
    [Authored] public string ResourcePath { get; set; } = "";

    /// <summary>The texture contains words, so each language has its own.</summary>
    [Authored] public bool IsHandeOverseas { get; set; }

    /// <summary>Changes nothing: bundles and folders are looked through alike.</summary>
    [Authored] public bool LoadBundle { get; set; }

    public void Event(string path) => m_texture?.Load(path, IsHandeOverseas);

    protected override void Awake()
    {
        m_texture ??= Get<Picture>();
        if (ResourcePath.Length > 0)
            Event(ResourcePath);
    }
}
