namespace Client.Features;

/// <summary>What is said in the player's rooms, and what the player says there.</summary>
public sealed class UILuaChat : NViewBase
{
    internal const string Name = "UILuaChat";
    private const string Partner = "Partner";

    private const float Gap = 20;

    /// <summary>Whoever has scrolled further than this from the end isn't taken there by new lines.</summary>
    private const float NearEnd = 60;

    /// <summary>Where the talk is when it opens.</summary>
    private static JqChatType _first = JqChatType.JqChatType_WORLD;

    private readonly Dictionary<ContentMsg, (Node Node, float Height)> _lines = [];

    /// <summary>Something was said since the last frame. However much that is, it is all shown at once.</summary>
    private bool _isOld;

    private JqChatType _channel;
    private ContentMsg? _partner;
    private bool _forOneTalk;
    private bool _knowsPartners;

    [Authored] public NUIWidgetTab world { get; set; } = null!;
    [Authored] public NUIWidgetTab guild { get; set; } = null!;
    [Authored] public NUIWidgetTab team { get; set; } = null!;
    [Authored] public NUIWidgetTab friends { get; set; } = null!;
    [Authored] public NUIWidgetTab system { get; set; } = null!;
    [Authored] public Node tabs { get; set; } = null!;
    [Authored] public Node guildPoint { get; set; } = null!;
    [Authored] public Node teamPoint { get; set; } = null!;
    [Authored] public Node friendsPoint { get; set; } = null!;
    [Authored] public Label partnerName { get; set; } = null!;
    [Authored] public Label empty { get; set; } = null!;
    [Authored] public ScrollView lines { get; set; } = null!;
    [Authored] public NChatLine other { get; set; } = null!;
    [Authored] public NChatLine own { get; set; } = null!;
    [Authored] public NChatLine note { get; set; } = null!;
    [Authored] public Node partners { get; set; } = null!;
    [Authored] public Node writing { get; set; } = null!;
    [Authored] public Node faces { get; set; } = null!;
    [Authored] public Node[] smile { get; set; } = [];
    [Authored] public Input input { get; set; } = null!;

    private static NDataManagerChatPackage Chat => NGlobal.MGame.ManagerChatPackage;

    /// <summary>In a guild war both guilds have a talk of their own, where the system's is otherwise.</summary>
    private static bool IsWar => NContainerGuildFight.Instance != null;

    private (NUIWidgetTab Tab, JqChatType Channel)[] Channels =>
    [
        (world, JqChatType.JqChatType_WORLD), (guild, JqChatType.JqChatType_GUILD), (team, JqChatType.JqChatType_GROUP),
        (friends, JqChatType.JqChatType_Single), (system, IsWar ? JqChatType.JqChatType_GUILD_WAR : JqChatType.JqChatType_SYSTEM),
    ];

    private Panel Window => lines.Get<Panel>()!;

    /// <summary>Where the player speaks; empty where there is no such room.</summary>
    private string Room => RoomOf(_channel);

    /// <summary>Opens with this channel from now on, until the player chooses another.</summary>
    public static void Begin(JqChatType channel) => _first = channel;

