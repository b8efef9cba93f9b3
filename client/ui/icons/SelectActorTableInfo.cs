namespace Client.Ui;

/// <summary>A page of the team picker's list.</summary>
public sealed class SelectActorTableInfo
{
    public List<OwnedCardInfo> cardList { get; set; } = [];
    public int columnNumber { get; set; } = 5;

    /// <summary>The height of a row.</summary>
    public int heigh { get; set; } = 142;
}
