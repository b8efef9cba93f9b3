namespace Client.Ui;

/// <summary>Shows the texture whose path the value is.</summary>
public sealed class NEventTexture : NTreeLeaf
{
    [Authored(Optional = true)] public Picture? m_texture { get; set; }

    /// <summary>Takes the texture's own size.</summary>
    [Authored] public bool MakePixelPerfect { get; set; }

    /// <summary>The texture contains words, so each language has its own.</summary>
    [Authored] public bool IsOverseasLoad { get; set; }

    protected override void TreeData(string? eventKey, object? data) =>
        m_texture?.Load(data as string ?? "", IsOverseasLoad, MakePixelPerfect);
}
