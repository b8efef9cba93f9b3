namespace Client.Features;

/// <summary>The newest line above the lobby's menu: one to the player or the battle room until it is read, such as an invitation, or else one of the world or the guild.</summary>
public sealed class UILuaBriefChat : NViewBase
{
    /// <summary>Its place where there is no menu below it.</summary>
    private const int Low = -106;

    private static readonly Color ToAll = new(0xFF, 0xF6, 0xE4), ToPlayer = new(0xFF, 0xD5, 0x6B);

    private float _height;

    [Authored] public Node place { get; set; } = null!;
    [Authored] public UIRichTextLabel text { get; set; } = null!;
    [Authored] public Node point { get; set; } = null!;

    private static NDataManagerChatPackage Chat => NGlobal.MGame.ManagerChatPackage;

    public void OpenChat()
    {
        if (Chat.NewestToPlayer() is { msgType: (int)JqChatType.JqChatType_Single } line)
            UILuaChat.Open(line);
        else
            NContainerLobby.Instance?.OpenChatUI();
    }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Show();
    }

    protected override void Awake()
    {
        base.Awake();
        _height = (float)place.LocalPosition.Y;
        Chat.Changed += Show;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Chat.Changed -= Show;
    }

    protected override void Update()
    {
        bool hasMenu = NContainerLobby.Instance?.ViewByNameSyn("UILobbyMenu") is { Alpha: > 0 };
        place.LocalPosition = place.LocalPosition with { Y = _height + (hasMenu ? 0 : Low) };
    }

    private void Show()
    {
        point.SetActive(Chat.IsSpokenTo);
        var toPlayer = Chat.NewestToPlayer();
        var toAll = Chat.GetOneTypeMsgArrayList((int)JqChatType.JqChatType_WORLD_EX).LastOrDefault(static line => line.userId != 0);
        text.Color = toPlayer is null ? ToAll : ToPlayer;
        string newest = toPlayer is { msgType: (int)JqChatType.JqChatType_Single } ? NManagerLanguage.TextByKeyAndValue("chat_to_you", toPlayer.userName, Plain(toPlayer))
            : (toPlayer ?? toAll) is { } line ? NManagerLanguage.TextByKeyAndValue("name_colon", line.userName, Plain(line))
            : NManagerLanguage.TextByKeyAndValue(Chat.IsSpokenTo ? "chat_unread" : "chat_nothing_new");
        text.SetEmotions(NGlobal.EmoticonInfoList.GetEmotionList(newest));
        text.Text = Shorten(newest.TrimEnd());
    }

    /// <summary>What has no room ends with dots, and after a whole word if the letters have words.</summary>
    private string Shorten(string line)
    {
        const string Dots = " ...";
        text.Wrap(line, out string shown);
        if (shown.Length >= line.Length)
            return line;

        int end = Math.Max(shown.Length - Dots.Length, 0), word = shown.LastIndexOf(' ', end);
        return shown[..(word > end / 2 ? word : end)] + Dots;
    }

    /// <summary>Lines of the game have colours and links, which aren't for here.</summary>
    private static string Plain(ContentMsg message) =>
        message.originMsgType == (int)JqChatType.JqChatType_SYSTEM ? QuillRichText.StripSymbols(message.content)! : message.content;
}
