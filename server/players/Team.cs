namespace Server;

/// <summary>Texts as the client writes them: "12;34;".</summary>
internal sealed record Team(string Heroes, string Places = "", int Beast = 0);
