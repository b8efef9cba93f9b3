using System.Collections;
using System.Numerics;

namespace Client.Presentation;

/// <summary>The last blow of a battle, seen from near, slowly, blurred and glowing. It happens once.</summary>
public sealed class NCameraEffect : Component
{
    private static readonly Vector3 Near = new(0, 28, -15);
    private const float FullBlur = 0.85f;
    private const float BlurStep = 0.5f;

    private bool _done;

    [Authored] public NMotionBlur m_pBlur { get; set; } = null!;

    /// <summary>Only on for this moment: what goes through an image effect has no smooth edges.</summary>
    [Authored] public MobileBloom bloom { get; set; } = null!;

    private static NParameterInfo Parameters => NGlobal.ParameterInfo;

    public void Do()
    {
        if (_done)
            return;

        _done = true;
        StartRoutine(Montage());
    }

    protected override void Awake() => m_pBlur.Enabled = bloom.Enabled = false;

    private IEnumerator Montage()
    {
        var before = Node.LocalPosition;
        float wait = (Parameters.MontageTime * Parameters.MontageSpeed).AsFloat();
        m_pBlur.BlurAmount = FullBlur;
        m_pBlur.Enabled = bloom.Enabled = true;
        Move.To(Node, Near, wait, Ease.CubicOut, local: true);
        Time.Scale = Parameters.MontageSpeed.AsFloat();
        yield return wait;

        Move.To(Node, before, wait, Ease.CubicInOut, local: true);
        Time.Scale = 1;
        while (m_pBlur.BlurAmount > 0)
        {
            yield return wait;
            m_pBlur.BlurAmount = MathF.Max(0, m_pBlur.BlurAmount - BlurStep);
        }

        m_pBlur.Enabled = bloom.Enabled = false;
    }
}
