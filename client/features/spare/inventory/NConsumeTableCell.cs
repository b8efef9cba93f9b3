namespace Client.Features;

/// <summary>Marks a row of things that can be used up; the row is drawn like any other of the bag.</summary>
public sealed class NConsumeTableCell : Component;
