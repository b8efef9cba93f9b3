namespace Client.Features;

/// <summary>The ways to play with others: battles side by side, duels in a room, and fair matches.</summary>
public sealed class UIOnLine : NViewBase
{
    private const string Rooms = "UIOnLineSelectRoom", Levels = "UIOnLineBecomeLevel";

    [Authored] public ScaleTween tweenscale { get; set; } = null!;

    /// <summary>The buttons of each way, which a tap on it brings out.</summary>
    [Authored] public AlphaTween btnBecomeTeam { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;
    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        tweenscale.ResetToBeginning();
        tweenscale.PlayForward();
        Show(null);
        Game.IsOnline = true;
        if (data?.Value<bool>("OpenBecome") == true)
            BtnBecomeTeam();
    }

    public void BtnBecomeTeam() => Show(btnBecomeTeam);

    public void CancelBecomeTeam() => Hide(btnBecomeTeam);

    public void BtnBecomeCreateTeam() => Lobby?.OverLayerView(Levels);

    public void BtnBecomeEnterTeam() => Lobby?.ReplaceView(Rooms);

    public void BtnClose()
    {
        NViewContainerBase.Instance?.BackView();
        Game.IsOnline = false;
        Game.RoomID = "";
        (Game.SelectLevelID, Game.SelectLevelType) = (0, LevelType.ELTypeDefault);
    }

    private static void Hide(AlphaTween buttons)
    {
        buttons.ResetToBeginning();
        buttons.Enabled = false;
        buttons.Value = 0;
        buttons.Node.SetActive(false);
    }

    private void Show(AlphaTween? chosen)
    {
        foreach (var buttons in (ReadOnlySpan<AlphaTween>)[btnBecomeTeam])
        {
            if (buttons != chosen)
                Hide(buttons);
        }

        chosen?.Node.SetActive(true);
        chosen?.PlayForward();
    }
}
