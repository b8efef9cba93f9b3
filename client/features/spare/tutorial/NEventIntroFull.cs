namespace Client.Features;

/// <summary>Marks a node that a lesson takes as a whole.</summary>
public sealed class NEventIntroFull : Component;
