using System.Numerics;

namespace Client.Ui;

/// <summary>A node that shrinks under the finger and comes back to the size that it had at first.</summary>
internal readonly struct PressScale(Node node)
{
    private readonly Vector3 _rest = node.LocalScale;

    public void Show(bool pressed, Vector3 factor, float seconds) =>
        ScaleTween.Begin(node, seconds, pressed ? _rest * factor : _rest).Ease = Ease.SineInOut;

    /// <summary>At once, for a node that may be hidden.</summary>
    public void Reset()
    {
        if (node.Get<ScaleTween>() is not { } tween)
            return;

        tween.Value = _rest;
        tween.Enabled = false;
    }
}
