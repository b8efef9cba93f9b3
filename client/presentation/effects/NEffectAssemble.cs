using System.Numerics;

namespace Client.Presentation;

/// <summary>
/// A whole effect. It may have a version for each size of who bears it, follows its bearer, and returns to its pool
/// by switching itself off.
/// </summary>
public sealed class NEffectAssemble : Component
{
    private const string DisplayedFigure = "vfx_g_n_zhanshi_";

    private NEffect[][] _groups = [];
    private NEffect[] _effects = [];
    private Node? _child;
    private Vector3 _scale;
    private bool _stopping;
    private bool _brief;
    private float _elapsed;

    [Authored] public EActorPoint m_eActorPoint { get; set; }

    /// <summary>Hangs on that point of the bearer's model, if it has it.</summary>
    [Authored] public bool m_bActorPoint { get; set; }

    /// <summary>What holds the parts for each size.</summary>
    [Authored(Optional = true)] public Node? m_pChild1 { get; set; }
    [Authored(Optional = true)] public Node? m_pChild2 { get; set; }
    [Authored(Optional = true)] public Node? m_pChild3 { get; set; }
    [Authored(Optional = true)] public Node? m_pChild4 { get; set; }
    [Authored(Optional = true)] public Node? m_pChild5 { get; set; }
    [Authored(Optional = true)] public Node? m_pModelParent { get; set; }

    /// <summary>Keeps its own direction.</summary>
    [Authored] public bool m_bWorldSpace { get; set; }

    /// <summary>Plays in the middle of the field, or at a fixed place before the camera.</summary>
    [Authored] public bool m_bSceneSpace { get; set; }
    [Authored] public bool m_bCameraSpace { get; set; }
    [Authored] public Vector3 m_vCameraLocalPos { get; set; }
    [Authored] public Vector3 m_vCameraLocalRot { get; set; }

    /// <summary>Disappears when it is stopped; otherwise its parts fade out.</summary>
    [Authored] public bool m_bStopImmediate { get; set; } = true;

    /// <summary>Copies made for each request, and the most that a pool may hold; -1 for no limit.</summary>
    [Authored] public int m_iBakeCount { get; set; } = 10;
    [Authored] public int m_iMaxBakeCount { get; set; } = -1;

    [Authored(Derived = true)] public float m_fDuration { get => Duration; set => Duration = value; }

    /// <summary>In seconds; 0 lasts until it is stopped.</summary>
    [Copied] public float Duration { get; set; } = 2.5f;

    [Authored(Derived = true)] public bool m_bUpdateTransform { get => UpdateTransform; set => UpdateTransform = value; }

    [Copied] public bool UpdateTransform { get; set; } = true;

    /// <summary>Whom it follows.</summary>
    public Node? Parent { get; set; }

    public void Play(ESizeType eSizeType, Quaternion? qQuat = null)
    {
        _stopping = _brief = false;
        _elapsed = 0;
        if (!m_bWorldSpace)
            Node.Rotation = qQuat ?? Quaternion.Identity;
        if (m_bSceneSpace)
            Node.Position = NGlobal.MBattleField.Node.Position;
        if (m_bCameraSpace && Camera.Main is { } camera)
        {
            Node.SetParent(camera.Node, keepWorld: false);
            Node.LocalPosition = m_vCameraLocalPos;
            Node.LocalEuler = m_vCameraLocalRot;
        }

        Choose((int)eSizeType - 1);
        if (_effects.Length == 0)
            Choose(0);
        if (_child is null)
        {
            Log.Error($"{Node.Name} has no group 1 effect!");
            return;
        }

        // Whoever had it last may have changed it.
        Node.LocalScale = _scale;
        _child.SetActive(true);
        foreach (var effect in _effects)
            effect.Play();
    }

    public void Stop(bool bImmediate)
    {
        if (_stopping && !bImmediate)
            return;

        _stopping = true;
        foreach (var effect in _effects)
            effect.Stop(bImmediate);
        if (bImmediate || m_bStopImmediate)
            EffectDie();
    }

    /// <summary>Stops it, but shows it in one picture first: it may begin and end between two slow ones.</summary>
    public void StopOnceSeen()
    {
        if (_elapsed > 0)
            Stop(false);
        else
            _brief = true;
    }

    public bool IsLive()
    {
        foreach (var effect in _effects)
        {
            if (effect.Live)
                return true;
        }

        return false;
    }

    public void EffectDie()
    {
        Parent = null;
        _child?.SetActive(false);
        Node.SetActive(false);
    }

    /// <summary>Shows a figure within the effect.</summary>
    public void Init(string actorname)
    {
        if (NGlobal.ModelInfoList[actorname] is not { } row || ModelAsset.Load(row.FBX) is not { } asset)
        {
            Log.Error($"There is no model '{actorname}' for the effect {Node.Name}.");
            return;
        }

        var figure = asset.Create();
        figure.Name = actorname;
        figure.SetParent(m_pModelParent, keepWorld: false);
        NModel.Dress(figure, row);
        figure.Get<ClipPlayer>()?.Play("Pose1");
    }

    protected override void Awake()
    {
        _scale = Node.LocalScale;
        Node?[] children = [m_pChild1, m_pChild2, m_pChild3, m_pChild4, m_pChild5];
        _groups = Array.ConvertAll(children, static child => child?.GetAllBelow<NEffect>(alsoInactive: true).ToArray() ?? []);
        // Particles start by themselves, and only the parts for one size shall show.
        foreach (var child in children)
            child?.SetActive(false);
    }

    protected override void Start()
    {
        if (m_pModelParent != null && Node.Name.Contains(DisplayedFigure, StringComparison.Ordinal))
            Init(Node.Name.Split('_')[^2]);
    }

    protected override void Update()
    {
        if (_child is null)
            return;

        if (UpdateTransform && Parent.Alive())
        {
            Node.Position = Parent.Position;
            if (!m_bWorldSpace)
                Node.Rotation = Parent.Rotation;
        }

        if (_stopping || _brief && _elapsed > 0 || Duration > 0 && _elapsed > Duration)
        {
            Stop(false);
            if (!IsLive())
                EffectDie();
        }

        _elapsed += Time.Delta;
    }

    private void Choose(int group)
    {
        if (group < 0 || Child(group) is not { } child)
            return;

        if (_child != child)
            _child?.SetActive(false);
        _child = child;
        _effects = _groups[group];
    }

    private Node? Child(int group) => group switch
    {
        0 => m_pChild1,
        1 => m_pChild2,
        2 => m_pChild3,
        3 => m_pChild4,
        _ => m_pChild5,
    };
}
