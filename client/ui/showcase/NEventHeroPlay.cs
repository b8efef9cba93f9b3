namespace Client.Ui;

/// <summary>Lets a figure strike a pose and speak when it is tapped.</summary>
public sealed class NEventHeroPlay : Component
{
    private NAnimationController? m_animationController;

    /// <summary>The hero whose voice is heard; 0 for none.</summary>
    [Authored] public int actorid { get; set; }

    [Authored] public EAnimState playAnimation { get; set; } = EAnimState.EAS_Win;

    /// <summary>A second pose to choose from, with which the figure is silent; standing counts as none.</summary>
    [Authored] public EAnimState playAnimation2 { get; set; } = EAnimState.EAS_Idle;

    public NAnimationController? AnimationController
    {
        set => m_animationController = value;
    }

    public void OnClick()
    {
        bool hasSecond = playAnimation2 != EAnimState.EAS_Idle;
        if (m_animationController.Alive() && m_animationController.CurAnimState != EAnimState.EAS_Spawn)
            m_animationController.SetState(hasSecond && Random.Shared.Next(2) == 1 ? playAnimation2 : playAnimation, true);

        if (!hasSecond && actorid != 0)
            NManagerSoundEffect.Instance?.PlayerHeroSound($"{NManagerGame.BaseActorId(actorid)}{"bcd"[Random.Shared.Next(3)]}");
    }
}
