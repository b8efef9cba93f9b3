using System.Numerics;

namespace Client.Ui;

/// <summary>
/// Puts figures that the view container lends on the stands of a panel. Players choose heroes faster than figures come:
/// whatever is asked of a stand last holds.
/// </summary>
/// <param name="explore">Borrows from the battle's own set.</param>
internal sealed class ModelStands(Node[] points, bool explore = false)
{
    private static readonly Vector3 OutOfSight = new(0, 10000, 0);

    private readonly Node?[] _models = new Node?[points.Length];
    private readonly int[] _wishes = new int[points.Length];

    private static NViewContainerBase? Container => NViewContainerBase.Instance;

    /// <summary>Lets a hero, in what it wears, or a monster appear; null when there is no such figure or it isn't wanted any more.</summary>
    /// <param name="entry">How it makes its entrance.</param>
    /// <param name="arrived">Called as soon as it moves, before it can be seen.</param>
    public Task<Node?> Place(int point, int actorId, Vector3 turn, EAnimState entry = EAnimState.EAS_Spawn, Action<NAnimationController>? arrived = null) =>
        Place(point, () => Borrow(NGlobal.MGame.CardInfoPackage.GetMyActorSkinIdByActorId(actorId)), turn, entry, arrived);

    /// <summary>Lets a hero appear in what the card says, whoever's it is.</summary>
    public Task<Node?> Place(int point, OwnedCardInfo card, Vector3 turn, Action<NAnimationController> arrived) =>
        Place(point, () => Borrow(card), turn, EAnimState.EAS_Spawn, arrived);

    private async Task<Node?> Place(int point, Func<Task<Node?>> borrow, Vector3 turn, EAnimState entry, Action<NAnimationController>? arrived)
    {
        Remove(point);
        int wish = _wishes[point];
        if (Container is not { } views)
            return null;

        views.RunWait2();
        try
        {
            if (await borrow() is not { } model)
                return null;

            model.SetParent(points[point], keepWorld: false);
            model.LocalPosition = OutOfSight;
            model.SetActive(true);
            await Wait.Real(0.05, views.Node);
            if (IsWanted() && model.Get<NAnimationController>() is { } controller)
            {
                controller.SetState(EAnimState.EAS_Idle, true);
                controller.SetState(entry, true);
                arrived?.Invoke(controller);
            }

            await Wait.Real(0.2, views.Node);
            if (!IsWanted())
            {
                if (model.Alive())
                    GiveBack(model);
                return null;
            }

            model.LocalPosition = default;
            model.LocalEuler = turn;
            return _models[point] = model;
        }
        finally
        {
            views.CloseWait2();
        }

        bool IsWanted() => wish == _wishes[point] && points[point].Alive();
    }

    public void Remove(int point)
    {
        _wishes[point]++;
        if (_models[point] is not { } model)
            return;

        _models[point] = null;
        GiveBack(model);
    }

    public void RemoveAll()
    {
        for (int i = 0; i < points.Length; i++)
            Remove(i);
        Container?.CloseWait2();
    }

    private async Task<Node?> Borrow(int actorId)
    {
        if (Container is not { } views)
            return null;

        if (explore)
        {
            await views.Create3DExploreActor(actorId, true);
            return views.Get3DExploreActor(actorId, true);
        }

        await views.Create3DActor(actorId, true);
        return views.Get3DActor(actorId, true);
    }

    private static async Task<Node?> Borrow(OwnedCardInfo card)
    {
        if (Container is not { } views)
            return null;

        await views.Create3DActor(NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(card), true);
        return views.Get3DActorByCardInfo(card, true);
    }

    private void GiveBack(Node model)
    {
        if (explore)
            Container?.Delete3DExploreActor(model);
        else
            Container?.Delete3DActor(model);
    }
}
