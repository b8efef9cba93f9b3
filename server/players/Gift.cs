namespace Server;

/// <summary>An item that a friend has sent, or wishes for.</summary>
internal sealed record Gift(int Id, long From, int Item, bool IsWish, long Time, bool Done);
