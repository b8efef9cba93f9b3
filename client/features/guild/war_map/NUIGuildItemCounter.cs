namespace Client.Features;

/// <summary>How many things the player has that make a march shorter; its script counts them.</summary>
public sealed class NUIGuildItemCounter : NLuaViewBase;
