/*
 * Takes a chest from its fall to its removal. Awake builds the figure, DropNow starts the
 * inherited fall and makes the chest tappable, and Open plays the opening and, 0.2 seconds later,
 * has End hand the chest to the callback from DropNow and hide it. The collider being enabled also
 * stands for "not opened yet".
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>A chest that a fallen enemy leaves. It drops onto the field and waits until it is tapped or the wave is over.</summary>
public sealed class NTreasure : NDropItem
{
    private const string Figure = "Model/chest";
    private const float OpenTime = 0.2f;

    private NAnimationController? _figure;
    private Action<NTreasure>? _opened;

    public NTreasure() => (m_sDropAudio, m_fDropTime) = ("boxdrop", 0.8f);

    /// <summary>Holds the figure.</summary>
    [Authored] public Node body { get; set; } = null!;
    [Authored] public BoxCollider m_pBoxCollider { get; set; } = null!;

    public void DropNow(Vector3 vOrig, Action<NTreasure> opened)
    {
        _opened = opened;
        Drop(vOrig);
        m_pBoxCollider.Enabled = true;
        _figure?.SetState(EAnimState.EAS_Idle, true);
    }

    public void Open()
    {
        // A repeated call stops here until the next DropNow, so one drop gives one sound and one
        // callback.
        if (!m_pBoxCollider.Enabled)
            return;

        m_pBoxCollider.Enabled = false;
        _figure?.SetState(EAnimState.EAS_Lose, true);
        NGlobal.MAudio?.PlayAudio(m_sAbsorbAudio);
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

    private void End()
    {
        _opened?.Invoke(this);
        Node.SetActive(false);
    }
}
