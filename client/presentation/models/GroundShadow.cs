using System.Numerics;

namespace Client.Presentation;

/// <summary>The soft shadow below a figure: it shrinks as the body rises or shrinks.</summary>
public sealed class GroundShadow : Component
{
    /// <summary>Bodies as low as this throw their whole shadow, and so much higher none.</summary>
    private const float Low = 0.9f;
    private const float Fading = 3.2f;

    private Node? _body;

    [Authored] public float width { get; set; }

    protected override void LateUpdate()
    {
        _body ??= Node.Parent?.Descendant("hips");
        if (_body is null)
            return;

        var near = 1 - Math.Clamp(((float)_body.LocalPosition.Y - Low) / Fading, 0, 1);
        Node.LocalScale = new(width * _body.LocalScale.X * near);
    }
}
