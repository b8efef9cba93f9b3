namespace Client.Features;

/// <summary>A team as it was chosen: its heroes in their order, as the server writes them, and its guardian beast.</summary>
internal sealed record ChosenTeam(PlayerTeamIndex Index, string Heroes, int TeamId, int ShenShouId);
