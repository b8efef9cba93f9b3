/*
 * Shows another player's card and lets ours talk, befriend, part, block or invite to the guild.
 * Open fetches the card by the player's key and passes it to the panel, which keeps it for all its
 * buttons. Each answer from the friends package ends in Show, which works out the whole panel
 * again from the card and the block list. Whether the two are friends is read from the card
 * itself, so a change of friendship has to be written there before Show.
 */
namespace Client.Features;

/// <summary>Who another player is, and what ours can do about it.</summary>
public sealed class UILuaChatPlayerInfoPanel : NViewBase
{
    private const string Name = "UILuaChatPlayerInfoPanel";

    /// <summary>
    /// Stays empty until the first card arrives.
    /// </summary>
    private ContentMsg _player = new();

    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public Label speaker { get; set; } = null!;
    [Authored] public Label power { get; set; } = null!;
    [Authored] public Label seen { get; set; } = null!;
    [Authored] public Layout team { get; set; } = null!;
    [Authored] public NActorIcon[] hero { get; set; } = [];
    [Authored] public NShenShouIcon beast { get; set; } = null!;
    [Authored] public Node talk { get; set; } = null!;
    [Authored] public Node befriend { get; set; } = null!;
    [Authored] public Label befriendWord { get; set; } = null!;
    [Authored] public Label blockWord { get; set; } = null!;
    [Authored] public Node invite { get; set; } = null!;

    private static NDataFriendsPackage Friends => NGlobal.MGame.FriendsPackage;

    /// <summary>
    /// Asked anew each time, unlike friendship, which the card carries. Blocking therefore needs no
    /// change to the card.
    /// </summary>
    private bool IsBlocked => Friends.IsBlocked(_player.Key);
    private bool IsFriend => _player.relationship == (int)RelationType.Friend;

    /// <summary>Asks for the player's card and shows it. A panel of a script's own gets the player's key and asks itself.</summary>
    public static void Open(string key)
    {
        // The player's own key opens nothing.
        if (key != NGlobal.MGame.ManagerChatPackage.GetUserId())
            NManagerNet.Instance.Await(() => Friends.GetUserInfoData(key, player => Views.Over(Name, NIntent.With((Name, player), ("type", 1), ("uid", key)))));
    }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Opened without a card, the panel keeps the last player.
        _player = data?.Value<ContentMsg>(Name) ?? _player;
        Show();
    }

    public void Talk()
    {
        // This panel goes first, so that the talk isn't opened beneath it.
        Views.Back();
        UILuaChat.Open(_player);
    }

    public void Befriend()
    {
        // Parting is asked about first, while a friend request goes out at once. If the request
        // fails, the card is set to None, so the button still offers to ask.
        if (IsFriend)
            Views.Ask(NManagerLanguage.TextByKeyAndValue("friend_part_ask", _player.userName), EMessageType.EMT_TWOBTN, Part);
        else
            NManagerNet.Instance.Await(() => Friends.RequestFriend(_player.Key, asked => Change(asked ? RelationType.HaveApplied : RelationType.None)));
    }

    public void Block()
    {
        // Nothing changes on the panel until the reply, when Show reads the block list again.
        if (IsBlocked)
            NManagerNet.Instance.Await(() => Friends.DeleteBlackListRequest([_player.Key], _ => Show()));
        else
            NManagerNet.Instance.Await(() => Friends.AddBlackListRequest(_player, _ => Show()));
    }

    /// <summary>Asks the player into the guild, in the private talk.</summary>
    public void Invite()
    {
        var (chat, own) = (NGlobal.MGame.ManagerChatPackage, NGlobal.MGame.playerInfo);
        // The id is made from both players' keys, so the invitation lands in the same room that
        // the talk button opens.
        string talk = chat.GetRoomIdByJqChatType((int)JqChatType.JqChatType_Single, chat.GetUserId(), _player.Key);
        chat.SendJoinGuildInvitePrivate(talk, own.GuildName, own.GuildId);
        // Hidden only until the next Show, which decides by guild and block list alone.
        invite.SetActive(false);
    }

    /// <summary>
    /// A parting that fails writes Friend again, which leaves the card as it was.
    /// </summary>
    private void Part() => NManagerNet.Instance.Await(() =>
        Friends.DeleteOneFriendRequest(_player.Key, parted => Change(parted ? RelationType.None : RelationType.Friend)));

    private void Change(RelationType relation)
    {
        _player.relationship = (int)relation;
        Show();
    }

    private void Show()
    {
        head.SetPlayerHeadIcon(_player.icon, _player.iconkuang, _player.userLevel);
        speaker.Text = _player.userName;
        power.Text = PlayerRow.Of(_player).Line;
        seen.Text = PlayerRow.Friend(_player).Line;
        foreach (var (i, icon) in hero.Index())
        {
            // Slots beyond the team's size are hidden: with five icons and three fighters, the
            // last two go. A card without a team hides them all.
            var fighter = _player.actorList?.ElementAtOrDefault(i);
            icon.Node.SetActive(fighter != null);
            if (fighter != null)
                icon.GetActorInfoByCustom(fighter.actorId, fighter.actorQuality, fighter.actorStar, fighter.actorLevel);
        }

        // Entries with id 0 or less are passed over, and the first other one is shown.
        var guardian = _player.shenshouInfo?.Find(static one => one.shenshouId > 0);
        beast.Node.SetActive(guardian != null);
        if (guardian != null)
        {
            beast.SetShenShouInfo(new OwnedShenShouInfo
            {
                ShenshouId = guardian.shenshouId, Level = guardian.shenshouLevel, Star = guardian.shenshouStar, Quality = guardian.shenshouQuality,
            });
        }

        // Has to follow the switching of the icons above, so that the team is laid out for this
        // player.
        team.RepositionNow();

        // Needs a guild on our side and none on the other.
        invite.SetActive(!IsBlocked && NGlobal.MGame.playerInfo.GuildId > 0 && _player.guildId == 0);
        talk.SetActive(!IsBlocked);
        // Also hidden while a request is pending, so it can't be sent twice from here. For a
        // friend the same button parts.
        befriend.SetActive(!IsBlocked && _player.relationship != (int)RelationType.HaveApplied);
        befriendWord.Text = NManagerLanguage.TextByKeyAndValue(IsFriend ? "friend_part" : "friend_ask");
        blockWord.Text = NManagerLanguage.TextByKeyAndValue(IsBlocked ? "friend_unblock" : "friend_block");
    }
}
