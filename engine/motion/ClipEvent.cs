namespace Engine;

/// <summary>A message that the player's components get when a clip passes a time.</summary>
public sealed record ClipEvent(float Time, string Function, object? Argument = null);
