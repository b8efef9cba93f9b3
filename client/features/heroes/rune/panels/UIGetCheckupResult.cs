namespace Client.Features;

/// <summary>What the runes are that somebody has just looked at. If there are more of their kind, they can follow.</summary>
public sealed class UIGetCheckupResult : NViewBase
{
    private int _kind;
    private int _most;

    [Authored] public Layout row { get; set; } = null!;
    [Authored] public FoundRune[] found { get; set; } = [];
    [Authored] public Layout buttons { get; set; } = null!;
    [Authored] public Node again { get; set; } = null!;

    private static NDataStuffPackage Bag => NGlobal.MGame.StuffInfoPackage;

    /// <summary>Identifies as many runes of a kind as there are, up to a limit, and shows them.</summary>
    public static void Identify(int kind, int most) => Ask(kind, most, items =>
        NContainerLobby.Instance?.OverLayerView("UIGetCheckupResult", NIntent.With(("runeId", kind), ("most", most), ("itemIds", items))));

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        (_kind, _most) = (data!.Value<int>("runeId"), data.Value<int>("most"));
        Show(data.Value<List<int>>("itemIds") ?? []);
    }

    public void Again()
    {
        // A second tap in a hurry would take these away unseen.
        Pointer.IgnoreHurriedTaps();
        Ask(_kind, _most, Show);
    }

    private static void Ask(int kind, int most, Callback<List<int>> shown) => NRequest.RequestCheckUpResults(kind, Math.Min(most, Bag.ItemCount(kind)), shown);

    private void Show(List<int> items)
    {
        if (!this.Alive())
            return;

        NManagerSoundEffect.Instance?.PlaySound("hero_promote");
        for (int i = 0; i < found.Length; i++)
        {
            found[i].Node.SetActive(i < items.Count);
            if (i < items.Count)
                found[i].Show(items[i]);
        }

        row.RepositionNow();
        again.SetActive(Bag.IsExistItem(_kind));
        buttons.RepositionNow();
        Push("_left", NManagerLanguage.TextByKeyAndValue("rune_left", Bag.ItemCount(_kind)));
    }
}
