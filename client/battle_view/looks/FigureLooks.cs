/*
 * Builds the nodes through which a unit is seen and carries out the battle's visual orders on
 * them. Under the actor's node hangs the stand, under it the body, and in the body the model.
 * SeenPlace moves the stand of a hero, pushes, lifts, turns and sizes go to the body, and
 * trembling goes to the model, so these add up instead of overwriting each other. Effects belong
 * to the body through one EffectSet, which the soft sides share.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>A unit with its figure. Pushes, lifts and shakes move the figure only, never the unit itself.</summary>
public sealed partial class FigureLooks : ActorLooks
{
    private readonly NActor _actor;
    private readonly NContainerGame _view;
    private readonly Node _stand;
    private readonly Node _body;
    private readonly NModel? _model;
    private readonly NAnimationController? _figure;
    private readonly EffectSet _effects;
    private readonly Dictionary<string, string> _features, _decorations;
    private readonly SoftSides _softSides;
    private readonly SeenPlace? _place;
    private bool _vanishing;
    /// <summary>
    /// Two factors kept apart, so that Scale and Swell can change in either order: 1.5 and 2 give
    /// 3, and a later Scale to 1 gives 2.
    /// </summary>
    private float _size = 1, _swollen = 1;
    private Trembling? _trembling;

    public FigureLooks(NActor actor, NContainerGame view)
    {
        _actor = actor;
        _view = view;
        _stand = new("stand", actor.Node);
        // For other units _place stays null, and Strike does nothing.
        if (actor is NActorHero)
            _place = _stand.Add(new SeenPlace { Actor = actor });
        _body = new("body", _stand);
        _timer = _body.Add<BodyTimer>();
        var row = actor.ActorInfo;
        // Without a prefab, or if it can't be made, _model and _figure both stay null. Animations,
        // Grow and Shake then pass without effect.
        if (row.ModelPrefab.Length > 0)
            _model = Templates.Create(row.ModelPrefab, _body)?.Get<NModel>();
        if (_model != null)
        {
            _model.Node.Name = row.ModelName;
            _model.Init();
            _figure = _model.Node.Add(new NAnimationController { Model = _model });
            DressForSide();
        }

        // The size goes in as a function, so that it is read when an effect asks for it and not
        // fixed here.
        _effects = new(_body, row.Effect, row.Audio, () => actor.SizeType) { Points = NActorPoint.MakeAll(row, _body) };
        _softSides = new(actor.Node, _effects);
        _features = EffectTexts.EffectDict(row.Feature);
        _decorations = EffectTexts.EffectDict(row.Decorate);
    }

    /// <summary>What shows the aim of a hero.</summary>
    public NGuideItem? Guide { get; private set; }

    public IReadOnlyList<NActorPoint> Points => _effects.Points;

    public override void Animate(EAnimState state, bool force)
    {
        // Whoever is falling falls to the end before it jerks again.
        if (state == EAnimState.EAS_DeadHit && _figure?.CurAnimState == EAnimState.EAS_Lose)
            _figure.PlayDeadHit();
        else
            _figure?.SetState(state, force);
    }

    public override void RandomAnim(EAnimState state) => _figure?.RandomAnim(state);
    public override void StopRunning() => _figure?.StopRunning();

    public override void PlayEffect(string key)
    {
        // A key is looked for among the features, then the decorations, and only then goes to the
        // row's own effects; a key in both dictionaries plays the feature alone.
        var hero = _actor as NActorHero;
        if (_features.TryGetValue(key, out var feature))
        {
            // The title may still be inactive when the effect starts, so inactive nodes are
            // searched too. The avatar level is the index here and must lie within OrigASkillID.
            if (_effects.PlayNamed(key, feature)?.Node.GetBelow<NEffectTextMesh>(alsoInactive: true) is { } title && hero != null)
                title.skillId = hero.HeroInfo.OrigASkillID[hero.GetAvatarLevel()];
        }
        else if (_decorations.TryGetValue(key, out var decoration))
        {
            // It fits the figure, whatever the size of other effects.
            _effects.PlayNamed(key, decoration)?.Node.LocalScale = new(hero?.HeroInfo.Scale.AsFloat() ?? 1);
        }
        else
        {
            _effects.Play(key);
        }
    }

    public override void PlayEffect(string key, string effect) => _effects.PlayNamed(key, effect);
    public override void PlayEffectAt(string key, TSVector place) => _effects.Play(key, place.ToVector2().OnGround());
    public override void StopEffect(string key, bool immediately) => _effects.Stop(key, immediately);
    public override void ClearEffects() => _effects.Clear();
    public override void PlayAudio(string key) => _effects.PlayAudio(key);

    public override void Strike() => _place?.StayWithBlow();

    public override void PlaySkill(NFSkillInfo skill, TSVector2 direction)
    {
        if (skill.Effect.Length > 0)
            NGlobal.MEffect?.PlayEffect(_body, skill.Effect, _actor.SizeType, Turn(direction));
        if (skill.Audio.Length > 0)
            NGlobal.MAudio?.PlayAudio(skill.Audio);
    }

    public override void Face(TSVector2 direction)
    {
        // A turn that TurnTo has begun would otherwise go on and overwrite the angle set here.
        Move.Stop(_body);
        _body.LocalEuler = new(0, GroundShapes.Yaw(direction), 0);
    }

    public override void TurnTo(TSVector2 direction, FP seconds, FP after) => Move.Rotate(
        _body, new(0, GroundShapes.Yaw(direction), 0), seconds.AsFloat(), Ease.CubicOut, local: true, after.AsFloat());

    public override void SetVisible(bool visible)
    {
        // Calls off a Vanish that is still waiting: a unit shown again before its fall has ended
        // stays visible.
        _vanishing = false;
        _body.SetActive(visible);
        _visible = visible;
        ShowRing();
    }

    public override void Vanish()
    {
        Animate(EAnimState.EAS_Lose, force: true);
        _vanishing = true;
        // Hides the body once the clip of the fall has run, or after 0 seconds without a figure.
        // The view does the waiting, so the call can come after Remove; hence the question whether
        // the body is alive.
        _view.Invoke(() =>
        {
            if (_vanishing && _body.Alive())
                SetVisible(false);
        }, _figure?.Length(EAnimState.EAS_Lose) ?? 0);
    }

    public override void Grow(int level)
    {
        // Parts whose name gives level 0 are seen at every level, the others only at their own. At
        // level 2, parts of 0 and 2 are on, those of 1 and 3 off.
        foreach (var part in _model?.Renderers ?? [])
            part.Enabled = NActorProp.LevelOf(part.Node.Name) is var own && (own == 0 || own == level);
    }

    public override void Shake(FP amplitude)
    {
        // Nothing to do without a model, or when an end is ordered before any trembling began. So
        // the component is made at the first positive amplitude and reused afterwards.
        if (_model is null || _trembling is null && amplitude <= 0)
            return;

        _trembling ??= _model.Node.Add<Trembling>();
        _trembling.Amplitude = amplitude.AsFloat();
        _trembling.Enabled = amplitude > 0;
        // Trembling leaves the model at its last random offset, where it would stay once switched
        // off.
        _model.Node.LocalPosition = Double3.Zero;
    }

    public override void Scale(FP scale)
    {
        // Zero or less keeps the former size.
        if (scale > 0)
            _size = scale.AsFloat();
        _body.LocalScale = new(_size * _swollen);
    }

    public override void Swell(FP factor)
    {
        if (factor > 0)
            _swollen = factor.AsFloat();
        _body.LocalScale = new(_size * _swollen);
        // The ring takes the actor's radius as it is now, so a new radius must be set before this
        // call.
        _ring?.Init(_actor.Radius.AsFloat());
    }

    public override void BlowAway(TSVector2 by, FP seconds)
    {
        // The time counts for each way: 0.2 seconds out and 0.2 back make 0.4. The way back starts
        // only when the first has ended, and leads to zero, the body's place of rest.
        float each = seconds.AsFloat();
        Move.To(_body, by.OnGround(), each, Ease.CubicOut, local: true, done: () => Move.To(_body, Double3.Zero, each, Ease.CubicIn, local: true));
    }

    /// <summary>
    /// Rises, hangs for the stay and sinks to zero: 0.3 up, 1 of stay and 0.2 down take 1.5
    /// seconds.
    /// </summary>
    public override void Lift(FP height, FP upSeconds, FP stay, FP downSeconds) =>
        Move.To(_body, new Vector3(0, height.AsFloat(), 0), upSeconds.AsFloat(), Ease.CubicOut, local: true, done: () =>
            Move.To(_body, Double3.Zero, downSeconds.AsFloat(), Ease.CubicIn, local: true, delay: stay.AsFloat()));

    public override void WeakPoints(NBossWeakPoint points, bool show) => _softSides.Show(points, show);

    /// <summary>Marks the soft side that the present aim will strike, or none.</summary>
    public void AimAtSoftSide(int? side) => _softSides.AimAt(side);

    public override void Remove()
    {
        // Effects go first, while the body that carries them still exists.
        _effects.Clear();
        GiveBack();
        _body.Destroy();
        _stand.Destroy();
    }

    /// <summary>Shows or hides the aim.</summary>
    public NGuideItem? Aim()
    {
        // Makes the guide at the first call that finds move data; later calls return the same one.
        // As long as it is null, each call tries again.
        if (Guide is null && _actor.MoveInfo is { } move)
        {
            Guide = Templates.Create("Game/GuideItem", _actor.Node)?.Get<NGuideItem>();
            Guide?.Init(move.MoveType, move.Radius.AsFloat());
        }

        return Guide;
    }

    /// <summary>
    /// Yaw is in degrees, as LocalEuler takes it, but the quaternion needs radians.
    /// </summary>
    private static Quaternion Turn(TSVector2 direction) =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(GroundShapes.Yaw(direction)));
}
