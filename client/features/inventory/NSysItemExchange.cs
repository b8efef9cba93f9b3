namespace Client.Features;

/// <summary>An offer to exchange items.</summary>
public sealed partial class NSysItemExchange : NDataElement
{
    /// <summary>An <see cref="ItemExchangeType"/>.</summary>
    [Column("TYPE")] public int Type { get; init; }
    [Column("SORT_LINE")] public int SortLine { get; init; }

    /// <summary>1: only for a time.</summary>
    [Column("SIGN")] public int m_sign { get; set; }
    [Column("ITEM_COST")] public List<NRewardItemData> ItemCostArrayList { get; init; } = [];
    [Column("ITEM_GET")] public List<NRewardItemData> ItemGetArrayList { get; init; } = [];

    /// <summary>Heroes that are shown with it.</summary>
    public List<int> m_exChangeActorId { get; set; } = [];

    public int Sign
    {
        get => m_sign;
        set => m_sign = value;
    }

    public List<int> ExChangeActorId => m_exChangeActorId;

    public override void LoadData(NCSVElement element)
    {
        // A comma ends each hero; what stands behind the last one is a remark.
        if ((ItemExchangeType)Type == ItemExchangeType.AwakeTicket)
            m_exChangeActorId = [.. element.Value("SHOW_ACTOR_IDS").Split(',')[..^1].Select(int.Parse)];
    }
}

public enum ItemExchangeType
{
    AwakeTicket = 1,
    GuildBattleExchange = 2,
    DragonCoin = 3,
    ActorSkin = 4,
}
