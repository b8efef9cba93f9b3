namespace Client.Features;

/// <summary>Base of what tells about a card that is for sale. Without one it keeps the panel's own texts.</summary>
public abstract class CardOffer : Component
{
    /// <summary>Which card, counted from 1.</summary>
    [Authored] public int m_type { get; set; } = 1;

    /// <summary>The kinds of products that the type chooses from.</summary>
    protected abstract int[] Cards { get; }

    protected override void Start()
    {
        string id = NDataProductPackage.GetWeekProductIdByType(Cards.ElementAtOrDefault(m_type - 1));
        if (NGlobal.ProductList.ProductInfoByProductId(id) is not { } card)
            return;

        string price = NDataProductPackage.LocalePrice(id);
        if (price.Length == 0)
            price = (NGameConfig.ClientType == EClientType.China ? "¥" : "$") + card.RMB.AsText();
        Tell(card, price);
    }

    protected abstract void Tell(NProductInfo card, string price);

    protected static void Say(IEnumerable<Label> labels, string key, object value)
    {
        foreach (var label in labels)
            label.Text = NManagerLanguage.TextByKeyAndValue(key, value);
    }
}
