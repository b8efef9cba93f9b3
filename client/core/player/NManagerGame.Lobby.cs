namespace Client.Core;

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

    /// <summary>Rewards that wait in the wishing box and in the ceremony.</summary>
    public bool wishBoxState { get; set; }
    public bool ceremonyState { get; set; }

    /// <summary>The panels that the lobby opens by itself, one after the other.</summary>
    public int AutoFlopIndex { get; set; }
    public bool IsAutoFlop { get; set; }

    /// <summary>The mall hasn't been opened today.</summary>
    public bool FirstLoginShop { get; set; }

    public bool IsOpenInspire { get; set; }
    public bool IsResetSenvenStar { get; set; }

    /// <summary>The tab that the bag opens with, and the treasure that the shop does.</summary>
    public int ChoosePackageTab { get; set; }
    public int TreasureItemId { get; set; }

    /// <summary>With false, touches do nothing until it is called with true.</summary>
    public void MaskTouchEvent(bool isMask) => Pointer.TouchEnabled = isMask;
}
