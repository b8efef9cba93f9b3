namespace Client.Features;

/// <summary>The newest line of the world above the lobby's menu.</summary>
public sealed class UILuaBriefChat : NViewBase
{
    /// <summary>Where there is no menu below it.</summary>
    private const int Low = -106;

    private float _height;

    [Authored] public Node place { get; set; } = null!;
    [Authored] public UIRichTextLabel text { get; set; } = null!;
    [Authored] public Node point { get; set; } = null!;

    private static NDataManagerChatPackage Chat => NGlobal.MGame.ManagerChatPackage;

    public void OpenChat() => NContainerLobby.Instance?.OpenChatUI();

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
        point.SetActive(Chat.HasUnread(JqChatType.JqChatType_Single) || Chat.HasUnread(JqChatType.JqChatType_GUILD));
        var newest = Chat.GetOneTypeMsgArrayList((int)JqChatType.JqChatType_WORLD).LastOrDefault();
        text.SetEmotions(NGlobal.EmoticonInfoList.GetEmotionList());
        text.Text = newest is null ? NManagerLanguage.TextByKeyAndValue("chat_silence") : $"{newest.userName}: {Plain(newest)}";
    }

    /// <summary>Lines of the game have colours and links, which aren't for here.</summary>
    private static string? Plain(ContentMsg message) =>
        message.originMsgType == (int)JqChatType.JqChatType_SYSTEM ? QuillRichText.StripSymbols(message.content) : message.content;
}
