using System.Collections;

namespace Client.Features;

/// <summary>Presents a hero whom the player has just got, or the stones that came in the place of one known already.</summary>
public sealed class NUIGetNewActor : NViewBase
{
    /// <summary>Looks have ids of their own, ten to a hero.</summary>
    private const int FirstLook = 1_000_000;
    private const int LooksEach = 10;

    private int actorId;
    private Node? _model;

    [Authored] public NActorStarGroup starGroup { get; set; } = null!;
    [Authored] public Sprite m_attackTypeSprite { get; set; } = null!;
    [Authored] public Node render3DPoint { get; set; } = null!;
    [Authored] public Label m_isRealCard { get; set; } = null!;

    /// <summary>Takes touches only when the hero is there.</summary>
    [Authored] public Hitbox m_boxcollider { get; set; } = null!;
    [Authored] public Panel m_bgPanel { get; set; } = null!;

    /// <summary>What that text stands on: for stones, for a hero.</summary>
    [Authored] public Node[] isRealCardBgs { get; set; } = [];

    /// <summary>The stage that the hero appears on.</summary>
    [Authored] public Node[] taiziBgs { get; set; } = [];
    [Authored] public NEventHeroProperty m_heroProperty { get; set; } = null!;

    /// <summary>Seconds before the hero appears.</summary>
    [Authored] public float cdTime { get; set; } = 1;

    private static NManagerGame Game => NGlobal.MGame;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        NViewContainerBase.Instance?.ClearMarked3D();
        NManagerSoundEffect.Instance?.PlaySound("gethero");
        m_boxcollider.Enabled = false;
        m_bgPanel.Alpha = 0;
        foreach (var piece in taiziBgs)
            piece.SetActive(false);

        var card = data?.Value<ShowNewCard>("ActorIdData") ?? new();
        actorId = card.ActorId;
        int known = NGlobal.SysActorList[actorId]?.DefaultStar ?? 0;
        starGroup.SetStarCount(data?.Value<OwnedCardInfo>("ActorOwnedCardData")?.Star ?? known);
        Push("Authorization", actorId);
        Push("_actorName", NManagerGame.GetPlayerActorName(actorId));
        Push("_skillIcons", actorId);
        ShowKind(card.StoneValue, known);
        m_heroProperty.Event(actorId);
        m_attackTypeSprite.SpriteName = NManagerGame.GetActorMoveType(actorId);
        StartRoutine(Create3DActor());
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        Delete3DActor();
        NForestRoot.Broadcast("_cardPoint");
        Game.CardInfoPackage.NewCardIds.Remove(actorId >= FirstLook ? actorId / LooksEach : actorId);
        Game.IsBreak = false;
    }

    public void closeButton() => NViewContainerBase.Instance?.BackView();

    public void Delete3DActor()
    {
        if (_model != null)
            NViewContainerBase.Instance?.Delete3DActor(_model);
        _model = null;
    }

    private void ShowKind(int stones, int star)
    {
        bool real = stones < 1;
        isRealCardBgs[0].SetActive(!real);
        isRealCardBgs[1].SetActive(real);
        m_isRealCard.Text = real ? NManagerLanguage.TextByKeyAndValue(529) : NManagerLanguage.TextByKeyAndValue(4401, star, stones);
    }

    private IEnumerator Create3DActor()
    {
        yield return cdTime;
        foreach (var piece in taiziBgs)
            piece.SetActive(true);

        if (NViewContainerBase.Instance is { } views)
        {
            var created = views.Create3DActor(actorId, false);
            while (!created.IsCompleted)
                yield return null;
            Place(views.GetPreview3DActor(actorId, 0, false));
        }

        m_bgPanel.Alpha = 1;
        m_boxcollider.Enabled = true;
    }

    /// <summary>A hero without a figure is still presented.</summary>
    private void Place(Node? model)
    {
        _model = model;
        if (model is null)
            return;

        model.SetParent(render3DPoint, keepWorld: false);
        model.LocalPosition = default;
        model.LocalEuler = new(0, 180, 0);
        model.SetActive(true);
        if (model.Get<NAnimationController>() is { } controller)
        {
            controller.SetState(EAnimState.EAS_Idle, true);
            controller.SetState(EAnimState.EAS_Win, true);
        }

        NManagerSoundEffect.Instance?.PlayerHeroSound($"{actorId}b");
    }
}
