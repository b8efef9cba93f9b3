namespace Client.Features;

/// <summary>What scripts remember while a rune is being improved, and the lobby's point for runes.</summary>
public sealed partial class NDataRunePackage
{
    private bool m_hasRuneEventTriggered;

    public int TotalExp { get; set; }
    public int TotalPrice { get; set; }
    public int LowerStuff { get; set; }
    public int MiddleStuff { get; set; }
    public int HighStuff { get; set; }
    public int OldRuneExp { get; set; }
    public int ItemId { get; set; }
    public int CurRuneLevel { get; set; } = 1;

    public void ClearAllSet(int itemId)
    {
        TotalPrice = LowerStuff = MiddleStuff = HighStuff = OldRuneExp = TotalExp = 0;
        ItemId = itemId;
    }

    /// <summary>Looks again at what there is to do whenever the player comes home after a change.</summary>
    public void ListenForChanges()
    {
        var events = NGlobal.MEventSystem;
        foreach (var (system, happening) in (ReadOnlySpan<(string, string)>)
            [("SystemRune", "EventRunePut"), ("SystemRune", "EventRuneCover"), ("SystemCard", "EventCardInfoChanged"), ("SystemStuff", "EventStuffChanged")])
        {
            events.AddListener(system, happening, _ => m_hasRuneEventTriggered = true);
        }

        events.AddListener("SystemLobby", "EventBackToHomePage", _ => RefreshPoint());
    }

    private void RefreshPoint()
    {
        if (m_hasRuneEventTriggered)
            NForestRoot.Broadcast("_runePoint", HasOperateRuneSlot());
        m_hasRuneEventTriggered = false;
    }
}
