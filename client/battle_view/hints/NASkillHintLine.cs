using System.Numerics;

namespace Client.BattleView;

/// <summary>A ribbon along the way that a launch will take, with a mark where it ends.</summary>
public sealed class NASkillHintLine : NASkillHintShape
{
    /// <summary>How long a way one length of the ribbon's picture covers.</summary>
    private const float PictureLength = 0.9f;

    private readonly MeshData _mesh = new() { Name = "track" };
    private int _corners;

    [Authored] public MeshRenderer m_pMF { get; set; } = null!;
    [Authored] public Node m_pEndDot { get; set; } = null!;
    [Authored] public float m_fSemiWidth { get; set; } = 0.05f;

    public bool ShowRibbon { set => m_pMF.Enabled = value; }
    public bool ShowEndDot { private get; set; } = true;

    protected override float Depth => 0.03f;
    protected override bool Breathes => false;

    public void SetPara(Color pColor) => SetMaterial(pColor);

    /// <summary>Lays the ribbon; false when it should end at a first enemy and there is none.</summary>
    /// <param name="toEnemy">Only up to the first enemy.</param>
    public bool SetLine(bool toEnemy, ReadOnlySpan<NCrossPoint> pCPs)
    {
        Node.Position = new(0, -Depth, 0);
        int last = pCPs.Length - 1;
        if (toEnemy)
        {
            int enemy = 0;
            while (enemy < last && pCPs[enemy].Type != ECrossPointType.ECPT_Diff)
                enemy++;
            last = enemy;
        }

        bool noHit = toEnemy && last == pCPs.Length - 1;
        MakeRoom(last);
        float along = 0;
        _corners = 0;
        for (int i = 1; i <= last; i++)
            along = DrawFragment(pCPs[i - 1], pCPs[i], along);

        // What a longer way has left lies in one point and can't be seen.
        Array.Fill(_mesh.Positions, pCPs[last].Point.OnGround(), _corners, _mesh.Positions.Length - _corners);
        m_pMF.Mesh = _mesh.Changed();
        SetFloat("_FadeOut", noHit ? 1 : 0);
        m_pEndDot.Position = pCPs[last].Point.OnGround() - new Vector3(0, 0.1f, 0);
        m_pEndDot.SetActive(!noHit && ShowEndDot);
        return !noHit;
    }

    public override void SetActive(bool bActive)
    {
        base.SetActive(bActive);
        if (!bActive)
            m_pEndDot.SetActive(false);
    }

    protected override void OnDestroy() => _mesh.Unload();

    /// <summary>The aim changes all the time, so the ribbon grows but is never made anew.</summary>
    private void MakeRoom(int fragments)
    {
        if (_mesh.Positions.Length >= 4 * fragments)
            return;

        _mesh.Positions = new Vector3[4 * fragments];
        _mesh.Uv = new Vector2[4 * fragments];
        _mesh.Triangles = [.. Enumerable.Range(0, fragments).SelectMany(static i => (int[])[0, 2, 1, 1, 2, 3], static (i, corner) => (ushort)(4 * i + corner))];
    }

    private float DrawFragment(in NCrossPoint pStart, in NCrossPoint pEnd, float along)
    {
        Vector3 from = pStart.Point.OnGround(), to = pEnd.Point.OnGround();
        float length = Vector3.Distance(from, to);
        if (length < 1e-3f)
            return along;

        var side = Vector3.Cross(Vector3.UnitY, (to - from) / length) * m_fSemiWidth;
        float next = along + length / PictureLength;
        Add(from - side, new(0, along));
        Add(from + side, new(1, along));
        Add(to - side, new(0, next));
        Add(to + side, new(1, next));
        return next;
    }

    private void Add(Vector3 corner, Vector2 place)
    {
        _mesh.Positions[_corners] = corner;
        _mesh.Uv[_corners++] = place;
    }
}
