/*
 * Builds what surrounds a figure only when something first asks for it, and keeps it in a field
 * for the next time. Ring() makes the ring and Numbers() the number item; both can return null, so
 * callers check before they draw. Whether the ring shows is worked out in ShowRing alone, from
 * three flags that EnhanceUI, EnhanceUIForever and HideHealth set. Melt, among the shader code,
 * ends it all: it calls GiveBack for what hangs on the panels and destroys the ring itself.
 */
namespace Client.BattleView;

/// <summary>What stands around a figure: its ring with its health, numbers, speech and marks.</summary>
public sealed partial class FigureLooks
{
    private const float NumbersStay = 1;

    private NUIBlood3D? _ring;
    /// <summary>
    /// HideHealth's _visible outweighs both other flags; _enhancedForever keeps the ring shown
    /// through a later EnhanceUI(false).
    /// </summary>
    private bool _visible = true, _enhanced, _enhancedForever;
    private NNumItem? _numbers;
    private NMonsterSpeakItem? _speech;
    private Picture? _skillMark;
    private NMultiPlayerTips? _playerMark;

    public override void EnhanceUI(bool enhance)
    {
        // Whoever can't be touched now isn't marked anew.
        if (_actor.Physx is { Enabled: true } && Ring() != null)
        {
            _enhanced = enhance;
            // Needed although Ring() calls it too: a new ring was shown or hidden by the old value
            // of _enhanced.
            ShowRing();
            _softSides.Enhance(enhance);
        }

        // Marks a hero with an active F skill while another actor of the same side has the turn.
        // This runs even if the body can't be touched, so EnhanceUI(false) hides the mark in any
        // case.
        bool wakes = enhance && _actor is NActorHero { ActiveFSkill: true }
            && NGlobal.MPhase.ActiveActor is { } acting && acting != _actor && acting.ActorSide == _actor.ActorSide;
        if (wakes)
            _skillMark ??= NewSkillMark();
        _skillMark?.Node.SetActive(wakes);
        _skillMark?.Node.LocalPosition = NContainerGame.OnHud(_stand.Position) + NConstValue.UIBiasPos;
    }

    public override void EnhanceUIForever()
    {
        // Set before the call, so that the flag holds even when EnhanceUI skips the ring; the next
        // ShowRing then heeds it.
        _enhancedForever = true;
        EnhanceUI(true);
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
        // The sign is dropped, so -35 shows as 35. Anything below 1, such as 0.4, causes neither
        // flash nor number.
        float amount = MathF.Abs(change.Amount.AsFloat());
        if (amount < 1)
            return;

        Flash();
        if (change.NumType is ENumType.ENT_Crit or ENumType.ENT_Weakness || NGlobal.MPhase.ActiveActor is NActorHero { UsingASkill: true })
            _view.Jolt();
        if (Numbers() is not { } numbers)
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
                numbers.SetNumber(amount, poffset: 0, moffset: 0, _actor.ActorSide, change.BuffType);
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
        // Permission is asked first, so a refused line creates no speech item.
        if (_view.MaySpeak(_actor))
            (_speech ??= _view.gameUIpanel.CreateMonsterSpeakObj()).SetSpeakLabel(about, _actor);
    }

    public override void PlayerIndex(int seat)
    {
        _playerMark?.Node.Destroy();
        _playerMark = _view.NewPlayerMark(seat, _stand);
    }

    public override void ShowPlayerIndex(bool show) => _playerMark?.ShowIndex(show);

    /// <summary>
    /// A state may arrive before any seat is known; the mark is then made with seat -1, and
    /// PlayerIndex later replaces it.
    /// </summary>
    public override void PlayerState(EMulitiPlayerState state) => (_playerMark ??= _view.NewPlayerMark(-1, _stand))?.SetState(state);

    public override void Countdown(int seconds) => _playerMark?.UpdateCountdown(seconds);

    /// <summary>What the unit has on the panels goes when its last number has risen.</summary>
    private void GiveBack()
    {
        _skillMark?.Node.Destroy();
        _skillMark = null;
        _playerMark?.Node.Destroy();
        _playerMark = null;
        // The delayed call belongs to the number item, while the field is emptied at once; a later
        // Numbers() would make a new item.
        if (_numbers is { } numbers)
            numbers.Invoke(numbers.Node.Destroy, NumbersStay);
        if (_speech is { } speech)
            speech.Node.Destroy();
        (_numbers, _speech) = (null, null);
    }

    private Picture? NewSkillMark() => _actor is NActorHero hero && NGlobal.SkillInfoList[hero.HeroInfo.FSkillID[hero.GetAvatarLevel()]] is { } skill
        ? _view.NewSkillMark(skill.UI) : null;

    /// <summary>The ring round the body. Health runs along it, but a hero's is its team's.</summary>
    private NUIBlood3D? Ring()
    {
        // A refusal isn't remembered: a figure whose radius is still 0 gets its ring at a later
        // call, once the radius is positive.
        if (_ring != null || _actor is not (NActorHero or NActorMonster or NActorSummon) || _actor is NActorBarrier || _actor.Radius <= 0)
            return _ring;

        bool own = _actor.ActorSide == NGlobal.MBattleField.BattleFieldState.ThisActorSide;
        // The first matching arm wins, so a foreign boss gets BossRadiusUI, and DefenceRadiusUI is
        // left for other foreign figures.
        string ring = own ? "AttackRadiusUI" : _actor switch { NActorHero => "RivalRadiusUI", NActorBoss => "BossRadiusUI", _ => "DefenceRadiusUI" };
        _ring = Templates.Create($"Game/{ring}", _stand)?.Get<NUIBlood3D>();
        _ring?.Init(_actor.Radius.AsFloat());
        _ring?.m_pBloodMF.Enabled = _actor is not NActorHero;
        _ring?.attribute?.Init(_actor.Radius.AsFloat());
        _ring?.attribute?.ChangeMeshRenderer(_actor is NActorHero ? 0 : (int)_actor.AttributeType);
        ShowRing();
        return _ring;
    }

    private void ShowRing() => _ring?.Node.SetActive(_visible && (_enhanced || _enhancedForever));

    private NNumItem? Numbers()
    {
        _numbers ??= _view.gameUIpanel.CreateHitNumObj();
        // Placed anew at each call, since the item is reused after the figure has moved.
        _numbers?.Follow(_stand.Position);
        return _numbers;
    }
}
