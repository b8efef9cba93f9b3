namespace Client.Game;

/// <summary>A property to sort records by, upwards or downwards.</summary>
public sealed record SortProperty(string property, bool up);
