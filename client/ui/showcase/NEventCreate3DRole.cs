/*
 * Borrows a figure from the view container when the panel's value names a hero, and puts it under
 * m_parent. TreeData reads the hero, Create loads and places the figure, and Animate starts its
 * poses; Delete gives it back. Create and Delete both raise _wishes, and Create compares its own
 * number after each wait, so a call that was overtaken goes no further.
 */
namespace Client.Ui;

/// <summary>Shows one figure, which other panels may show as well.</summary>
public sealed class NEventCreate3DRole : NTreeLeaf
{
    private const int NoLook = -1;

    private Node? _model;
    private int _wishes;

    [Authored] public Node m_parent { get; set; } = null!;
    [Authored(Optional = true)] public NEventHeroPlay? m_heroPlay { get; set; }

    /// <summary>A value under this key takes the figure away.</summary>
    [Authored] public string m_deleteEventKey { get; set; } = "";

    /// <summary>The value is a bag with a hero and a look, not just a hero.</summary>
    [Authored] public bool IsActorAndAvator { get; set; }

    public int m_actorId { get; private set; }
    public int m_avatarIndex { get; private set; } = NoLook;

    protected override void OnStart()
    {
        if (m_deleteEventKey.Length > 0)
            TreeRoot?.AddListener(m_deleteEventKey, Delete);
    }

    protected override async void TreeData(string? eventKey, object? data)
    {
        if (IsActorAndAvator && data is NIntent bag)
            (m_actorId, m_avatarIndex) = (bag.Value<int>("_actorId"), bag.Value<int>("_avatarIndex"));
        else
            m_actorId = data.AsInt() ?? 0;
        // Hero 0 borrows nothing.
        if (m_actorId != 0 && NViewContainerBase.Instance is { } views)
            await Create(views);
    }

    private async Task Create(NViewContainerBase views)
    {
        // If a second hero comes while the first loads, the first call holds 1, finds 2 and leaves
        // without placing anything.
        int wish = ++_wishes;
        views.RunWait2();
        try
        {
            await views.Create3DActor(m_actorId, false);
            if (wish != _wishes)
                return;

            _model = IsActorAndAvator ? views.GetPreview3DActor(m_actorId, m_avatarIndex, false) : views.Get3DActor(m_actorId, false);
            if (_model is not { } model)
                return;

            // The parent comes first, since the position and turn below are local to it.
            model.SetParent(m_parent, keepWorld: false);
            model.LocalPosition = default;
            model.LocalEuler = new(0, 180, 0);
            model.SetActive(true);
            await Wait.Real(0.05, views.Node);
            // A newer value, a Delete or the end of this component may have come during the wait.
            if (wish == _wishes && this.Alive() && model.Get<NAnimationController>() is { } controller)
                Animate(controller);
        }
        finally
        {
            views.CloseWait2();
        }
    }

    private void Animate(NAnimationController controller)
    {
        controller.SetState(EAnimState.EAS_Idle, true);
        if (IsActorAndAvator)
            controller.SetState(EAnimState.EAS_Win, true);
        // From here on a tap in m_heroPlay poses this figure.
        if (m_heroPlay != null)
            (m_heroPlay.AnimationController, m_heroPlay.actorid) = (controller, m_actorId);
    }

    private void Delete(string eventKey, object? data)
    {
        // Raised even without a figure, so that one still loading isn't placed afterwards.
        _wishes++;
        if (_model != null)
            NViewContainerBase.Instance?.Delete3DActor(_model);
        _model = null;
    }
}
