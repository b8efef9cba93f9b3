namespace Client.Features;

/// <summary>A player's best guardian beast, as others see it.</summary>
public sealed record MaxFightShenshou(int shenshouId, int shenshouLevel, int shenshouStar, int shenshouQuality);
