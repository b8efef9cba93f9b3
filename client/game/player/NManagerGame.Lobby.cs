namespace Client.Game;

/// <summary>What the lobby shows by, as the server's replies have left it.</summary>
public sealed partial class NManagerGame
{
    private bool m_sync_isNewCompetition;

    /// <summary>The arena has something new.</summary>
    public bool sync_isNewCompetition
    {
        get => m_sync_isNewCompetition;
        set
        {
            m_sync_isNewCompetition = value;
            NForestRoot.Broadcast("_competitionPonit", value);
        }
    }

    public bool Sync_IsShowEventBtn { get; set; }
    public bool bHeroFinderRedPoint { get; set; }
    public bool isStormLandPoint { get; set; }
    public bool isRemainsShow { get; set; }

    /// <summary>The panels that the lobby opens by itself, one after the other.</summary>
    public int AutoFlopIndex { get; set; }
    public bool IsAutoFlop { get; set; }

    /// <summary>Whether heroes can be strengthened by attributes of choice.</summary>
    public bool IsOpenAddtionPanel() => NGlobal.SysConfig.GetBoolValue("AttrPanel");

    /// <summary>True as often in a hundred as the configuration wants it.</summary>
    public bool GetIsOpenByRange() => GetRandomValue(1, 101) < NGlobal.SysConfig.GetIntConfigValue("RandomOpenValue");

    public int GetRandomValue(int min, int max) => Random.Shared.Next(min, max);

    /// <summary>With false, touches do nothing until it is called with true.</summary>
    public void MaskTouchEvent(bool isMask) => Pointer.TouchEnabled = isMask;
}
