using System.Numerics;
using System.Runtime.InteropServices;

namespace Client.BattleView;

/// <summary>A ribbon along the way that a launch will take, with a mark where it ends.</summary>
public sealed class NASkillHintLine : NASkillHintShape
{
    /// <summary>How long a way one length of the ribbon's picture covers.</summary>
    private const float PictureLength = 0.9f;

    private readonly List<Vector3> _corners = [];
    private readonly List<Vector2> _places = [];
    private readonly List<ushort> _triangles = [];
    private readonly MeshData _mesh = new() { Name = "track" };

    [Authored] public MeshRenderer m_pMF { get; set; } = null!;
    [Authored] public Node m_pEndDot { get; set; } = null!;
    [Authored] public float m_fSemiWidth { get; set; } = 0.16f;

    public bool ShowRibbon { set => m_pMF.Enabled = value; }
    public bool ShowEndDot { private get; set; } = true;

    protected override float Depth => 0.03f;
    protected override bool Breathes => false;

    public void SetPara(Color pColor)
    {
        _mesh.Clear();
        SetMaterial(pColor);
    }

    /// <summary>Lays the ribbon; false when it should end at a first enemy and there is none.</summary>
    /// <param name="toEnemy">Only up to the first enemy.</param>
    public bool SetLine(bool toEnemy, ReadOnlySpan<NCrossPoint> pCPs)
    {
        Node.Position = new(0, -Depth, 0);
        _corners.Clear();
        _places.Clear();
        _triangles.Clear();
        int last = pCPs.Length - 1;
        if (toEnemy)
        {
            int enemy = 0;
            while (enemy < last && pCPs[enemy].Type != ECrossPointType.ECPT_Diff)
                enemy++;
            last = enemy;
        }

        bool noHit = toEnemy && last == pCPs.Length - 1;
        float along = 0;
        for (int i = 1; i <= last; i++)
            along = DrawFragment(pCPs[i - 1], pCPs[i], along);

        _mesh.Positions = [.. CollectionsMarshal.AsSpan(_corners)];
        _mesh.Uv = [.. CollectionsMarshal.AsSpan(_places)];
        _mesh.Triangles = [.. CollectionsMarshal.AsSpan(_triangles)];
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

    protected override void OnDestroy() => _mesh.Clear();

    private float DrawFragment(in NCrossPoint pStart, in NCrossPoint pEnd, float along)
    {
        Vector3 from = pStart.Point.OnGround(), to = pEnd.Point.OnGround();
        float length = Vector3.Distance(from, to);
        if (length < 1e-3f)
            return along;

        var side = Vector3.Cross(Vector3.UnitY, (to - from) / length) * m_fSemiWidth;
        int n = _corners.Count;
        _corners.AddRange([from - side, from + side, to - side, to + side]);
        float next = along + length / PictureLength;
        _places.AddRange([new(0, along), new(1, along), new(0, next), new(1, next)]);
        foreach (int corner in (ReadOnlySpan<int>)[0, 2, 1, 1, 2, 3])
            _triangles.Add((ushort)(n + corner));
        return next;
    }
}
