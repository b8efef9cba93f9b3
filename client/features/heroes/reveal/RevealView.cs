using System.Collections;

namespace Client.Features;

/// <summary>Base of the panels that present somebody new in the round.</summary>
public abstract class RevealView : NViewBase
{
    private Node? _model;

    [Authored] public NActorStarGroup starGroup { get; set; } = null!;
    [Authored] public Node render3DPoint { get; set; } = null!;
    [Authored] public Label m_isRealCard { get; set; } = null!;

    /// <summary>Takes touches only when the newcomer is there.</summary>
    [Authored] public Hitbox m_boxcollider { get; set; } = null!;
    [Authored] public Panel m_bgPanel { get; set; } = null!;

    /// <summary>What that text stands on: for common ones, for others.</summary>
    [Authored] public Node[] isRealCardBgs { get; set; } = [];

    /// <summary>The stage that the newcomer appears on.</summary>
    [Authored] public Node[] taiziBgs { get; set; } = [];

    /// <summary>Seconds before that.</summary>
    [Authored] public float cdTime { get; set; } = 1;

    protected override bool IsShow => true;

    protected int actorId { get; private set; }

    protected abstract EAnimState Pose { get; }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        NViewContainerBase.Instance?.ClearMarked3D();
        NManagerSoundEffect.Instance?.PlaySound("gethero");
        m_boxcollider.Enabled = false;
        m_bgPanel.Alpha = 0;
        foreach (var piece in taiziBgs)
            piece.SetActive(false);
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        Delete3DActor();
        NForestRoot.Broadcast("_cardPoint");
        // Whoever waits for this presentation goes on.
        NGlobal.MGame.IsBreak = false;
    }

    /// <summary>Nobody goes before the newcomer is there.</summary>
    public override void KeyBack()
    {
        if (m_boxcollider.Enabled)
            closeButton();
    }

    public void closeButton() => Views.Back();

    public void Delete3DActor()
    {
        if (_model != null)
            NViewContainerBase.Instance?.Delete3DActor(_model);
        _model = null;
    }

    protected void Present(int actor, string name, bool rare)
    {
        actorId = actor;
        Push("_actorName", name);
        Push("_skillIcons", actor);
        isRealCardBgs[0].SetActive(!rare);
        isRealCardBgs[1].SetActive(rare);
        StartRoutine(Create3DActor());
    }

    protected virtual void Greet() { }

    private IEnumerator Create3DActor()
    {
        // Loaded while the light grows, so that the newcomer is there when it bursts.
        var views = NViewContainerBase.Instance;
        var created = views?.Create3DActor(actorId, false);
        yield return cdTime;
        while (created is { IsCompleted: false })
            yield return null;

        foreach (var piece in taiziBgs)
            piece.SetActive(true);
        Place(views?.GetPreview3DActor(actorId, 0, false));
        // A new figure readies its movements in its first frame. Posed before that, it would stand still after the pose.
        yield return null;
        StrikePose();

        m_bgPanel.Alpha = 1;
        m_boxcollider.Enabled = true;
    }

    /// <summary>Whoever has no figure is still presented.</summary>
    private void Place(Node? model)
    {
        _model = model;
        if (model is null)
            return;

        model.SetParent(render3DPoint, keepWorld: false);
        model.LocalPosition = default;
        model.LocalEuler = new(0, 180, 0);
        model.SetActive(true);
    }

    private void StrikePose()
    {
        if (_model is not { } model)
            return;

        if (model.Get<NAnimationController>() is { } controller)
        {
            controller.SetState(EAnimState.EAS_Idle, true);
            controller.SetState(Pose, true);
        }

        Greet();
    }
}
