/*
 * Draws the aim from a pull and the track computed for it. Init must run first, since it sets the
 * radius and move type that the other steps read, and sizes the lines. Each aim then turns the
 * node, sizes the arrow and lays the guide line up to the first corner and a little beyond. The
 * arrow is measured to where the corner mark stands at that moment, before the guide line places
 * it anew.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>
/// The aim of a hero: an arrow as long as the pull, a line to the first corner, a mark there and the beginning of the way on.
/// Red tells that an enemy is met.
/// </summary>
public sealed class NGuideItem : Component
{
    private const float Wide = 0.42f;
    private const float MarkLength = 0.5f;
    private const float SecondLine = 2;

    private static readonly Color m_pRed = new(255, 0, 0), m_pWhite = Color.White;

    private EMoveType _moveType;
    private float _radius;

    [Authored] public MeshRenderer m_pLine0 { get; set; } = null!;
    [Authored] public MeshRenderer m_pLine1 { get; set; } = null!;
    [Authored] public MeshRenderer m_pCorner { get; set; } = null!;
    [Authored] public Node m_pArrow { get; set; } = null!;

    /// <summary>Grows with the arrow of a pull that is longer than the shortest one.</summary>
    [Authored] public Node m_pArrowScale { get; set; } = null!;

    /// <summary>How long the first line's mesh is.</summary>
    [Authored] public float m_fDistance { get; set; } = 18;

    public bool ShowGuideLine { get; set; } = true;
    public bool ShowArrow { get; set; } = true;

    private static NParameterInfo Parameters => NGlobal.ParameterInfo;

    public void Init(EMoveType type, float radius)
    {
        _moveType = type;
        _radius = radius;
        m_pCorner.Node.LocalScale = new(2 * radius, 1, 2 * radius);
        SetLine(m_pLine0, m_fDistance);
        SetLine(m_pLine1, SecondLine);
        Draw(false);
    }

    public void Draw(bool bDraw)
    {
        m_pLine0.Node.SetActive(bDraw);
        m_pLine1.Node.SetActive(bDraw);
        m_pCorner.Node.SetActive(bDraw);
        m_pArrow.SetActive(bDraw && ShowArrow);
    }

    /// <summary>Shows an aim.</summary>
    /// <param name="iCornerIndex">The point of the track that is the corner, left as it is when there is none.</param>
    /// <returns>The arrow's length; less than 1 for a pull that is too short for a launch.</returns>
    public float Draw(TSVector2 vDir, ReadOnlySpan<NCrossPoint> track, ref int iCornerIndex)
    {
        Node.LocalEuler = new(0, GroundShapes.Yaw(vDir), 0);
        float length = DrawArrow(vDir);
        // A length of 0 means too short a pull, and hides lines and mark too.
        DrawGuideLine(length >= 1, track, ref iCornerIndex);
        return length;
    }

    private float DrawArrow(TSVector2 vDir)
    {
        float length = ArrowLength(vDir.LengthSquared.AsFloat());
        m_pArrow.SetActive(length > 0 && ShowArrow);
        if (length > 0)
        {
            m_pArrow.LocalScale = m_pArrow.LocalScale with { Z = length };
            m_pArrowScale.LocalScale = new(1, 1, length > 1 ? Parameters.ArrowScale.AsFloat() : 1);
        }

        return length;
    }

    /// <param name="pull">Its square.</param>
    private float ArrowLength(float pull)
    {
        // Both sides are squares here: the setting is compared with the squared pull, without a
        // root.
        if (pull <= Parameters.MinScreenDistance.AsFloat())
            return 0;

        // Counts from the hero's middle to the near edge of the mark. A corner too close, or no
        // camera, gives the shortest arrow.
        float away = (float)(m_pCorner.Node.Position - Node.Position).Length - _radius;
        if (away < Parameters.MinWorldDistance.AsFloat() || Camera.Main is not { } camera)
            return 1;

        var seen = camera.WorldToScreen(m_pCorner.Node.Position) - camera.WorldToScreen(Node.Position);
        // A ratio of squares, so the arrow grows slowly at first: a pull of 100 pixels towards a
        // corner 200 pixels away gives 10000 / 40000 = 0.25. With away = 9 and a scale ratio of 1
        // the length is 1 + 8 * 0.25 = 3. The lower bound of 1 prevents a division by zero.
        float share = Math.Clamp(pull / MathF.Max(1, seen.X * seen.X + seen.Y * seen.Y), 0, 1);
        return 1 + (away - 1) * share * Parameters.ArrowScaleRatio.AsFloat();
    }

    private void DrawGuideLine(bool draw, ReadOnlySpan<NCrossPoint> track, ref int cornerIndex)
    {
        int corner = -1;
        bool crossed = false;
        for (int i = 0; i < track.Length && corner < 0; i++)
        {
            // Must come before the corner check, so that a foe hit at the corner itself counts as
            // well.
            crossed |= track[i].HitsFoe;
            if (IsCorner(track[i].Type))
                corner = i;
        }

        m_pLine0.Node.SetActive(draw && ShowGuideLine);
        m_pCorner.Node.SetActive(draw && ShowGuideLine && corner >= 0);
        m_pLine1.Node.SetActive(false);
        if (!draw)
            return;

        // Only a hero who passes through enemies gets red lines; for the others just the mark
        // turns red, when the corner is a foe.
        bool through = _moveType == EMoveType.EMT_Intersect && crossed;
        Tint(m_pLine0, through);
        Tint(m_pLine1, through);
        Tint(m_pCorner, corner >= 0 && track[corner].HitsFoe);
        m_pLine0.Material!.Set("_FallOff", corner >= 0 || crossed ? 0 : 0.02f);
        m_pLine0.Material.Set("_ClipRatio", 1f);
        if (corner < 0)
            return;

        // Written only once a corner is found, so the caller's value survives a hidden line or a
        // track without corners.
        cornerIndex = corner;
        var place = track[corner].Point.OnGround();
        m_pCorner.Node.Position = place;
        // The share of the mesh that stays visible, ending at the mark's edge: a corner 10 away
        // with radius 0.5 and a mesh of 18 gives 9.5 / 18, about 0.53.
        m_pLine0.Material.Set("_ClipRatio", ((float)((Double3)place - Node.Position).Length - _radius) / m_fDistance);
        // No way on is drawn after the track's last point, nor for a sticking hero who meets an
        // ECPT_Diff point.
        if (corner + 1 >= track.Length || _moveType == EMoveType.EMT_Stick && track[corner].Type == ECrossPointType.ECPT_Diff)
            return;

        var on = track[corner + 1].Point.OnGround() - place;
        // Normalizing a step of almost no length would give no usable direction. The limit is a
        // square, so it means 0.01 units.
        if (on.LengthSquared() < 1e-4f)
            return;

        m_pLine1.Node.SetActive(ShowGuideLine);
        // A next point 1.5 away with radius 0.5 leaves 1 of 2 units, so half the line shows;
        // farther points are cut at the full line.
        float share = Math.Clamp((on.Length() - _radius) / SecondLine, 0, 1);
        m_pLine1.Material!.Set("_ClipRatio", share);
        m_pLine1.Material.Set("_FallOff", 0.1f * share);
        m_pLine1.Node.Position = place + Vector3.Normalize(on) * _radius;
        // Atan2 takes X before Z because the angle counts from the Z axis, along which SetLine
        // stretches the mesh.
        m_pLine1.Node.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.Atan2(on.X, on.Z));
    }

    /// <summary>
    /// Other move types have no corner, so their first line runs at full length without a mark.
    /// </summary>
    private bool IsCorner(ECrossPointType type) => _moveType switch
    {
        EMoveType.EMT_Intersect => type == ECrossPointType.ECPT_Scene,
        EMoveType.EMT_Bounce or EMoveType.EMT_Stick => type is ECrossPointType.ECPT_Scene or ECrossPointType.ECPT_Diff,
        _ => false,
    };

    /// <summary>Lays a row of marks along a line.</summary>
    private static void SetLine(MeshRenderer line, float length)
    {
        line.Node.LocalScale = new(Wide, 1, length);
        // Keeps the marks equally long on both lines: 18 units give 36 of them, 2 units give 4.
        line.Material!.Set("_Tiles", length / MarkLength);
    }

    private static void Tint(MeshRenderer part, bool red) => part.Color = red ? m_pRed : m_pWhite;
}
