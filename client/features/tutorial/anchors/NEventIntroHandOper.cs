namespace Client.Features;

/// <summary>Holds the battle while the guide shows how to launch a hero.</summary>
public sealed class NEventIntroHandOper : NEventIntroInGame;
