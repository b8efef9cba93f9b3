namespace Client.Features;

/// <summary>The kinds of chat rooms, by the numbers that messages carry.</summary>
public enum JqChatType
{
    JqChatType_Single,
    JqChatType_WORLD,
    JqChatType_SYSTEM,
    JqChatType_GUILD,
    JqChatType_GUILD_WAR,
    JqChatType_GROUP,

    /// <summary>World, system and guild in one view; no room of its own.</summary>
    JqChatType_WORLD_EX,
}
