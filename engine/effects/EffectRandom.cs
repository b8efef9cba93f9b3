namespace Engine;

/// <summary>Chance for effects only, so that they never disturb the game's own; the same in every run.</summary>
internal sealed class EffectRandom() : Random(1);
