namespace Engine;

/// <summary>
/// Shows a figure's shape through whatever stands before it. The figure itself is drawn later, and covers its shape wherever it
/// can be seen.
/// </summary>
public sealed class Silhouette : Renderer
{
    public required SkinnedRenderer Figure { get; init; }

    public override bool IsBlank => !Figure.Running || Figure.IsBlank;

    public override void Draw(ICanvas canvas) => Figure.Draw(canvas, SharedMaterials);
}
