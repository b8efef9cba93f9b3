namespace Client.Game;

/// <summary>A level on the way to the next battle.</summary>
public sealed record LevelChoice(LevelType Type, int Level, int Point, MultiplyingPowerType Power, int Surprise, int CloisterRank, bool IsNew);
