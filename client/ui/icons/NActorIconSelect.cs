namespace Client.Ui;

/// <summary>A hero in the team picker, in its list or in a place of the team.</summary>
public sealed partial class NActorIconSelect : NActorIcon
{
    /// <summary>Around whoever can't be chosen.</summary>
    private const string ForbiddenFrame = "c2bgq1";
    private const string OfferFrame = "c2bgq3";
    private const string SelectClip = "ActorIconSelect";

    private EIconGrayState _gray_state;

    /// <summary>Frozen until somebody says otherwise.</summary>
    private EActorSlotState _actorSlotState = EActorSlotState.FREEZE;

    [Authored(Optional = true)] public Node? select { get; set; }
    [Authored(Optional = true)] public Node? forbiddenSprite { get; set; }
    [Authored(Optional = true)] public Bar? bloodSlider { get; set; }
    [Authored(Optional = true)] public Bar? powerSlider { get; set; }

    /// <summary>Shows when the hero's skill is ready.</summary>
    [Authored(Optional = true)] public Node? powerOk { get; set; }

    /// <summary>Ground, owner and price of a hero for hire.</summary>
    [Authored(Optional = true)] public Node? bgGroup { get; set; }
    [Authored(Optional = true)] public Label? labelName { get; set; }
    [Authored(Optional = true)] public Label? labelGold { get; set; }

    /// <summary>Covers a hero who rests, and flies apart when the hero is called back.</summary>
    [Authored(Optional = true)] public Node? iceGroup { get; set; }
    [Authored(Optional = true)] public ParticleSystem? iceEffect { get; set; }
    [Authored(Optional = true)] public NEventShader? frameGrayShader { get; set; }

    /// <summary>Marks a hero that the player could still get.</summary>
    [Authored(Optional = true)] public Node? pushHeroObj { get; set; }

    public EIconGrayState grayState
    {
        get => _gray_state;
        set
        {
            _gray_state = value;
            IsGray = value != 0;
        }
    }

    public EActorSlotState actorSlotState
    {
        get => _actorSlotState;
        set => _actorSlotState = value;
    }

    public void AddGrayState(EIconGrayState estate) => SetGrayState(estate, true);

    public void ClearGrayState(EIconGrayState estate) => SetGrayState(estate, false);

    /// <summary>Sets the same bit of the place's state.</summary>
    public void SetGrayState(EIconGrayState estate, bool setorclear)
    {
        grayState = setorclear ? _gray_state | estate : _gray_state & ~estate;
        SetSlotState((EActorSlotState)estate, setorclear);
    }

    public bool InGrayState(EIconGrayState estate) => (_gray_state & estate) != 0;

    public void AddSlotState(EActorSlotState estate) => SetSlotState(estate, true);

    public void ClearSlotState(EActorSlotState estate) => SetSlotState(estate, false);

    public void SetSlotState(EActorSlotState estate, bool bset) =>
        _actorSlotState = bset ? _actorSlotState | estate : _actorSlotState & ~estate;

    public bool InSlotState(EActorSlotState estate) => (_actorSlotState & estate) != 0;

    public void SetSelect(bool isselect)
    {
        select?.SetActive(isselect);
        SetSlotState(EActorSlotState.SELECTED, isselect);
        shaderGray?.IsColorGray = isselect;
    }

    public bool IsSelect() => InSlotState(EActorSlotState.SELECTED);

    public void SelectAnimation() => Get<ClipPlayer>()?.Play(SelectClip);

    /// <summary>Shows somebody whom the player doesn't have, but could get.</summary>
    public void ShowOffer(bool offered)
    {
        pushHeroObj?.SetActive(offered);
        iconSprite.Mode = offered ? PictureMode.Fragment : PictureMode.Normal;
        starSprite?.Node.SetActive(!offered);
        if (!offered)
            return;

        SetQuality(OfferFrame);
        SetFreezeState(false);
        SetSelect(false);
        SetForbiddenState(false);
        SetNameAndGoldMercenary(false, "", "");
        ShowHealth(1, shown: false);
        powerSlider?.Node.SetActive(false);
        powerOk?.SetActive(false);
    }

    public void SetDead(bool isdead)
    {
        SetGrayState(EIconGrayState.EIGS_DEAD, isdead);
        if (!isdead)
            return;

        powerOk?.SetActive(false);
        powerSlider?.Node.SetActive(false);
    }

    /// <summary>What earlier battles have left of the hero. Without anything he can't fight.</summary>
    /// <param name="shown">The battles to come remember it.</param>
    public void ShowHealth(float left, bool shown)
    {
        SetDead(left <= 0);
        if (left <= 0)
            SetQuality(ForbiddenFrame);
        bloodSlider?.Node.SetActive(shown);
        bloodSlider?.Value = left;
    }

    public bool IsDead() => InGrayState(EIconGrayState.EIGS_DEAD);

    public void SetFreezeState(bool isfreeze)
    {
        SetGrayState(EIconGrayState.EIGS_FREEZE, isfreeze);
        iceGroup?.SetActive(isfreeze);
    }

    public bool IsFreeze() => InGrayState(EIconGrayState.EIGS_FREEZE);

    public void SetForbiddenState(bool forbidden)
    {
        SetGrayState(EIconGrayState.EIGS_FORBIDDEN, forbidden);
        forbiddenSprite?.SetActive(forbidden);
        if (!forbidden)
            return;

        SetQuality(ForbiddenFrame);
        powerSlider?.Node.SetActive(false);
    }

    public bool IsForbidden() => InSlotState(EActorSlotState.FORBIDDEN);

    /// <summary>Whose the hero is and what a hire costs; nothing for the player's own.</summary>
    public void SetNameAndGoldMercenary(bool isMercenary, string owner, string price)
    {
        bgGroup?.SetActive(isMercenary);
        labelName?.Text = owner;
        labelGold?.Text = price;
    }

    /// <summary>How far the hero's skill is charged; nothing shows where battles don't remember it.</summary>
    public void ShowCharge(float? charge)
    {
        powerSlider?.Node.SetActive(charge != null);
        SetPower(charge ?? 0);
    }

    /// <param name="power">1 when the skill is ready.</param>
    public void SetPower(float power)
    {
        powerSlider?.Value = power;
        powerOk?.SetActive(power >= 1);
    }
}
