namespace Client.Features;

/// <summary>What the chosen heroes bring along beyond their own strength: their bonds, and the player's treasures.</summary>
public sealed partial class UISelectActor
{
    private const int Bonds = 3;

    /// <summary>The tab that tells of it.</summary>
    [Authored] public Node additionsTab { get; set; } = null!;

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
        var lines = from hero in m_selectIds.Select(Game.CardInfoPackage.GetOwnedCardInfoById).OfType<OwnedCardInfo>()
            where Game.HasInspire
            from type in Enumerable.Range(1, Bonds)
            let add = NGlobal.SysInspireList.GetAttrAdd(hero.ActorId, type)
            where add > 0
            select NManagerLanguage.TextByKeyAndValue(
                "inspire_key_7", NManagerGame.GetPlayerActorName(hero.ActorId), Bond.AttributeName(NGlobal.SysInspireList.GetInspire(hero.ActorId, type)!), add / 10m);
        Push("_inspireAddition", Listed(lines));
    }

    private void SetTreasureAddition()
    {
        if (this.Alive())
            Push("_treasureAddition", Listed(NDataTreasurePackage.Lines(Game.TreasureProperty)));
    }

    private static string Listed(IEnumerable<string> lines) => string.Join('\n', lines.DefaultIfEmpty(NManagerLanguage.TextByKeyAndValue("team_no_gains")));
}
