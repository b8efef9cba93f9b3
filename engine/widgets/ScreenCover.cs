using System.Numerics;

namespace Engine;

/// <summary>Enlarges its node, a picture for the standard screen, until it covers taller ones too.</summary>
public sealed class ScreenCover : Component
{
    protected internal override void OnEnable() => Fit();

    protected internal override void LateUpdate() => Fit();

    private void Fit() => Node.LocalScale = new Vector3(MathF.Max(1, Screen.Height / Screen.StandardHeight));
}
