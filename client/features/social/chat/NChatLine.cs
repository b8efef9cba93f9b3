using System.Globalization;

namespace Client.Features;

/// <summary>One line of the chat: the player's own, somebody else's, or a note of the game. It hangs from its upper edge.</summary>
public sealed class NChatLine : Component
{
    private const int SideRoom = 28;
    private const int EndRoom = 22;
    private const int Milliseconds = 1000;

    private static readonly Color GuildColor = new(0xB9, 0xD8, 0xD3);

    /// <summary>Seconds. Whoever holds a line for longer wants to keep what it says.</summary>
    private const double HoldTime = 0.5;

    /// <summary>The speaker was tapped.</summary>
    public event Action<ContentMsg>? Asked;

    /// <summary>The line leads somewhere, and was tapped.</summary>
    public event Action<string>? Followed;

    [Authored] public UIRichTextLabel text { get; set; } = null!;
    [Authored(Optional = true)] public Sprite? bubble { get; set; }
    [Authored(Optional = true)] public PlayerHeadIcon? head { get; set; }
    [Authored(Optional = true)] public Label? speaker { get; set; }
    [Authored(Optional = true)] public Label? time { get; set; }

    /// <param name="page">Where it is shown. What the guild says stands out elsewhere, since an answer there doesn't reach it.</param>
    /// <returns>How high it is.</returns>
    public float Show(ContentMsg message, JqChatType page)
    {
        bool fromGuild = message.msgType == (int)JqChatType.JqChatType_GUILD && page != JqChatType.JqChatType_GUILD;
        if (fromGuild)
            text.Color = GuildColor;
        head?.SetPlayerHeadIcon(message.icon, message.iconkuang, message.userLevel);
        speaker?.Text = fromGuild ? $"{NManagerLanguage.TextByKeyAndValue("chat_guild")} · {message.userName}" : message.userName;
        var (said, now) = (NUtils.GetDateTimeByTimestamps((int)(message.timeStemp / Milliseconds)), NUtils.GetDateTimeByTimestamps(NGlobal.MGame.ServerTime()));
        time?.Text = said.ToString(said.Date == now.Date ? "HH:mm" : "MM-dd HH:mm", CultureInfo.InvariantCulture);

        // Whoever writes to all may not write in colours or lead them elsewhere; only the game's own lines have links.
        text.Encoding = message.originMsgType == (int)JqChatType.JqChatType_SYSTEM;
        text.onlyEmotion = true;
        text.SetEmotions(NGlobal.EmoticonInfoList.GetEmotionList(message.content));
        text.Overflow = LabelOverflow.ResizeHeight;
        text.Text = message.content;
        var size = text.PrintedSize;
        if (bubble is { } around)
            (around.Width, around.Height) = ((int)MathF.Ceiling(size.X) + SideRoom, (int)MathF.Ceiling(size.Y) + EndRoom);

        float height = bubble is { } filled ? filled.Height - (float)filled.Node.LocalPosition.Y : MathF.Max(size.Y, EndRoom) + EndRoom / 2;
        if (text.Encoding && text.GetTextUrl() is { } link)
            EventListener.Get(text.Node).Click += _ => Followed?.Invoke(link);
        if (head is null)
            return height;

        CopyWhenHeld(message.content);
        // The player needn't ask who he is.
        if (speaker != null)
            EventListener.Get(head.Node).Click += _ => Asked?.Invoke(message);
        return height;
    }

    private void CopyWhenHeld(string content)
    {
        double pressed = 0;
        var touch = EventListener.Get(text.Node);
        touch.DragStart += _ => pressed = double.MaxValue;
        touch.Press += (_, down) =>
        {
            if (down)
                pressed = Time.Unscaled;
            else if (Time.Unscaled - pressed >= HoldTime && NDataManagerChatPackage.CopyToClipboard(content))
                Views.Tip("chat_copied");
        };
    }
}
