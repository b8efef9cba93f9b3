namespace Client.Features;

/// <summary>A line of chat with its sender, or a player's card, which has no text.</summary>
public sealed class ContentMsg
{
    public string content { get; set; } = "";
    public long userId { get; set; }
    public int userLevel { get; set; }
    public string userName { get; set; } = "";
    public int vipLevel { get; set; }
    public int allFightingNum { get; set; }
    public int guildId { get; set; }
    public string guildName { get; set; } = "";
    public int zoneId { get; set; }
    public string icon { get; set; } = "";
    public string iconkuang { get; set; } = "";
    public List<MaxFightActor>? actorList { get; set; }
    public List<MaxFightShenshou>? shenshouInfo { get; set; }

    /// <summary>0 while the player is there.</summary>
    public long lastLogoutTime { get; set; }

    public string roomId { get; set; } = "";

    /// <summary>The kind of the room, a number of <see cref="JqChatType"/>; -1 and -2 mark where the player entered or left one.</summary>
    public int msgType { get; set; }

    /// <summary>What the sender says it is; 2 for the system's own lines.</summary>
    public int originMsgType { get; set; }

    public long timeStemp { get; set; }

    /// <summary>What this player is to ours, a number of the friends' protocol.</summary>
    public int relationship { get; set; }

    /// <summary>Our player has sent this friend a heart.</summary>
    public bool isGiftHeart { get; set; }

    /// <summary>False while a heart from this friend waits.</summary>
    public bool isReceiveHeart { get; set; }

    /// <summary>The name that the chat knows the player by.</summary>
    public string Key => ChatForm.Player(zoneId, userId);
}
