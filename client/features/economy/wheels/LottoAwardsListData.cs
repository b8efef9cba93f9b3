namespace Client.Features;

/// <summary>One thing that a draw has brought.</summary>
public sealed class LottoAwardsListData
{
    public const int Item = 0;
    public const int Hero = 1;

    public LottoAwardsListData() { }

    public LottoAwardsListData(int itemId, int count, int type) => (_itemId, _count, _type) = (itemId, count, type);

    public int _itemId { get; set; }

    /// <summary>For a hero whom the player had already, the stones that came instead.</summary>
    public int _count { get; set; }

    public int _type { get; set; }
}
