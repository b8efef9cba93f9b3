namespace Server;

/// <summary>An item that a friend has sent, or wishes for.</summary>
internal sealed record Gift(int Id, long From, int Item, bool IsWish, long Time, bool Done)
{
    /// <summary>A pack that the friend has bought comes in the item's place.</summary>
    public string? Product { get; init; }
    public Award[]? Pack { get; init; }

    public IEnumerable<Award> Things() => Pack ?? [new(CommonAwardType.ITEM, Item, 1)];
}
