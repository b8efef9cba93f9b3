namespace Client.Features;

/// <summary>One of a player's strongest heroes, as others see it. Its number is that of the skin it wears.</summary>
public sealed record MaxFightActor(int actorId, int actorLevel, int actorStar, int actorQuality);
