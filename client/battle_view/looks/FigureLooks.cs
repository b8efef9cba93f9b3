using System.Numerics;

namespace Client.BattleView;

/// <summary>A unit with its figure. Pushes, lifts and shakes move the figure only, never the unit itself.</summary>
public sealed class FigureLooks : ActorLooks
{
    private const float NumbersStay = 1;

    private readonly NActor _actor;
    private readonly BattleView _view;
    private readonly Node _stand;
    private readonly Node _body;
    private readonly NModel? _model;
    private readonly NAnimationController? _figure;
    private readonly EffectSet _effects;
    private readonly Dictionary<string, string> _features, _decorations;
    private readonly SoftSides _softSides;
    private bool _vanishing;
    private float _size = 1, _swollen = 1;
    private Trembling? _trembling;
    private NUIBlood3D? _ring;
    private bool _visible = true, _enhanced;
    private NNumItem? _numbers;
    private NMonsterSpeakItem? _speech;
    private Picture? _skillMark;
    private NMultiPlayerTips? _playerMark;

    public FigureLooks(NActor actor, BattleView view)
    {
        _actor = actor;
        _view = view;
        _stand = new("stand", actor.Node);
        if (actor is NActorHero)
            _stand.Add(new BetweenRails { Actor = actor });
        _body = new("whole", _stand);
        var row = actor.ActorInfo;
        if (row.ModelPrefab.Length > 0)
            _model = Templates.Create(row.ModelPrefab, _body)?.Get<NModel>();
        if (_model != null)
        {
            _model.Node.Name = row.ModelName;
            _model.Init();
            _figure = _model.Node.Add(new NAnimationController { Model = _model });
            DressForSide();
        }

        _effects = new(_body, row.Effect, row.Audio, () => actor.SizeType) { Points = NActorPoint.MakeAll(row, _stand) };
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

    public override void PlayEffect(string key)
    {
        var hero = _actor as NActorHero;
        if (_features.TryGetValue(key, out var feature))
        {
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

    public override void PlaySkill(NFSkillInfo skill, TSVector2 direction)
    {
        if (skill.Effect.Length > 0)
            NGlobal.MEffect?.PlayEffect(_body, skill.Effect, _actor.SizeType, Turn(direction));
        if (skill.Audio.Length > 0)
            NGlobal.MAudio?.PlayAudio(skill.Audio);
    }

    public override void Face(TSVector2 direction)
    {
        Move.Stop(_body);
        _body.LocalEuler = new(0, GroundShapes.Yaw(direction), 0);
    }

    public override void TurnTo(TSVector2 direction, FP seconds, FP after) => Move.Rotate(
        _body, new(0, GroundShapes.Yaw(direction), 0), seconds.AsFloat(), Ease.CubicOut, local: true, after.AsFloat());

    public override void SetVisible(bool visible)
    {
        _vanishing = false;
        _body.SetActive(visible);
        _visible = visible;
        ShowRing();
    }

    public override void Vanish()
    {
        Animate(EAnimState.EAS_Lose, force: true);
        _vanishing = true;
        _view.Invoke(() =>
        {
            if (_vanishing && _body.Alive())
                SetVisible(false);
        }, _figure?.Length(EAnimState.EAS_Lose) ?? 0);
    }

    public override void EnhanceUI(bool enhance)
    {
        // Whoever can't be touched now isn't marked anew.
        if (_actor.Physx is { Enabled: true } && Ring() != null)
        {
            _enhanced = enhance;
            ShowRing();
            _softSides.Enhance(enhance);
        }

        bool wakes = enhance && _actor is NActorHero { ActiveFSkill: true }
            && NGlobal.MPhase.ActiveActor is { } acting && acting != _actor && acting.ActorSide == _actor.ActorSide;
        if (wakes)
            _skillMark ??= NewSkillMark();
        _skillMark?.Node.SetActive(wakes);
        _skillMark?.Node.LocalPosition = BattleView.OnHud(_stand.Position) + NConstValue.UIBiasPos;
    }

    public override void Grow(int level)
    {
        foreach (var part in _model?.Renderers ?? [])
            part.Enabled = NActorProp.LevelOf(part.Node.Name) is var own && (own == 0 || own == level);
    }

    public override void Shake(FP amplitude)
    {
        if (_model is null || _trembling is null && amplitude <= 0)
            return;

        _trembling ??= _model.Node.Add<Trembling>();
        _trembling.Amplitude = amplitude.AsFloat();
        _trembling.Enabled = amplitude > 0;
        _model.Node.LocalPosition = Double3.Zero;
    }

    public override void Scale(FP scale)
    {
        if (scale > 0)
            _size = scale.AsFloat();
        _body.LocalScale = new(_size * _swollen);
    }

    public override void Swell(FP factor)
    {
        if (factor > 0)
            _swollen = factor.AsFloat();
        _body.LocalScale = new(_size * _swollen);
        _ring?.Init(_actor.Radius.AsFloat());
    }

    public override void Health(FP ratio)
    {
        if (Ring() is not { } ring)
            return;

        ring.Value = ratio.AsFloat();
        // The panel above the field tells the health of a boss that is alone.
        ring.m_pBloodMF.Enabled = _actor is not NActorBoss || NGlobal.MPhase.ActiveBoss.Count > 1;
    }

    public override void HideHealth()
    {
        _visible = false;
        ShowRing();
    }

    public override void Damage(HPChange change)
    {
        float amount = MathF.Abs(change.Amount.AsFloat());
        if (amount < 1 || Numbers() is not { } numbers)
            return;

        switch (change.NumType)
        {
            case ENumType.ENT_Crit:
                numbers.SetCritNumber(amount, change.BuffType);
                break;
            case ENumType.ENT_Weakness:
                numbers.SetWeaknessNumber(amount, change.BuffType);
                break;
            case ENumType.ENT_AttributeAdd:
                numbers.SetAttributeAddNumber(amount, _actor.ActorSide);
                break;
            default:
                float kept = (TSMath.Abs(change.POffDamage) + TSMath.Abs(change.MOffDamage)).AsFloat();
                numbers.SetNumber(amount, kept, _actor.ActorSide, change.BuffType);
                break;
        }
    }

    public override void Heal(FP amount)
    {
        if (amount >= 1)
            Numbers()?.SetAddNumber(amount.AsFloat());
    }

    public override void Speak(ESpeakType about)
    {
        if (_view.MaySpeak(_actor, about))
            (_speech ??= _view.NewBubble()).SetSpeakLabel(about, _actor);
    }

    public override void BlowAway(TSVector2 by, FP seconds)
    {
        float each = seconds.AsFloat();
        Move.To(_body, by.OnGround(), each, Ease.CubicOut, local: true, done: () => Move.To(_body, Double3.Zero, each, Ease.CubicIn, local: true));
    }

    public override void Lift(FP height, FP upSeconds, FP stay, FP downSeconds) =>
        Move.To(_body, new Vector3(0, height.AsFloat(), 0), upSeconds.AsFloat(), Ease.CubicOut, local: true, done: () =>
            Move.To(_body, Double3.Zero, downSeconds.AsFloat(), Ease.CubicIn, local: true, delay: stay.AsFloat()));

    public override void WeakPoints(NBossWeakPoint points, bool show) => _softSides.Show(points, show);

    /// <summary>Marks the soft side that the present aim will strike, or none.</summary>
    public void AimAtSoftSide(int? side) => _softSides.AimAt(side);

    public override void PlayerIndex(int seat)
    {
        _playerMark?.Node.Destroy();
        _playerMark = _view.NewPlayerMark(seat, _stand);
    }

    public override void ShowPlayerIndex(bool show) => _playerMark?.ShowIndex(show);

    public override void PlayerState(EMulitiPlayerState state) => (_playerMark ??= _view.NewPlayerMark(-1, _stand))?.SetState(state);

    public override void Countdown(int seconds) => _playerMark?.UpdateCountdown(seconds);

    public override void AbsorbAnger(FP seconds)
    {
        PlayEffect("OnAbsorb");
        if (NGlobal.MUsefulObject is not { } useful)
            return;

        UseShader(useful.m_pAttackShader, useful.m_pAngerShader);
        foreach (var material in Materials)
            material.Set("_RimColor", useful.m_pAngerRimCol);
        _body.Get<BodyTimer>()?.Destroy();
        _body.Add<BodyTimer>().Invoke(() => UseShader(useful.m_pAngerShader, useful.m_pAttackShader), seconds.AsFloat());
    }

    /// <summary>The figure stays behind for a moment and dissolves.</summary>
    public override void Melt()
    {
        _effects.Clear();
        GiveBack();
        _ring?.Node.Destroy();
        Move.Stop(_body);
        _body.SetParent(_actor.Node.Parent);
        if (NGlobal.MUsefulObject is { } useful)
        {
            foreach (var material in Materials)
            {
                material.Shader = material.Shader == useful.m_pShadowShader ? useful.m_pSimpleMeltShader : useful.m_pMeltShader;
                material.Set("_MeltTex", useful.m_pMeltTex);
            }
        }

        _body.Add(new Melting { Model = _model, Seconds = NGlobal.ParameterInfo.DeadDuration.AsFloat() });
    }

    public override void Remove()
    {
        _effects.Clear();
        GiveBack();
        _body.Destroy();
        _stand.Destroy();
    }

    /// <summary>What the unit has on the panels goes when its last number has risen.</summary>
    private void GiveBack()
    {
        _skillMark?.Node.Destroy();
        _skillMark = null;
        _playerMark?.Node.Destroy();
        _playerMark = null;
        if (_numbers is { } numbers)
            numbers.Invoke(numbers.Node.Destroy, NumbersStay);
        if (_speech is { } speech)
            speech.Node.Destroy();
        (_numbers, _speech) = (null, null);
    }

    /// <summary>Shows or hides the aim.</summary>
    public NGuideItem? Aim()
    {
        if (Guide is null && _actor.MoveInfo is { } move)
        {
            Guide = Templates.Create("Game/AttackGuide", _actor.Node)?.Get<NGuideItem>();
            Guide?.Init(move.MoveType, move.Radius.AsFloat());
        }

        return Guide;
    }

    private Picture? NewSkillMark() => _actor is NActorHero hero && NGlobal.SkillInfoList[hero.HeroInfo.FSkillID[hero.GetAvatarLevel()]] is { } skill
        ? _view.NewSkillMark(skill.UI) : null;

    /// <summary>The ring round the body. Health runs along it, but a hero's is its team's.</summary>
    private NUIBlood3D? Ring()
    {
        if (_ring != null || _actor is not (NActorHero or NActorMonster or NActorSummon) || _actor is NActorBarrier || _actor.Radius <= 0)
            return _ring;

        bool own = _actor.ActorSide == NGlobal.MBattleField.BattleFieldState.ThisActorSide;
        _ring = Templates.Create(own ? "Game/AttackRadiusUI" : "Game/DefenceRadiusUI", _stand)?.Get<NUIBlood3D>();
        _ring?.Init(_actor.Radius.AsFloat());
        _ring?.m_pBloodMF.Enabled = _actor is not NActorHero;
        _ring?.attribute?.Init(_actor.Radius.AsFloat());
        _ring?.attribute?.ChangeMeshRenderer(_actor is NActorHero ? 0 : (int)_actor.AttributeType);
        ShowRing();
        return _ring;
    }

    /// <summary>A boss is always marked, all others while somebody aims or runs.</summary>
    private void ShowRing() => _ring?.Node.SetActive(_visible && (_enhanced || _actor is NActorBoss));

    private static Quaternion Turn(TSVector2 direction) =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(GroundShapes.Yaw(direction)));

    private NNumItem? Numbers()
    {
        _numbers ??= _view.NewNumbers();
        _numbers?.Follow(_stand.Position);
        return _numbers;
    }

    private IEnumerable<Material> Materials => _model?.Renderers.SelectMany(static r => r.Materials) ?? [];

    /// <summary>Monsters wear the other side's shader; all others a silhouette of their own colour.</summary>
    private void DressForSide()
    {
        if (_actor is NActorMonster)
        {
            if (NGlobal.MUsefulObject is { } useful)
                UseShader(useful.m_pAttackShader, useful.m_pDefenceShader);
            return;
        }

        foreach (var material in Materials)
            material.Set("_Silhouette", NGlobal.ParameterInfo.SilhouetteColor);
    }

    /// <summary>Changes the parts that wear one shader; a shadow keeps its own.</summary>
    private void UseShader(Shader from, Shader to)
    {
        foreach (var material in Materials)
        {
            if (material.Shader == from)
                material.Shader = to;
        }
    }

    private sealed class BodyTimer : Component;
}
