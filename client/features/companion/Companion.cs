namespace Client.Features;

/// <summary>
/// A player whom the computer plays, without a window. It joins somebody who would be alone in a room, goes by the same
/// requests as everybody, and ends when that is over.
/// </summary>
public sealed class Companion : Component
{
    private const int Zone = 1;
    private const int TeamSize = 4;

    /// <summary>In place of a room: somebody looks for an opponent.</summary>
    private const string FairMatch = "fair";

    /// <summary>Before the number of a room for two opponents.</summary>
    private const string OpponentWanted = "versus-";

    /// <summary>Who is alone needs company; two others have each other.</summary>
    private const int Enough = 3;

    /// <summary>Seconds without a server, a room or an opponent, after which it goes.</summary>
    private const double Patience = 20;

    /// <summary>Seconds that the way there may take. Whoever waited may have gone meanwhile, or somebody else have come.</summary>
    private const double LongestWay = 60;

    /// <summary>How many names it tries, some of which others may have.</summary>
    private const int Names = 10;

    private readonly TaskCompletionSource _ends = new();
    private bool _joined;
    private bool _fights;
    private double _lastWanted = Time.Unscaled;

    /// <summary>The name that it signs in with.</summary>
    public required string Guest { get; init; }
    public required string Room { get; init; }

    public bool HasEnded => _ends.Task.IsCompleted;

    private static NManagerGame Game => NGlobal.MGame;
    private static NDataMPVEPackage Place => NGlobal.MGame.MPVEPackage;

    /// <summary>It fights side by side with somebody.</summary>
    private bool IsTogether => Room != FairMatch && !Room.StartsWith(OpponentWanted);

    /// <param name="lobby">Host and port of the lobby.</param>
    /// <param name="arrived">Told who has come as soon as the game's tables are there.</param>
    public static void Begin(string guest, string lobby, string room, Action<Companion> arrived)
    {
        NGameConfig.HostAndPort = lobby;
        GameStart.Begin(() =>
        {
            var node = new Node("Companion");
            node.Keep();
            arrived(node.Add(new Companion { Guest = guest, Room = room }));
        });
    }

    protected override void Start()
    {
        LuaScriptMgr.Instance?.StartMain();
        NGlobal.MBehavior.GameInit();
        NGlobal.MScene.Fight = Fight;
        SignIn();
    }

    protected override void Update()
    {
        bool isWanted = _joined && NManagerNet.Instance.IsConnect(ENetType.Game) && (_fights || (IsTogether ? Place.GetRoomPlayerCount() > 0 : Room != FairMatch));
        if (isWanted)
            _lastWanted = Time.Unscaled;
        else if (Time.Unscaled - _lastWanted > (_joined ? Patience : LongestWay))
            End();

        if (_joined && Place.multiStatus == MultiPlayStatus.MPS_READY && Place.GetRoomPlayerCount() >= Enough)
            Place.CancelRoom(_ => End());
    }

    private void Arrive() => (_joined, _lastWanted) = (true, Time.Unscaled);

    private void End() => _ends.TrySetResult();

    private void SignIn() => NManagerPlatform.Instance.LoadWWW($"{NGameConfig.ServerIpConfig}/login/guest/guestlogin?guest={Guest}&channel=1", (failed, text) =>
    {
        if (failed || text.Split("ext=") is not [_, var ticket])
        {
            End();
            return;
        }

        NGlobal.GuestLogin = true;
        Game.ZoneID = Zone;
        NRequest.RequestZorqLogin(Guest, ticket, () => Introduce(() => NRequest.RequestLoadCacheData(IsTogether ? Join : Room == FairMatch ? Match : Oppose)));
    });

    private static void Introduce(Callback then, int names = Names)
    {
        if (Game.NickName.Length > 0 || names == 0)
            then();
        else
            NRequest.UpdateNickName(NGlobal.MLanguage.GetRandomName(), _ => Introduce(then, names - 1));
    }

    private void Match() => NRequest.RequestPlayerActorListOwnedCardAfter(() =>
    {
        NRequest.RequestMatchFairBattle([.. Game.CardInfoPackage.GetOwnedCards().Take(TeamSize).Select(static hero => hero.Id)]);
        Arrive();
    });

    private void Oppose()
    {
        Game.IsOnline = true;
        new Opponent(End).Enter(Room[OpponentWanted.Length..], Arrive);
    }

    private void Join() => NRequest.RequestRoomGameList(rooms =>
    {
        if (rooms.RoomGameInfo.FirstOrDefault(room => room.RoomId == Room) is not { } room)
        {
            End();
            return;
        }

        (Game.SelectLevelID, Game.SelectLevelType, Game.SelectBecomeID) = (room.LevelId, LevelType.ELTypeBecome, room.BecomeId);
        Game.IsOnline = true;
        NRequest.EnterRoomMessage(Room, Arrive);
    });

    private void Fight(LevelSceneData record)
    {
        _fights = true;
        var field = new Node("field");
        BattleWorld.Open(field, new CompanionView(End), new ServerReports());
        field.Add<ComputerHand>();
        NGlobal.MBattleField.Begin(record);
    }
}
