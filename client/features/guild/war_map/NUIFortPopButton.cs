namespace Client.Features;

/// <summary>A button of the ring around a fort.</summary>
public sealed class NUIFortPopButton : Component;
