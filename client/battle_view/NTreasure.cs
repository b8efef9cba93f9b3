using System.Numerics;

namespace Client.BattleView;

/// <summary>A chest that a fallen enemy leaves. It drops onto the field and waits until it is tapped or the wave is over.</summary>
public sealed class NTreasure : Component
{
    private const string Figure = "Model/chest";
    private const float DropTime = 0.8f;
    private const float DropHeight = 2;
    private const float DropRadius = 2;
    private const float OpenTime = 0.2f;

    private Vector3 _orig;
    private Vector3 _dropPos;
    private float _elapsed;
    private NAnimationController? _figure;
    private Action<NTreasure>? _opened;

    /// <summary>Holds the figure.</summary>
    [Authored] public Node body { get; set; } = null!;
    [Authored] public BoxCollider m_pBoxCollider { get; set; } = null!;

    public void DropNow(Vector3 vOrig, Action<NTreasure> opened)
    {
        (_orig, _dropPos, _elapsed, _opened) = (vOrig, DropPos(vOrig), 0, opened);
        Node.Position = vOrig;
        Node.SetActive(true);
        m_pBoxCollider.Enabled = true;
        _figure?.SetState(EAnimState.EAS_Idle, true);
        NGlobal.MAudio?.PlayAudio("boxdrop");
    }

    public void Open()
    {
        if (!m_pBoxCollider.Enabled)
            return;

        m_pBoxCollider.Enabled = false;
        _figure?.SetState(EAnimState.EAS_Lose, true);
        NGlobal.MAudio?.PlayAudio("comerage");
        Invoke(End, OpenTime);
    }

    protected override void Awake()
    {
        if (Templates.Create(Figure, body)?.Get<NModel>() is not { } model)
            return;

        model.Node.Name = Figure[(Figure.LastIndexOf('/') + 1)..];
        model.Init();
        _figure = Node.Add(new NAnimationController { Model = model });
    }

    protected override void Update()
    {
        if (_elapsed >= DropTime)
            return;

        _elapsed += Time.Delta;
        float part = MathF.Min(1, _elapsed / DropTime);
        Node.Position = Vector3.Lerp(_orig, _dropPos, part) + new Vector3(0, 4 * part * (1 - part) * DropHeight, 0);
    }

    /// <summary>Somewhere in the half circle before a place, but on the field.</summary>
    private static Vector3 DropPos(Vector3 orig)
    {
        float aside = (Random.Shared.NextSingle() * 2 - 1) * DropRadius;
        float before = Random.Shared.NextSingle() * MathF.Sqrt(DropRadius * DropRadius - aside * aside);
        float side = NGlobal.ParameterInfo.SceneWidth.AsFloat() / 2 - 0.5f;
        float end = NGlobal.ParameterInfo.SceneHeight.AsFloat() / 2 - 0.5f;
        return new(Math.Clamp(orig.X + aside, -side, side), 0, Math.Clamp(orig.Z - before, -end, end));
    }

    private void End()
    {
        _opened?.Invoke(this);
        Node.SetActive(false);
    }
}
