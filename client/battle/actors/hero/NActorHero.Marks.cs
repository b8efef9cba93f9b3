namespace Client.Battle;

/// <summary>What a hero shows around itself and others, and where several players fight.</summary>
public partial class NActorHero
{
    private int _player = -1;

    /// <summary>Shows whose hero it is.</summary>
    public void RefreshUIPlayerIndex(int iPlayer)
    {
        if (iPlayer != _player)
            Looks.PlayerIndex(_player = iPlayer);
    }

    public void RefreshUIState(EMulitiPlayerState eState) => Looks.PlayerState(eState);

    /// <summary>Shows the seconds that are left for the launch.</summary>
    public void RefreshUICountdown(int iTime) => Looks.Countdown(iTime);

    /// <summary>Marks the bodies of a side, or of all, and the friends that a touch would wake.</summary>
    private static void ShowEnhanceUI(bool bEnhance, EActorSide eActorSide = EActorSide.EAS_None)
    {
        foreach (var actor in Phase.ActorGroup.ActorList)
        {
            if (eActorSide == EActorSide.EAS_None || actor.ActorSide == eActorSide)
                actor.Looks.EnhanceUI(bEnhance);
        }
    }

    /// <summary>Clears the field while an active skill opens, and marks its targets again when it strikes.</summary>
    private void ShowASkillUI(bool bShow)
    {
        if (Mode is NMultiPlayerState)
        {
            foreach (var hero in Phase.ActorGroup.AttackList)
                hero.Looks.ShowPlayerIndex(bShow);
        }

        ShowEnhanceUI(bShow, bShow ? OtherSide : EActorSide.EAS_None);
        foreach (var boss in Phase.ActiveBoss)
            boss.ShowWeakCircle(bShow);
    }
}
