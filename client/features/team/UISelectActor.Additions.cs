/*
 * Shows the additions tab while bonds or treasures are open to the player, then pushes the bonds
 * at once from m_selectIds and the treasure lines when the request calls back.
 */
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
        NManagerNet.Instance.Look(() => NRequest.PlayerCardTreasureRequest(m_selectIds, SetTreasureAddition));
    }

    /// <summary>
    /// Gives one entry for each gain that isn't null among types 1 to 3, so a hero with two gains
    /// adds two; ids without an owned card drop out at OfType.
    /// </summary>
    private void SetInspireAddition() => Push("_inspireAddition", (
        from hero in m_selectIds.Select(Game.CardInfoPackage.GetOwnedCardInfoById).OfType<OwnedCardInfo>()
        where Game.HasInspire
        from type in Enumerable.Range(1, Bonds)
        let gain = Bond.Gain(hero.ActorId, type)
        where gain != null
        select gain).ToList());

    private void SetTreasureAddition()
    {
        // The answer can come after the panel is gone; nothing is pushed then.
        if (this.Alive())
            Push("_treasureAddition", NDataTreasurePackage.Lines(Game.TreasureProperty).ToList());
    }
}
