namespace Client.Battle;

/// <summary>What a hero shows where several players fight.</summary>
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
}