    /// <summary>Begins a private talk, or goes on with one.</summary>
    public static void Open(ContentMsg partner)
    {
        if (NViewContainerBase.Instance?.ViewByNameSyn(Name) is UILuaChat { Node.ActiveInHierarchy: true } open)
            open.Talk(partner);
        else
            Views.Over(Name, NIntent.With((Partner, partner)));
    }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        NContainerLobby.Instance?.PauseAndContinueBackGroundMusic(isPause: true, isImmediately: false);
        Chat.Changed -= Renew;
        Chat.Changed += Renew;
        _partner = data?.Value<ContentMsg>(Partner);
        _forOneTalk = _partner != null;
        if (_partner is { } partner)
            Talk(partner);
        else
            Choose(IsThere(_first) ? _first : JqChatType.JqChatType_WORLD);
    }

    public override void ClosePanel()
    {
        Chat.Changed -= Renew;
        NContainerLobby.Instance?.PauseAndContinueBackGroundMusic(isPause: false, isImmediately: false);
        base.ClosePanel();
    }

    private string RoomOf(JqChatType channel) => channel switch
    {
        JqChatType.JqChatType_Single => _partner is { } partner ? Chat.GetRoomIdByJqChatType((int)channel, Chat.GetUserId(), partner.Key) : "",
        JqChatType.JqChatType_GUILD when NGlobal.MGame.playerInfo.GuildId == 0 => "",
        JqChatType.JqChatType_GROUP when NGlobal.MGame.RoomID.Length == 0 => "",
        JqChatType.JqChatType_SYSTEM => "",
        JqChatType.JqChatType_GUILD_WAR => Chat.WarRoom,
        _ => Chat.GetRoomIdByJqChatType((int)channel, NGlobal.MGame.RoomID, ""),
    };

    /// <summary>The player may have left the guild or the battle room since, or somebody else may play.</summary>
    private bool IsThere(JqChatType channel) => Array.Exists(Channels, one => one.Channel == channel)
        && (channel is JqChatType.JqChatType_Single or JqChatType.JqChatType_SYSTEM || RoomOf(channel).Length > 0);

    /// <summary>From a private talk back to the list of them, and from there out.</summary>
    public void Leave()
    {
        if (_partner != null && !_forOneTalk)
            Choose(JqChatType.JqChatType_Single);
        else
            Views.Back();
    }

    public override void KeyBack() => Leave();

    public void Say()
    {
        string words = input.Value.Trim();
        if (NGlobal.EmoticonInfoList.GetConflict(words, NGlobal.MGame.Vip.VipLevel) is { } face)
            Views.Tip("event_for_vip", face.Condition);
        else if (words.Length > 0 && Room is { Length: > 0 } room)
            Send(words, room);
        // The next line can be typed at once.
        Pointer.Selected = input.Node;
    }

    /// <summary>Opens or closes the choice of faces; writing goes on meanwhile.</summary>
    public void ShowFaces()
    {
        faces.SetActive(!faces.ActiveSelf);
        Pointer.Selected = input.Node;
    }

    protected override void Awake()
    {
        base.Awake();
        input.Placeholder = NManagerLanguage.TextByKeyAndValue("chat_write");
        foreach (var (tab, channel) in Channels)
            tab.m_pOnClick = _ => Choose(channel);
        foreach (var (node, face) in smile.Zip(NGlobal.EmoticonInfoList.ElementList))
            EventListener.Get(node).Click += _ => Add(face.Sequence);
    }

    protected override void Update()
    {
        if (_isOld)
            Show();
    }

    /// <summary>The field is free before the line goes, since an earlier one that was refused may come back into it.</summary>
    private void Send(string words, string room)
    {
        input.Value = "";
        faces.SetActive(false);
        if (!Chat.SendMsgByRoomRequest(words, room, () => GiveBack(words, room)))
            input.Value = words;
    }

    /// <summary>What was refused can be sent again. Who types fast has begun the next line by then, which stays behind it.</summary>
    private void GiveBack(string words, string room)
    {
        if (Room == room)
            input.Value = $"{words} {input.Value}".TrimEnd();
    }

    private void Add(string face)
    {
        input.Value += face;
        Pointer.Selected = input.Node;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Chat.Changed -= Renew;
    }

    private static void AskForPlayer(ContentMsg message) => UILuaChatPlayerInfoPanel.Open(message.Key);

    private static void Follow(string link)
    {
        Views.Back();
        Chat.Follow(link);
    }

    private void Choose(JqChatType channel)
    {
        (_first, _channel, _partner, _forOneTalk) = (channel, channel, null, false);
        Forget();
        if (channel == JqChatType.JqChatType_Single)
        {
            Chat.GetPrivateChatListRequest(() =>
            {
                _knowsPartners = true;
                Show();
            });
        }
        else if (channel == JqChatType.JqChatType_GUILD_WAR)
            Chat.EnterSpecifiedRoom((int)channel, "");
        Join();
    }

    private void Talk(ContentMsg partner)
    {
        (_channel, _partner) = (JqChatType.JqChatType_Single, partner);
        Forget();
        Chat.EnterTalk(Room);
        Join();
    }

    /// <summary>The player reads what was said last, and can answer at once.</summary>
    private void Join()
    {
        Show();
        Reveal();
        if (writing.ActiveSelf)
            Pointer.Selected = input.Node;
    }

    /// <summary>What was typed or said in one talk doesn't belong in another.</summary>
    private void Forget()
    {
        input.Value = "";
        Keep([]);
    }

    private void Renew() => _isOld = true;

    private void Show()
    {
        string room = Room;
        // This tells everybody, this panel too.
        Chat.MarkRead(room);
        _isOld = false;
        foreach (var (tab, channel) in Channels)
            tab.State = channel == _channel;
        system.m_Label!.Text = NManagerLanguage.TextByKeyAndValue(IsWar ? "chat_war" : "chat_system");
        tabs.SetActive(_partner is null);
        partnerName.Text = _partner?.userName ?? "";
        guildPoint.SetActive(Chat.HasUnread(JqChatType.JqChatType_GUILD));
        teamPoint.SetActive(Chat.HasUnread(JqChatType.JqChatType_GROUP));
        friendsPoint.SetActive(Chat.HasUnread(JqChatType.JqChatType_Single));

        bool isList = _channel == JqChatType.JqChatType_Single && _partner is null;
        partners.SetActive(isList);
        lines.Node.SetActive(!isList);
        writing.SetActive(room.Length > 0);
        if (room.Length == 0)
            faces.SetActive(false);
        if (isList)
            ShowPartners();
        else
            ShowLines(room);
    }

    private void ShowPartners()
    {
        var known = Chat.GetPrivateChatList();
        empty.Node.SetActive(_knowsPartners && known.Count == 0);
        empty.Text = NManagerLanguage.TextByKeyAndValue("chat_no_talks");
        Push("_partners", known.ConvertAll(player => PlayerRow.Of(player) with
        {
            First = new("chat_forget", () => Chat.DeletePrivateChatList(player, Show)),
            Second = new("chat_talk", () => Talk(player)) { Marked = Chat.HasUnread(Chat.GetRoomIdByJqChatType((int)_channel, Chat.GetUserId(), player.Key)) },
        }));
    }

    private void ShowLines(string room)
    {
        var said = _channel switch
        {
            JqChatType.JqChatType_Single => Chat.GetSingleMsgArrayList(room),
            JqChatType.JqChatType_GROUP => Chat.GetGroupMsgArrayList(room),
            JqChatType.JqChatType_WORLD => Chat.GetOneTypeMsgArrayList((int)JqChatType.JqChatType_WORLD_EX),
            _ => Chat.GetOneTypeMsgArrayList((int)_channel),
        };
        empty.Node.SetActive(said.Count == 0 && (room.Length == 0 || Chat.IsIn(_channel, room)));
        empty.Text = NManagerLanguage.TextByKeyAndValue(room.Length == 0 && _channel != JqChatType.JqChatType_SYSTEM ? "chat_no_room" : "chat_silence");

        bool atEnd = _lines.Count == 0 || lines.ContentBounds.Y > Window.ClipArea.Y - NearEnd;
        Keep(said);
        float height = Gap / 2;
        foreach (var message in said)
        {
            if (!_lines.TryGetValue(message, out var line))
                _lines[message] = line = Write(message);
            line.Node.LocalPosition = line.Node.LocalPosition with { Y = -height };
            height += line.Height + Gap;
        }

        if (atEnd)
            Reveal();
    }

    /// <summary>Takes all other lines away.</summary>
    private void Keep(List<ContentMsg> said)
    {
        foreach (var gone in _lines.Keys.Except(said).ToArray())
        {
            _lines[gone].Node.Destroy();
            _lines.Remove(gone);
        }
    }

    private (Node Node, float Height) Write(ContentMsg message)
    {
        var like = message.userId == 0 ? note : message.userId == NGlobal.MGame.UserID ? own : other;
        var line = like.Node.Clone(lines.Node);
        line.SetActive(true);
        var shown = line.Get<NChatLine>()!;
        shown.Asked += AskForPlayer;
        shown.Followed += Follow;
        return (line, shown.Show(message, _channel));
    }

    /// <summary>The newest line stands at the bottom.</summary>
    private void Reveal()
    {
        if (_lines.Count == 0)
            return;

        lines.ResetPosition();
        if (Window.ClipArea.Y - lines.ContentBounds.Y is var hidden and > 0)
            lines.MoveRelative(new(0, hidden, 0));
    }
}
