/*
 * Spreads one row of entries over its cards in order and hides the cards left over. Each gets the
 * scroll view, to which it passes drags.
 */
namespace Client.Features;

/// <summary>A row of the list of heroes.</summary>
public sealed class NCardPackageTableCell : NTableCell
{
    [Authored] public NUIWidgetOwnedCard[] ownedcards { get; set; } = [];
    [Authored] public ScrollView dragScrollView { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        var cardList = data as List<CardPackageData> ?? [];
        for (int i = 0; i < ownedcards.Length; i++)
        {
            var card = ownedcards[i];
            card.m_pUIDragScrollView = dragScrollView;
            card.Node.SetActive(i < cardList.Count);
            // SetData tells the two records apart by their type.
            if (i < cardList.Count)
                card.SetData(cardList[i].ownedInfo ?? (object?)cardList[i].wantedInfo);
        }
    }
}
