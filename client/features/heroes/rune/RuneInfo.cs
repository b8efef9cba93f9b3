namespace Client.Features;

/// <summary>A rune that a hero wears.</summary>
public sealed class RuneInfo
{
    public int ItemId { get; set; }
    public int Rank { get; set; } = 1;
    public int TotalExp { get; set; }

    public int RuneStar => NGlobal.SysItemInfoList[ItemId]?.RuneStar ?? 0;
}
