namespace Client.Features;

/// <summary>The daily trials: what each gives, when it is open, and how often it can be played today.</summary>
public sealed class UITrialPanel : NViewBase
{
    /// <summary>Experience first, which newcomers need most.</summary>
    private static readonly int[] Order = [3, 2, 1, 0, 4, 5];

    private static readonly string[] titleNameKey = ["3301", "3300", "3302", "3303", "3304", "3305"];

    /// <summary>When a trial that is closed today opens.</summary>
    private static readonly int[] CnIds = [417, 418, 419, 420, 425, 426];

    /// <summary>One for each trial.</summary>
    [Authored] public NUIWidgetTrial[] ItemList { get; set; } = [];
    [Authored] public Layout grid { get; set; } = null!;

    /// <summary>Tells of a trial that is closed today.</summary>
    [Authored] public Node notOpen { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    private static bool[] OpenFlags
    {
        get
        {
            var trials = Game.sync_practiceParameter;
            return [trials.PhysicOpen, trials.MagicOpen, trials.GoldOpen, trials.ExpOpen, trials.TreasureOpen, trials.ShenshouOpen];
        }
    }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        notOpen.SetActive(false);
        RefreshPanel();

        int place = 0;
        foreach (int index in Order.OrderBy(index => !IsOpen(index)))
            ItemList[index].Node.Name = $"{place++}";
        grid.RepositionNow();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        for (int i = 0; i < ItemList.Length; i++)
            ItemList[i].SetItem(IsOpen(i), CnIds[i], GetPowerType(i));
    }

    public bool IsOpen(int index) => OpenFlags.ElementAtOrDefault(index) && Game.playerInfo.Level >= ItemList[index].RankLimit;

    public void Button1() => Choose(0);
    public void Button2() => Choose(1);
    public void Button3() => Choose(2);
    public void Button4() => Choose(3);
    public void Button5() => Choose(4);
    public void Button6() => Choose(5);

    /// <summary>What opens the first trial that the player sees.</summary>
    public Node? GetTrialItemObject() => ItemList.FirstOrDefault(static item => item.Node.Name == "0")?.card;

    private static MultiplyingPowerType GetPowerType(int index) =>
        index < (int)MultiplyingPowerType.MPT_Exp ? (MultiplyingPowerType)(index + 1) : MultiplyingPowerType.MPT_NONE;

    private void Choose(int index)
    {
        if (OpenFlags[index])
        {
            ItemList[index].DataOnClick();
            return;
        }

        ItemList[index].Choose();
        notOpen.SetActive(true);
        Push("_notOpen", NIntent.With(
            ("_KeyNumber", titleNameKey[index]),
            ("_cdCn1", CnIds[index]),
            ("_ListStuffId", ItemList[index].Levels.FirstOrDefault()?.dropInfoList.ToList() ?? [])));
    }
}
