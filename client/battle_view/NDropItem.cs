using System.Numerics;

namespace Client.BattleView;

/// <summary>Something that drops onto the field and is picked up.</summary>
public abstract class NDropItem : Component
{
    private Vector3 _orig;
    private Vector3 _dropPos;
    private float _elapsed = float.MaxValue;

    [Authored] public string m_sDropAudio { get; set; } = "";
    [Authored] public string m_sAbsorbAudio { get; set; } = "comerage";
    [Authored] public float m_fDropHeight { get; set; } = 2;

    /// <summary>How far from its origin it may land.</summary>
    [Authored] public float m_fDropRadius { get; set; } = 2;

    /// <summary>Seconds of the fall.</summary>
    [Authored] public float m_fDropTime { get; set; } = 1;

    protected void Drop(Vector3 vOrig)
    {
        (_orig, _dropPos, _elapsed) = (vOrig, DropPos(vOrig), 0);
        Node.Position = vOrig;
        Node.SetActive(true);
        NGlobal.MAudio?.PlayAudio(m_sDropAudio);
    }

    protected override void Update()
    {
        if (_elapsed >= m_fDropTime)
            return;

        _elapsed += Time.Delta;
        float part = MathF.Min(1, _elapsed / m_fDropTime);
        Node.Position = Vector3.Lerp(_orig, _dropPos, part) + new Vector3(0, 4 * part * (1 - part) * m_fDropHeight, 0);
    }

    /// <summary>Somewhere in the half circle before a place, but on the field.</summary>
    private Vector3 DropPos(Vector3 orig)
    {
        float aside = (Random.Shared.NextSingle() * 2 - 1) * m_fDropRadius;
        float before = Random.Shared.NextSingle() * MathF.Sqrt(m_fDropRadius * m_fDropRadius - aside * aside);
        float side = NGlobal.ParameterInfo.SceneWidth.AsFloat() / 2 - 0.5f;
        float end = NGlobal.ParameterInfo.SceneHeight.AsFloat() / 2 - 0.5f;
        return new(Math.Clamp(orig.X + aside, -side, side), 0, Math.Clamp(orig.Z - before, -end, end));
    }
}
