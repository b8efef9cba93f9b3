/*
 * Opening and refreshing both sort the heroes and hand them to the tabs, which push the chosen
 * tab's heroes back onto this panel.
 */
namespace Client.Features;

/// <summary>The lobby's list of all heroes.</summary>
public sealed class UICardPackage : NViewBase
{
    [Authored] public NUIWidgetCardPackage m_pUICardPackage { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Set before DirtyData, because TabChanged pushes the heroes through this reference and
        // skips that while it is null.
        m_pUICardPackage.cardPackage = this;
        DirtyData();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        DirtyData();
    }

    /// <summary>Reads the heroes anew.</summary>
    public void DirtyData()
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        heroes.SortOwnedCardInfo();
        heroes.SortWantedCardInfo();
        m_pUICardPackage.SetData(heroes.GetOwnedCards(), heroes.GetWantedCards());
    }
}
