namespace Client.BattleView;

/// <summary>One hero of the player's team: who it is, whose turn it is, and how far its active skill is charged.</summary>
public sealed class NPlayerItem : Component
{
    [Authored] public Picture playericon { get; set; } = null!;
    [Authored] public Sprite quality_Rect { get; set; } = null!;
    [Authored] public Node curSelect_Rect { get; set; } = null!;

    /// <summary>Shown while the skill is ready, and while it is armed for the next launch.</summary>
    [Authored] public Node heroOk { get; set; } = null!;
    [Authored] public Node heroGo { get; set; } = null!;
    [Authored] public Bar skillCd { get; set; } = null!;

    /// <summary>Play when the skill has been charged further, and when a hero who has the turn is ready.</summary>
    [Authored] public ClipPlayer skillCdAni { get; set; } = null!;
    [Authored] public ClipPlayer heroOkAnimationAll { get; set; } = null!;
    [Authored] public Label skillProgress { get; set; } = null!;
    /// <summary>What a tap arms the skill with.</summary>
    [Authored] public Node touch { get; set; } = null!;
    [Authored] public Node[] stars { get; set; } = [];
    [Authored] public Layout starGrid { get; set; } = null!;

    /// <summary>How far stars stand apart, for one of them, for two and so on.</summary>
    [Authored] public float[] m_starCellWidth { get; set; } = [];

    /// <summary>Eight stars make a crown.</summary>
    [Authored] public Sprite crownIcon { get; set; } = null!;

    /// <summary>Tells whose hero it is, where several players fight on one side.</summary>
    [Authored(Optional = true)] public Label? lineNameStr { get; set; }
    [Authored(Optional = true)] public Node? showNamePanel { get; set; }
    [Authored(Optional = true)] public Sprite? nameBack { get; set; }

    private bool _tellsCharge = true;

    public int CurrentItemIndex { get; set; }

    /// <summary>How far the active skill is charged; it is ready at 1.</summary>
    public float ChangeSkillCd
    {
        get;
        set
        {
            bool ready = value >= 1;
            skillCd.Value = ready ? 0 : value;
            skillProgress.Text = $"{(int)(value * 100)}%";
            if (value > field && !ready)
                Replay(skillCdAni);
            field = value;
            ShowProgress();
            ShowArmed(ready && heroGo.ActiveSelf);
        }
    }

    public void SetPlayerIcon(string res, int starcount)
    {
        playericon.Texture = Texture.Load(res);
        var (crowns, left) = Math.DivRem(starcount, NActorIcon.StarsPerCrown);
        crownIcon.SpriteName = $"crown{crowns}";
        for (int i = 0; i < stars.Length; i++)
            stars[i].SetActive(i < left);
        if (left > 0 && left <= m_starCellWidth.Length)
            starGrid.CellWidth = m_starCellWidth[left - 1];
        starGrid.Reposition();
    }

    public void SetLineForName(string nameStr)
    {
        showNamePanel?.SetActive(nameStr.Length > 0);
        lineNameStr?.Text = nameStr;
    }

    public void SetLineNameColor(int index) => nameBack?.Color = PlayerColors.Of(index);

    public void SetQuality_Rect(int q) => quality_Rect.SpriteName = $"c2bgq{q}";

    public void SetCurrentState(bool isShow)
    {
        curSelect_Rect.SetActive(isShow);
        Node.LocalScale = new(isShow ? 1.1f : 1);
        ShowProgress();
        if (!isShow)
            ShowArmed(false);
        else if (ChangeSkillCd >= 1)
            Replay(heroOkAnimationAll);
    }

    /// <summary>Lessons that come before skills hide how far this one is charged.</summary>
    public void SetGuideState(bool state)
    {
        _tellsCharge = state;
        skillCd.Node.SetActive(state);
        if (state)
            SetCurrentState(true);
        ShowArmed(heroGo.ActiveSelf);
    }

    /// <summary>The player wants the active skill for the next launch, or not any more.</summary>
    public void UseSkill()
    {
        if (ChangeSkillCd < 1 || !curSelect_Rect.ActiveSelf || NGlobal.MBattleField.IsControlState(EControlState.ECS_GAME)
            || NGlobal.MPhase.ActiveActor is not NActorHero hero || hero.ActorIndex != CurrentItemIndex)
        {
            return;
        }

        bool armed = NGlobal.MPhase.PrepareActorASkill(CurrentItemIndex);
        Arm(armed);
        (NGlobal.MBattleField.BattleFieldState as NMultiPlayerState)?.RequestPushUseSkill();
    }

    /// <summary>Somebody else has armed the skill, or disarmed it.</summary>
    public void SyncSkill() => Arm(!heroGo.ActiveSelf);

    private void Arm(bool armed)
    {
        ShowArmed(armed);
        NManagerSoundEffect.Instance?.PlaySound(armed ? "askillopen" : "askillclose");
        if (!armed)
            Replay(heroOkAnimationAll);
    }

    private void ShowArmed(bool armed)
    {
        heroGo.SetActive(armed);
        heroOk.SetActive(_tellsCharge && !armed && ChangeSkillCd >= 1);
    }

    /// <summary>Whoever has the turn and is ready needn't be told how far.</summary>
    private void ShowProgress() => skillProgress.Node.SetActive(!curSelect_Rect.ActiveSelf || ChangeSkillCd < 1);

    private static void Replay(ClipPlayer player)
    {
        player.Stop();
        player.Play();
    }
}
