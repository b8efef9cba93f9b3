namespace Client.Ui;

/// <summary>
/// Figures for panels: create one, get it, put it on a stand, and delete it when the panel closes, which only gives it
/// back. Panels of the battle have a set of their own.
/// </summary>
public partial class NViewContainerBase
{
    private ActorModels Actors => field ??= new(
        Node, (EAnimState.EAS_Win, Wrap.Once), (EAnimState.EAS_Spawn, Wrap.Once), (EAnimState.EAS_Skill01, Wrap.Loop));

    private ActorModels ExploreActors => field ??= new(
        Node, (EAnimState.EAS_Win, Wrap.Once), (EAnimState.EAS_Spawn, Wrap.Once), (EAnimState.EAS_Skill01, Wrap.Once),
        (EAnimState.EAS_Escape, Wrap.ClampForever));

    /// <param name="canrepeat">For a panel that needs a figure for itself.</param>
    public Task Create3DActor(int actorId, bool canrepeat) => Actors.Create(actorId, canrepeat);

    public Node? Get3DActor(int actorId, bool canrepeat) => Actors.Get(actorId, canrepeat);

    public Node? Get3DActorByCardInfo(OwnedCardInfo cardInfo, bool canrepeat) =>
        Actors.Get(cardInfo.SkinId >= 1 ? cardInfo.SkinId : cardInfo.ActorId, canrepeat, cardInfo.Avatar);

    /// <param name="avater">A look that the player needn't have.</param>
    public Node? GetPreview3DActor(int actorId, int avater, bool canrepeat) => Actors.Get(actorId, canrepeat, avater);

    public void Delete3DActor(Node obj) => Actors.GiveBack(obj);

    public bool Have3DActor(int actorId, bool canrepeat) => Actors.Have(actorId, canrepeat);

    public void CheckCacheActor() => Actors.CheckCache();

    public void Set3DActorMark(Node go, bool canDelete) => Actors.Mark(go, canDelete);

    public void ClearMarked3D() => Actors.HideMarked();

    public Task Create3DExploreActor(int actorId, bool canrepeat) => ExploreActors.Create(actorId, canrepeat);

    public Node? Get3DExploreActor(int actorId, bool canrepeat) => ExploreActors.Get(actorId, canrepeat);

    public void Delete3DExploreActor(Node obj) => ExploreActors.GiveBack(obj);

    public bool Have3DExploreActor(int actorId, bool canrepeat) => ExploreActors.Have(actorId, canrepeat);

    public void CheckCacheExploreActor() => ExploreActors.CheckCache();
}
