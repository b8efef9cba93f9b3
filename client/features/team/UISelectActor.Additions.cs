namespace Client.Features;

/// <summary>What the chosen heroes bring along beyond their own strength: their bonds, and the player's treasures.</summary>
public sealed partial class UISelectActor
{
    private const int Bonds = 3;

    /// <summary>The tab that tells of it.</summary>
    [Authored] public Node additionsTab { get; set; } = null!;

    /// <summary>A row for each hero who gains something.</summary>
    [Authored] public HeroGains[] bonds { get; set; } = [];

    public void CheckAddition()
    {
        bool isAddition = Game.IsOpenAddtionPanel() && !Game.IsEnterHireMode
            && (Game.HasInspire && NGlobal.SysInspireList.HasContainsInspires() || NGlobal.FunctionList.IsOpen(EFunctionType.Treasure_Shop));
        additionsTab.SetActive(isAddition);
        widgetActorIcon.PlaceTabs();
        if (!isAddition)
            return;

        SetInspireAddition();
        int[] owned = [.. m_selectIds.Where(static id => Game.CardInfoPackage.GetOwnedCardInfoById(id) != null)];
        NManagerNet.Instance.Look(() => NRequest.PlayerCardTreasureRequest(owned, SetTreasureAddition));
    }

    private void SetInspireAddition()
    {
        var strengthened = (from hero in m_selectIds.Select(Game.CardInfoPackage.GetOwnedCardInfoById).OfType<OwnedCardInfo>()
                            where Game.HasInspire
                            let lines = Enumerable.Range(1, Bonds).Select(type => Bond.Gain(hero.ActorId, type)).OfType<string>().ToArray()
                            where lines.Length > 0
                            select (hero, lines)).ToArray();
        for (int i = 0; i < bonds.Length; i++)
        {
            bonds[i].Node.SetActive(i < strengthened.Length);
            if (i < strengthened.Length)
                bonds[i].Show(strengthened[i].hero, strengthened[i].lines);
        }

        Push("_inspireAddition", strengthened.Length > 0 ? "" : Listed([]));
    }

    private void SetTreasureAddition()
    {
        if (this.Alive())
            Push("_treasureAddition", Listed(NDataTreasurePackage.Lines(Game.TreasureProperty)));
    }

    private static string Listed(IEnumerable<string> lines) => string.Join('\n', lines.DefaultIfEmpty(NManagerLanguage.TextByKeyAndValue("team_no_gains")));
}
