using System.Collections;

namespace Client.Features;

/// <summary>The room while its players gather: who is there, and the owner's ways to begin, to lock the door and to send somebody away.</summary>
public sealed class UIOnLineTeam : NViewBase
{
    private const float SecondHero = 0.5f;
    private const int TipSeconds = 2;

    /// <summary>The seconds that everybody's heroes may take to arrive. The server needs fewer to miss a player who has gone.</summary>
    private const int LongestGathering = 28;

    private static readonly Color Open = new(0, 255, 0), Shut = new(128, 128, 128);

    private Routine? _updates;
    private Routine? _tips;

    /// <summary>The four places, and what is behind each.</summary>
    [Authored] public NUIWidgetTeamCardInfo[] cardInfo { get; set; } = [];
    [Authored] public Sprite[] cardPos { get; set; } = [];
    [Authored] public Button startGame { get; set; } = null!;
    [Authored] public Label tip { get; set; } = null!;

    /// <summary>The switch that lets everybody in.</summary>
    [Authored] public Sprite lockDot { get; set; } = null!;
    [Authored] public Sprite lockKuai { get; set; } = null!;
    [Authored] public Label lockLabel { get; set; } = null!;

    /// <summary>A line of the chat may lead to another page, which ends all that goes on here.</summary>
    protected override bool IsShow => true;

    private static NManagerGame Game => NGlobal.MGame;
    private static NDataMPVEPackage Room => NGlobal.MGame.MPVEPackage;
    private static List<RoomUserInfo> Members => Room.listRoomUser;
    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    public override void OpenPanel(NIntent? panelData)
    {
        base.OpenPanel(panelData);
        _updates?.Stop();
        _tips?.Stop();
        _updates = StartRoutine(UpdateCoroutine());
        _tips = StartRoutine(ChangeTip());
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        _updates?.Stop();
        _tips?.Stop();
    }

    /// <summary>Who goes back is no member any more, and isn't taken to the battle.</summary>
    public override void KeyBack() => CancelTeamGame();

    /// <summary>For whoever has no place in the room any more, whatever lies over it, such as the chat.</summary>
    public static void BackToRooms()
    {
        Lobby?.ReturnTo(nameof(UIOnLineTeam));
        Lobby?.BackTwoView();
    }

    public void EnterTeamGame()
    {
        Room.dictOwnedCards.Clear();
        NRequest.StartRoomGame();
    }

    public void CancelTeamGame() => Room.CancelRoom(static owned =>
    {
        Leave();
        if (owned)
            Lobby?.BackView();
        else
            Lobby?.BackTwoView();
        Tell(owned ? "online_roomer_dismiss" : "online_roomer_exit");
    });

    /// <summary>Asks the owner whether to send the player in a place away.</summary>
    public void OnKickOutPlayer(Node obj)
    {
        int place = Array.FindIndex(cardInfo, card => card.Node == obj || card.kickOutBtnObj == obj);
        if (!Room.IsRoomer || place < 1 || place >= Members.Count)
            return;

        var member = Members[place];
        Lobby?.CreateInfo(NManagerLanguage.TextByKeyAndValue("online_roomer_kickout", member.NickName), EMessageType.EMT_TWOBTN,
            () => Room.KickOut(member.UserId, member.ZoneId));
    }

    public void LockRoomOrOpenRoom() => AsOwner(() =>
    {
        SetLockBtn(!Room.IsRoomOpen);
        NRequest.ChangeRoomStatusReq(Game.RoomID, !Room.IsRoomOpen);
    });

    public void InviteFriendsBtn() => AsOwner(static () =>
        NManagerNet.Instance.Await(static () => Game.FriendsPackage.GetFriendRequest(static () => Lobby?.OverLayerView("UILuaInviteFriendsList"))));

    public void SetLockBtn(bool isLock)
    {
        lockDot.Color = isLock ? Open : Shut;
        lockDot.Node.LocalPosition = lockDot.Node.LocalPosition with { X = isLock ? -16 : 16 };
        lockKuai.SpriteName = isLock ? "c1bt010" : "c1bt011";
        lockLabel.Text = NManagerLanguage.TextByKeyAndValue(isLock ? "chat_BattleRoomLock" : "chat_BattleRoomUnlock");
    }

    protected override void Awake()
    {
        base.Awake();
        foreach (var card in cardInfo)
        {
            EventListener.Get(card.kickOutBtnObj).Click += OnKickOutPlayer;
            EventListener.Get(card.addSprite).Click += _ => InviteFriendsBtn();
        }
    }

