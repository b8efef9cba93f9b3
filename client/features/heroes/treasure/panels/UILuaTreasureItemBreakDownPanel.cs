/*
 * Lets the player pick things in the bag and break them down into coins. The choice is kept in the
 * bag's package, not here: a BreakDownThing changes it there and calls Changed, upon which Show
 * draws the page anew from the package. It is cleared on opening and after a breakdown, so that
 * old picks don't count again.
 */
namespace Client.Features;

/// <summary>Turns things that treasures no longer need into treasure coins.</summary>
public sealed class UILuaTreasureItemBreakDownPanel : NViewBase
{
    internal const string Name = "UILuaTreasureItemBreakDownPanel";

    [Authored] public BreakDownThing[] things { get; set; } = [];
    [Authored] public Node none { get; set; } = null!;
    [Authored] public Button breakDown { get; set; } = null!;

    private static NDataStuffPackage Bag => NGlobal.MGame.StuffInfoPackage;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Bag.ClearSaveCount();
        Show();
    }

    public void BreakDown()
    {
        if (Bag.GetBreakDownInfo().Value<int>("selectNumber") == 0)
            return;

        NRequest.RequestTreasureDecompose(() =>
        {
            Bag.ClearSaveCount();
            Show();
        });
    }

    protected override void Awake()
    {
        base.Awake();
        foreach (var thing in things)
        {
            thing.Changed = Show;
            // The id goes as text because UITreasurePartsBreak parses a string, and the node tells
            // it where the flight starts.
            thing.Picked = static thing => NForestRoot.Broadcast("_treasureBreak", NIntent.With(("itemId", thing.ItemId.AsText()), ("position", thing.stuff.Node)));
        }
    }

    private void Show()
    {
        // The reply to a breakdown may come when the panel is already gone.
        if (!this.Alive())
            return;

        // Stacks beyond the last slot aren't shown, and slots beyond the last stack get null,
        // which hides them: 3 stacks in 8 slots hide 5.
        var stacks = Bag.GetAllTreasureBreakDownStuff().FindAll(static stack => stack.Count > 0);
        for (int i = 0; i < things.Length; i++)
            things[i].Show(stacks.ElementAtOrDefault(i));
        none.SetActive(stacks.Count == 0);

        var choice = Bag.GetBreakDownInfo();
        int count = choice.Value<int>("selectNumber");
        Push("_coins", choice.Value<int>("coinNumber"));
        Push("_coinsGained", count == 0 ? "" : $"+{choice.Value<int>("breakDownCoinNumber")}");
        Push("_thingsChosen", count == 0 ? "" : NManagerLanguage.TextByKeyAndValue("treasure_chosen", count));
        breakDown.ShowReady(count > 0);
    }
}
