namespace Client.Game;

/// <summary>What single modes of the game keep here between their panels, requests and battles.</summary>
public sealed partial class NManagerGame
{
    /// <summary>The game of tapping that may follow a battle, until a time of the server's clock.</summary>
    public bool canPlay { get; set; }
    public int canPlayTime { get; set; }
    public int randomNum { get; set; }
    public int smallgameGold { get; set; }
    public int smallgameDiamond { get; set; }
    public bool needShowSmallGame { get; set; }
    public int CurrentRemainsAreaID { get; set; } = -1;
    public string ancilentStatus { get; set; } = "";
    public List<AncientStatus> ancilentStatusList { get; set; } = [];

    /// <summary>When each party that is out hunting comes back.</summary>
    public List<int> junglingEndTime { get; set; } = [];

    /// <summary>The game of tapping can still be played. Once its time is over it is forgotten.</summary>
    public bool SmallGameIsOpen() => canPlay = canPlay && canPlayTime - ServerTime() >= 1;

    /// <summary>Takes over what a level offers, unless another offer still waits.</summary>
    public void OfferSmallGame(bool offered, int value, int gold, int diamonds, int until)
    {
        if (SmallGameIsOpen() || !offered)
            return;

        canPlay = needShowSmallGame = true;
        (randomNum, smallgameGold, smallgameDiamond, canPlayTime) = (value, gold, diamonds, until);
    }

    /// <summary>Shows a new offer once, over the panel where the player is.</summary>
    public void ShowSmallGame()
    {
        if (!SmallGameIsOpen() || !needShowSmallGame)
            return;

        needShowSmallGame = false;
        NManagerAnalytics.Instance.EventAppsFlyer("SmallGame_FindTimes");
        Views.Over("UIFindSmallGamePanel");
    }
}
