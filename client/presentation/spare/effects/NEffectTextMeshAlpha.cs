namespace Client.Presentation;

/// <summary>Lets a clip fade a text.</summary>
public sealed class NEffectTextMeshAlpha : Component
{
    [Authored] public TextMesh mesh { get; set; } = null!;
    [Authored] public float alpha { get; set; } = 1;

    protected override void Update() => mesh.Color = mesh.Color.WithAlpha(alpha);
}
