namespace Client.Features;

/// <summary>A companion's part in a room for two opponents: it says that it is ready, and chooses a hero when it is its turn.</summary>
internal sealed class Opponent(Action ends)
{
    private const float ThinkSeconds = 1.5f;

    private static NDataMPVPPackage Place => NGlobal.MGame.MPVPPackage;

    public void Enter(string room, Callback entered)
    {
        Place.InitStatus();
        Place.EnterRoom(room, _ =>
        {
            Hear(MPVPEventStatus.OtherConfirm, Choose);
            Hear(MPVPEventStatus.DimissRoom, ends);
            Hear(MPVPEventStatus.SocketClose, ends);
            Hear(MPVPEventStatus.Ready, Place.StartGame);
            Place.StartWait();
            entered();
            return null;
        });
    }

    private static void Hear(MPVPEventStatus status, Action act) => Place.RegisterEvent(status, _ =>
    {
        act();
        return null;
    });

    private static async void Choose()
    {
        await Wait.Real(ThinkSeconds);
        if (Place.CanAddRoomCard() && Place.GetRandomFightNumber() is { } hero)
            Place.ConfirmCardInfo(hero);
    }
}
