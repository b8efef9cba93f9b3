namespace Client.BattleView;

/// <summary>The health of a monster as an arc on the ground around it, on the side of the camera.</summary>
public sealed class NUIBlood3D : Component
{
    private const float Gap = 0.04f;

    /// <summary>From the middle of the ring's picture to its line, as a part of the picture.</summary>
    private const float Line = 0.4f;

    private readonly GroundArc _arc = new();

    [Authored] public MeshRenderer m_pBloodMF { get; set; } = null!;
    /// <summary>Marks the whole body.</summary>
    [Authored(Optional = true)] public Node? ring { get; set; }

    /// <summary>Tells the monster's element.</summary>
    [Authored(Optional = true)] public NUIAttribute? attribute { get; set; }
    [Authored] public float m_fAngle { get; set; } = 60;
    [Authored] public float m_fWidth { get; set; } = 0.2f;

    public float Value
    {
        get;
        set
        {
            field = value;
            m_pBloodMF.Material!.Set("_Value", (value - 1) * 1.01f + 1);
        }
    } = 1;

    public void Init(float fRadius)
    {
        float inner = fRadius + Gap, size = (inner + m_fWidth / 2) / Line;
        ring?.LocalScale = new(size, 1, size);
        m_pBloodMF.Mesh = _arc.Bend(inner, m_fWidth, -m_fAngle / 2, m_fAngle / 2);
        Value = Value;
    }

    protected override void OnDestroy() => _arc.Unload();
}
