namespace Client.Features;

/// <summary>A red point for as long as a mode still has something for the player today, or something won there waits to be taken.</summary>
public sealed class ModePoint : NTreeLeaf
{
    [Authored] public Node dot { get; set; } = null!;

    /// <summary>The mode, by the feature that opens it.</summary>
    [Authored] public EFunctionType mode { get; set; }

    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>The map says that the player is at home only when he comes back.</summary>
    protected override void OnStart() => TreeData(null, null);

    protected override void TreeData(string? eventKey, object? data)
    {
        bool isOpen = NGlobal.FunctionList.IsOpen(mode);
        dot.SetActive(false);
        if (isOpen)
            NManagerNet.Instance.Look(Look);
    }

    private void Look()
    {
        switch (mode)
        {
            case EFunctionType.PVE:
                Show(NGlobal.SysChapterStarAward.ElementList.Exists(static box => Game.StarAwardPackage.HasBox(box.Chapter, box.type)));
                break;
            case EFunctionType.Pata:
                Show(Game.PataPackage.WaitingLevel != 0 || Game.PataPackage.DemonTowerDot);
                break;
            case EFunctionType.ComingLevel:
                var surprises = Game.BecomePackage;
                Show(surprises.GetBecomeIdsBySubType(BecomeSubType.NOT_EMEGENT).Exists(id => surprises.IsOpening(id) && surprises.GetBecomeLeftCountById(id) > 0));
                break;
            case EFunctionType.Coister:
                Game.CloisterPackage.LoadData(() => Show(Game.CloisterPackage.HasFight));
                break;
            case EFunctionType.Ancient when Game.AncientPackage.LeftToday is { } left:
                Show(left);
                break;
            case EFunctionType.Ancient:
                NRequest.RequestEnterAncient(_ => Show(Game.AncientPackage.LeftToday == true));
                break;
        }
    }

    private void Show(bool waits)
    {
        if (this.Alive())
            dot.SetActive(waits);
    }
}
