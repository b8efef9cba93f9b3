namespace Client.Battle;

/// <summary>How a unit shows what the battle does with it. The base shows nothing.</summary>
public class ActorLooks
{
    public static readonly ActorLooks None = new();

    protected ActorLooks() { }

    /// <summary>Plays a movement of the model; forced ones begin anew when they run already.</summary>
    public virtual void Animate(EAnimState state, bool force = false) { }

    /// <summary>Plays a movement from somewhere within, so that a team doesn't move as one, and ends it.</summary>
    public virtual void RandomAnim(EAnimState state) { }
    public virtual void StopRunning() { }

    public virtual void PlayEffect(string key) { }

    /// <summary>Plays an effect that another row names, under a key of the unit's own.</summary>
    public virtual void PlayEffect(string key, string effect) { }
    public virtual void PlayEffectAt(string key, TSVector place) { }
    public virtual void StopEffect(string key, bool immediately = false) { }
    public virtual void ClearEffects() { }
    public virtual void PlayAudio(string key) { }

    /// <summary>Strikes somebody on its way.</summary>
    public virtual void Strike() { }

    /// <summary>The effect and the sound of a skill that it uses.</summary>
    public virtual void PlaySkill(NFSkillInfo skill, TSVector2 direction) { }

    /// <summary>Turns the model at once, or within some seconds after others.</summary>
    public virtual void Face(TSVector2 direction) { }
    public virtual void TurnTo(TSVector2 direction, FP seconds, FP after = default) { }

    public virtual void SetVisible(bool visible) { }

    /// <summary>Falls, and can't be seen any more when it has fallen.</summary>
    public virtual void Vanish() { }

    /// <summary>How large it was made, and how much a spell changes that for a while.</summary>
    public virtual void Scale(FP scale) { }
    public virtual void Swell(FP factor) { }

    /// <summary>Marks the unit's body, and the skill of a friend that a touch would wake.</summary>
    public virtual void EnhanceUI(bool enhance) { }

    /// <summary>Marks the body for good: its mark stays whatever it is told later.</summary>
    public virtual void EnhanceUIForever() { }

    /// <summary>Shows the parts of the model that belong to a level of growth.</summary>
    public virtual void Grow(int level) { }
    public virtual void Health(FP ratio) { }

    /// <summary>Takes the ring of health away until the unit is shown anew.</summary>
    public virtual void HideHealth() { }
    public virtual void Damage(HPChange change) { }
    public virtual void Heal(FP amount) { }

    /// <summary>Asks a foe for a line. It may keep silent.</summary>
    public virtual void Speak(ESpeakType about) { }

    /// <summary>A push of the model that returns by itself.</summary>
    public virtual void BlowAway(TSVector2 by, FP seconds) { }
    public virtual void Lift(FP height, FP upSeconds, FP stay, FP downSeconds) { }
    public virtual void Shake(FP amplitude) { }

    /// <summary>Dims the model, or lets it be as bright as before.</summary>
    public virtual void SetColorMultiply(bool bright) { }
    public virtual void WeakPoints(NBossWeakPoint points, bool show) { }
    public virtual void AbsorbAnger(FP seconds) { }

    /// <summary>Where several players fight: whose hero it is, whether that player is ready, and the seconds left for the launch.</summary>
    public virtual void PlayerIndex(int seat) { }
    public virtual void ShowPlayerIndex(bool show) { }
    public virtual void PlayerState(EMulitiPlayerState state) { }
    public virtual void Countdown(int seconds) { }

    /// <summary>Lets the model fade away and gives it back.</summary>
    public virtual void Melt() { }
    public virtual void Remove() { }
}
