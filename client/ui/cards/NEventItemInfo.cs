namespace Client.Ui;

/// <summary>Tells of an item, whose id its bag holds as "tipObjectId": also its price and how many the player has.</summary>
public sealed class NEventItemInfo : NEventHeroInfo
{
    /// <summary>An item without price and number.</summary>
    private const int BareItem = 880050;

    [Authored] public Label m_gold { get; set; } = null!;
    [Authored] public NEventLabel3 m_count { get; set; } = null!;
    [Authored(Optional = true)] public Node? m_other { get; set; }

    public override void Data(NIntent data)
    {
        int id = data.Value<int>("tipObjectId");
        m_other?.SetActive(id != BareItem);
        if (NGlobal.SysItemInfoList[id] is not { } item)
            return;

        int owned = NGlobal.MGame.StuffInfoPackage.ItemCount(id);
        data.Push("tipIcon", NManagerGame.LoadStuffIcon(item.ResourceName));
        data.Push("tipQuality", item.Quality);
        data.Push("tipName", item.Name);
        data.Push("tipDesc", item.Description);
        data.Push("tipGold", item.SoldGold);
        data.Push("tipNumber", owned);
        base.Data(data);
        m_gold.Text = item.SoldGold.AsText();
        m_count.Event(owned);
    }
}
