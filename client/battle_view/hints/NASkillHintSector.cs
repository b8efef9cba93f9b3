/*
 * Builds a flat wedge one unit deep that the node's scale stretches to the real radius. SetPara
 * sets that scale, then assigns Angle, which turns the two edges and picks one of two corner
 * layouts for Fill, and last hands out colour and pictures. The one mesh is refilled on each
 * change and unloaded with the component.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>A sector of up to half a circle. Its far side is straight; the picture draws the arc.</summary>
public sealed class NASkillHintSector : NASkillHintShape
{
    private readonly MeshData _mesh = new() { Name = "sector" };

    [Authored] public MeshRenderer m_pMF { get; set; } = null!;

    /// <summary>Run along the straight edges.</summary>
    [Authored] public MeshRenderer m_pLeftSide { get; set; } = null!;
    [Authored] public MeshRenderer m_pRightSide { get; set; } = null!;

    protected override float Depth => 0.11f;

    private float Angle
    {
        set
        {
            float half = value / 2;
            m_pLeftSide.Node.LocalEuler = new(0, -half, 0);
            m_pRightSide.Node.LocalEuler = new(0, half, 0);
            // Up to a half angle of 45 degrees the edges meet the far side z = 1, beyond that the
            // sides x = ±1. An angle of 60 puts corners at x = ±0.58 there; 120 puts them at z =
            // 0.58 here.
            if (half <= 45)
                FillSectorA(MathF.Tan(float.DegreesToRadians(half)));
            else if (half <= 90)
                FillSectorB(MathF.Tan(float.DegreesToRadians(90 - half)));
        }
    }

    /// <param name="sSideTex">The picture of the edges; without one they aren't drawn.</param>
    public void SetPara(float fRadius, float fAngle, Color pColor, string sTex, string sSideTex, float fRot)
    {
        Node.LocalScale = new(fRadius, 1, fRadius);
        m_pMF.Node.LocalEuler = new(0, fRot, 0);
        Angle = fAngle;
        SetMaterial(pColor, sTex);
        // Must follow SetMaterial, which gives sTex to the renderers below this node and would
        // replace the edges' own picture.
        foreach (var side in (ReadOnlySpan<MeshRenderer>)[m_pLeftSide, m_pRightSide])
        {
            side.Node.SetActive(sSideTex.Length > 0);
            if (sSideTex.Length > 0)
                side.Material!.MainTexture = Texture.Load($"Mark/{sSideTex}");
        }
    }

    protected override void OnDestroy() => _mesh.Unload();

    private void FillSectorA(float t) => Fill([new(0, 0, 0), new(-t, 0, 1), new(0, 0, 1), new(t, 0, 1)], [0, 1, 2, 2, 3, 0]);

    private void FillSectorB(float t) => Fill(
        [new(0, 0, 0), new(-1, 0, t), new(-1, 0, 1), new(0, 0, 1), new(1, 0, 1), new(1, 0, t)], [0, 1, 2, 2, 3, 0, 0, 3, 4, 4, 5, 0]);

    private void Fill(Vector3[] corners, ushort[] triangles)
    {
        _mesh.Positions = corners;
        // The absolute X mirrors the picture about the middle line.
        _mesh.Uv = Array.ConvertAll(corners, static c => new Vector2(MathF.Abs(c.X), c.Z));
        _mesh.Triangles = triangles;
        m_pMF.Mesh = _mesh.Changed();
    }
}
