using System.Numerics;

namespace Client.Ui;

/// <summary>Keeps figures out of sight and lends them to panels. When there are many, those that nobody has are dropped.</summary>
/// <param name="repeats">How some of their movements end while they are on show.</param>
internal sealed class ActorModels(Node home, params (EAnimState State, Wrap Wrap)[] repeats)
{
    private const int Kept = 4;

    private static readonly Vector3 OutOfSight = new(0, 10000, 0);

    private readonly List<Actor3DObject> _all = [];

    public bool Have(int actorId, bool canrepeat) => Find(actorId, canrepeat) != null;

    /// <summary>Begins to read a figure that will be wanted soon.</summary>
    public static void Prepare(int actorId)
    {
        if (RowOf(actorId) is { } row && NGlobal.ModelInfoList[row.ModelName] is { } look)
            ModelAsset.Prepare(look.FBX);
    }

    /// <summary>Makes the figure of a hero, a monster or a guardian beast; null when there is none.</summary>
    /// <param name="repeats">How some of its movements end.</param>
    public static async Task<NModel?> Make(int actorId, params (EAnimState State, Wrap Wrap)[] repeats)
    {
        if (RowOf(actorId) is not { } row || await NManagerAssets.CreatObject<NModel>(row.ModelPrefab) is not { } model)
            return null;

        model.Node.Name = row.ModelName;
        model.Init();
        foreach (var (state, wrap) in repeats)
        {
            if ((int)state < model.m_pAnimModes.Length)
                model.m_pAnimModes[(int)state] = wrap;
        }

        model.Node.Add(new NAnimationController { Model = model });
        return model;
    }

    /// <summary>Makes a figure unless there is one to lend.</summary>
    public async Task Create(int actorId, bool canrepeat)
    {
        if (Have(actorId, canrepeat))
            return;

        CheckCache();
        // Whoever waits for a figure that can be shared may have got one from somebody else by now.
        if ((await Make(actorId, repeats)).KeptIf(home.Alive() && (canrepeat || !Have(actorId, canrepeat))) is not { } model)
            return;

        model.Node.SetParent(home, keepWorld: false);
        model.Node.LocalPosition = OutOfSight;
        model.Node.SetActive(false);
        _all.Add(new() { actorId = actorId, obj = model.Node, model = model, heroInfo = NGlobal.HeroInfoList[actorId] });
    }

    /// <summary>Lends a figure in the look that the player's hero has.</summary>
    public Node? Get(int actorId, bool canrepeat) =>
        Get(actorId, canrepeat, NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(NManagerGame.BaseActorId(actorId))?.Avatar);

    /// <param name="avatar">The look; null for whatever it wears.</param>
    public Node? Get(int actorId, bool canrepeat, int? avatar)
    {
        if (Find(actorId, canrepeat) is not { } actor)
            return null;

        actor.isUse = true;
        if (actor.heroInfo is { } hero && avatar is { } look && look != actor.avaterIndex)
            Forget(Dress(actor, hero, look));
        else
            Play(actor);
        return actor.obj;
    }

    public void GiveBack(Node obj)
    {
        if (_all.Find(a => a.obj == obj) is not { } actor)
            return;

        actor.isUse = false;
        obj.SetParent(home, keepWorld: false);
        obj.LocalPosition = OutOfSight;
        obj.SetActive(false);
        foreach (var (effect, _) in actor.effectAssembles)
        {
            NManagerEffect.StopLobbyEffect(effect);
            effect.Node.LocalPosition = OutOfSight;
            effect.Node.LocalRotation = Quaternion.Identity;
        }
    }

    public void CheckCache()
    {
        if (_all.Count <= Kept)
            return;

        foreach (var actor in _all.FindAll(static a => !a.isUse))
        {
            actor.model.DestroyAsset();
            actor.obj.Destroy();
            Undress(actor);
            _all.Remove(actor);
        }
    }

    public void Mark(Node go, bool canDelete)
    {
        foreach (var actor in _all)
        {
            if (actor.obj == go && go.ActiveSelf)
                actor.canDelete = canDelete;
        }
    }

    /// <summary>Hides what the marked figures stand on.</summary>
    public void HideMarked()
    {
        foreach (var actor in _all)
        {
            if (actor.canDelete && actor.obj.ActiveSelf)
                actor.obj.Parent?.SetActive(false);
        }
    }

    private static NActorInfo? RowOf(int actorId) =>
        NGlobal.HeroInfoList[actorId] ?? (NActorInfo?)NGlobal.MonsterInfoList[actorId] ?? NGlobal.ShenShouInfoList[actorId];

    private static async void Forget(Task work) => await work;

    private static async Task Dress(Actor3DObject actor, NHeroInfo hero, int look)
    {
        Undress(actor);
        actor.avaterIndex = look;
        var effects = await NManagerEffect.BakeLobbyEffect(hero, actor.model, look);
        // It may wear another look by now, or be gone.
        if (actor.avaterIndex != look || !actor.obj.Alive())
        {
            foreach (var effect in effects)
                effect.Node.Destroy();
            return;
        }

        // The same look may have been asked for twice, with another one between.
        Undress(actor);
        actor.effectAssembles = Array.ConvertAll(effects, static e => (e, e.Parent));
        Play(actor);
    }

    private static void Undress(Actor3DObject actor)
    {
        foreach (var (effect, _) in actor.effectAssembles)
            effect.Node.Destroy();
        actor.effectAssembles = [];
    }

    private static void Play(Actor3DObject actor)
    {
        foreach (var (effect, parent) in actor.effectAssembles)
            NManagerEffect.PlayLobbyEffect(effect, parent);
    }

    /// <param name="canrepeat">Only a figure that nobody has; otherwise several panels may share one.</param>
    private Actor3DObject? Find(int actorId, bool canrepeat) => _all.Find(a => a.actorId == actorId && !(canrepeat && a.isUse));
}