    private static void AsOwner(Action act)
    {
        if (Room.IsRoomer && Members.Count > 0)
            act();
        else
            Lobby?.OpenCNFormatTips("chat_BattleRoomOnlyMaster");
    }

    private static void Leave()
    {
        NDataMPVEPackage.QuitGroupChatRoom(false);
        Room.ResetData();
    }

    private static void Tell(string key, InfoDelegate? read = null) =>
        Lobby?.CreateInfo(NManagerLanguage.TextByKeyAndValue(key), EMessageType.EMT_ONEBTN, read);

    private IEnumerator UpdateCoroutine()
    {
        var (status, seconds) = (Room.multiStatus, 0);
        while (Members.Count > 0)
        {
            (status, seconds) = (Room.multiStatus, Room.multiStatus == status ? seconds + 1 : 1);
            // A member may be where nobody hears of the room, such as in a war, or go as the battle begins, and nobody else can touch anything meanwhile.
            if (status is MultiPlayStatus.MPS_START or MultiPlayStatus.MPS_GAME && seconds % LongestGathering == 0)
                CancelTeamGame();
            if (Room is { IsRoomer: true, multiStatus: MultiPlayStatus.MPS_START })
            {
                if (Members.Count == 1)
                {
                    Lobby?.Stay();
                    Tell("online_roomer_oneplayer", static () =>
                    {
                        Leave();
                        Lobby?.BackView();
                    });
                    yield break;
                }

                EnterGameCheckData();
            }

            UpdateTeamCardInfo();
            UpdateStartButton();
            yield return 1f;
        }

        Leave();
        Tell("online_push_dismiss", BackToRooms);
    }

    private IEnumerator ChangeTip()
    {
        string[] tips = ["Shenshou_BossFallOnlineRoomTips", "online_attack_tip"];
        for (int i = 0; ; i++)
        {
            tip.Text = NManagerLanguage.TextByKeyAndValue(tips[i % tips.Length]);
            yield return (float)TipSeconds;
        }
    }

    private void UpdateStartButton()
    {
        startGame.Node.SetActive(Room.IsRoomer);
        startGame.IsEnabled = Room.IsRoomer && Members.Count > 1;
    }

    /// <summary>Whoever is there stands in front; free places show the second heroes of those who bring two.</summary>
    private void UpdateTeamCardInfo()
    {
        SetLockBtn(Room.IsRoomOpen);
        for (int place = 0; place < cardInfo.Length; place++)
        {
            var (member, hero) = RoomTeam.Place(Members.Count, place);
            cardPos[place].SpriteName = $"c3bg{45 + (member < 0 ? place : member)}";
            cardInfo[place].SetAlpha(hero == 0 ? 1 : SecondHero);
            if (member < 0 || Members[member].RoomGamePlayerCardInfo.ElementAtOrDefault(hero) is not { } card)
                cardInfo[place].Reset();
            else if (hero == 0)
                cardInfo[place].SetData(card, Members[member].NickName, $"{Members[member].ZoneId}_{Members[member].UserId}",
                    member == 0 ? Members[member].CompetitorShenShou : null);
            else
                cardInfo[place].SetData(card, "", "", null);
        }
    }

    /// <summary>The owner begins the battle as soon as everybody's heroes have arrived.</summary>
    private static void EnterGameCheckData()
    {
        var fighters = RoomTeam.Fighters(Members.Count);
        if (!Room.CanEnterGame() || fighters.Any(static one => Room.dictOwnedCards[Members[one.Member].UserId].Count <= one.Hero))
            return;

        var team = new SyncOwnedCards { OwnedShenShouInfo = Beast() };
        foreach (var (member, hero) in fighters)
        {
            var player = Members[member];
            team.UserId.Add(player.UserId);
            team.ZoneId.Add(player.ZoneId);
            team.ListCard.Add(Room.dictOwnedCards[player.UserId][hero]);
        }

        Room.BeginLevel(team);
    }

    /// <summary>The number 0 tells the others that none comes along.</summary>
    private static OwnedShenShouInfo Beast() => Members[0].CompetitorShenShou is { ShenshouId: > 0 } beast
        ? Game.ShenShouPackage.GetOwnedShenShouInfoById(beast.ShenshouId) ?? new()
        : new() { ShenshouId = 0 };
}
