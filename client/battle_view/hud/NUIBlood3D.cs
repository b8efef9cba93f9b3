using System.Numerics;

namespace Client.BattleView;

/// <summary>The health of a monster as an arc on the ground around it, on the side of the camera.</summary>
public sealed class NUIBlood3D : Component
{
    private const int Segments = 24;
    private const float Gap = 0.04f;

    /// <summary>From the middle of the ring's picture to its line, as a part of the picture.</summary>
    private const float Line = 0.4f;

    private readonly MeshData _mesh = new() { Name = "health" };

    [Authored] public MeshRenderer m_pBloodMF { get; set; } = null!;
    /// <summary>Marks the whole body.</summary>
    [Authored(Optional = true)] public Node? ring { get; set; }

    /// <summary>Tells the monster's element.</summary>
    [Authored(Optional = true)] public NUIAttribute? attribute { get; set; }
    [Authored] public float m_fAngle { get; set; } = 60;
    [Authored] public float m_fWidth { get; set; } = 0.16f;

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
        var corners = new Vector3[2 * (Segments + 1)];
        var places = new Vector2[corners.Length];
        var triangles = new List<ushort>();
        for (int i = 0; i <= Segments; i++)
        {
            var (side, back) = MathF.SinCos(float.DegreesToRadians(-m_fAngle / 2 + i * m_fAngle / Segments));
            var direction = new Vector3(side, 0, -back);
            corners[2 * i] = direction * inner;
            corners[2 * i + 1] = direction * (inner + m_fWidth);
            places[2 * i] = new((float)i / Segments, 1);
            places[2 * i + 1] = new((float)i / Segments, 0);
            if (i < Segments)
                triangles.AddRange([(ushort)(2 * i), (ushort)(2 * i + 3), (ushort)(2 * i + 1), (ushort)(2 * i), (ushort)(2 * i + 2), (ushort)(2 * i + 3)]);
        }

        _mesh.Positions = corners;
        _mesh.Uv = places;
        _mesh.Triangles = [.. triangles];
        m_pBloodMF.Mesh = _mesh.Changed();
        Value = Value;
    }

    protected override void OnDestroy() => _mesh.Clear();
}
