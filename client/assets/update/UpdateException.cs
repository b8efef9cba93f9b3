namespace Client.Assets;

/// <summary>Why the player can't play now, in words for the player.</summary>
public sealed class UpdateException(string message) : Exception(message);
