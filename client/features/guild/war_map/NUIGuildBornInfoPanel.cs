namespace Client.Features;

/// <summary>A guild's home in the war, and its people; its script fills it.</summary>
public sealed class NUIGuildBornInfoPanel : NLuaViewBase;
