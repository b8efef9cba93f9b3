namespace Client.BattleView;

/// <summary>Tells before the first phase what the heroes bring along: their bonds, then the player's treasures.</summary>
public sealed partial class NUIPlayerControl
{
    /// <summary>Tell where the lines come from that rise, and stay as a sign of it.</summary>
    [Authored] public Node treasureShow { get; set; } = null!;
    [Authored] public Node inspireShow { get; set; } = null!;

    /// <summary>What the sign lies on.</summary>
    [Authored] public Node treasureProperty { get; set; } = null!;

    /// <summary>Lets lines rise one by one; the last one lets the battle go on.</summary>
    public bool ShowInspire(IReadOnlyList<string> lines)
    {
        NForestRoot.Broadcast("_inspireShow");
        Get<NTreeRoot>()!.Push("_inspirePropertyCheckValue", lines);
        return true;
    }

    /// <inheritdoc cref="ShowInspire"/>
    public bool ShowTreasure(IReadOnlyList<string> lines)
    {
        NForestRoot.Broadcast("_treasureShow", NIntent.With(("isShow", true)));
        Get<NTreeRoot>()!.Push("_treasurePropertyCheckValue", lines);
        return true;
    }

    protected override void Awake()
    {
        var notices = Get<NForestTree>()!;
        notices.Open();
        notices.AddListener("_treasureShow", OnInGameTreasureShow);
        notices.AddListener("_inspireShow", OnInGameInspireShow);
    }

    private void OnInGameTreasureShow(string eventKey, object? data)
    {
        inspireShow.SetActive(false);
        Mark(treasureShow);
    }

    private void OnInGameInspireShow(string eventKey, object? data) => Mark(inspireShow);

    /// <summary>Players without treasures have no marks.</summary>
    private void Mark(Node what)
    {
        bool known = Game.TreasureInfoPackage.TreasureInfoResponseDic.Count > 0;
        what.SetActive(known);
        if (known)
            treasureProperty.SetActive(true);
    }
}
