/*
 * Turns pushes from the server and the opponent into changes of the room, and those into events
 * for scripts. RegisterPush starts the listening once RoomTitle is set, since the handlers tell by
 * it which side is the other one. The handlers that fill or empty the room write its state before
 * they send their event, so a listener reads the new state. Leave and Exit end the room.
 */
namespace Client.Features;

/// <summary>What the server and the opponent tell while a room waits for its battle.</summary>
public sealed partial class NDataMPVPPackage
{
    private readonly PushSet _pushes = new();

    private static NManagerNet Net => NManagerNet.Instance;

    public void UnRegisterPush() => _pushes.Clear();

    private void RegisterPush()
    {
        // The old registrations go first, so that another room doesn't leave two handlers for one
        // push.
        _pushes.Clear();
        _pushes.Add(
            Net.RegisterPush(NManagerNet.ClosePush, (_, _) => SocketClose(), ENetType.Game),
            Net.RegisterPush(Pushes.TimeOutPushData, _ => LoseOther()),
            Net.RegisterPush(Pushes.ClientCloseConnectData, _ => LoseOther()),
            Net.RegisterPush(Pushes.GameData, HandleGameData),
            Net.RegisterPush(Pushes.DismissMPVPRoomResponse, _ => Leave(MPVPEventStatus.DimissRoom)),
            Net.RegisterPush(Pushes.ExitMPVPRoomResponse, _ => LoseGuest()),
            Net.RegisterPush(Pushes.EnterMPVPRoomResponse, HandleEnterRoom),
            Net.RegisterPush(Pushes.StartMPVPSelectActorResponse, _ => HandleSelectActor()),
            Net.RegisterPush(Pushes.ReadyMPVPResponse, HandleReady));
    }

    private void SocketClose()
    {
        // The player counts as closed in either case; only the leaving is skipped when a battle is
        // about to begin.
        AddClosePlayer(Game.UserID, Game.ZoneID);
        if (!NGlobal.MScene.LeadsToBattle)
            Leave(MPVPEventStatus.SocketClose);
    }

    /// <summary>The opponent can't be reached any more. A battle that is about to begin counts it as gone.</summary>
    private void LoseOther()
    {
        // This has to come before LoseGuest, which empties the guest's place. The place is null
        // while no guest has come.
        if (GetPlayerInfo(RoomOtherTitle) is { } other)
            AddClosePlayer(other.UserId, other.ZoneId);
        if (NGlobal.MScene.LeadsToBattle)
            return;

        // An owner keeps the room, but a guest has none without its owner.
        if (IsRoomOwner)
            LoseGuest();
        else
            Leave(MPVPEventStatus.DimissRoom);
    }

    /// <summary>The room waits for another guest, who chooses anew.</summary>
    private void LoseGuest()
    {
        m_roomPlayerInfos[(int)MPVPTitle.Guester] = null;
        // The owner's own wait goes too, so BothWait needs a new StartWait from both sides.
        Array.Clear(m_roomPlayerWait);
        ForgetCards();
        SendEvent(MPVPEventStatus.ExitRoom);
    }

    private void HandleGameData(GameData push)
    {
        if (push.DataType == EGameDataType.EMPVPWait)
        {
            SetWait(RoomOtherTitle);
        }
        else if (push.DataType == EGameDataType.EMPVPConfirmCard)
        {
            // Undoes the encoding of ConfirmCardInfo. The added hero also passes the turn on: with
            // owner 1 and guest 0 the guest chooses, with 1 and 1 the owner.
            CardsOf(RoomOtherTitle).Add(Wire.Decode<OwnedCardInfo>(Convert.FromBase64String(push.Data)));
            SendEvent(MPVPEventStatus.OtherConfirm);
        }
        else
        {
            Log.Info($"HandleGameData : {push.DataType} not impl");
        }
    }

    private void HandleEnterRoom(EnterMPVPRoomResponse room)
    {
        m_roomPlayerInfos[(int)MPVPTitle.Owner] = room.RoomOwner;
        m_roomPlayerInfos[(int)MPVPTitle.Guester] = room.RoomGuest;
        // A guest runs this from EnterRoom and has a callback there, so the event is for the
        // owner.
        if (IsRoomOwner)
            SendEvent(MPVPEventStatus.EnterRoom);
    }

    /// <summary>How healthy heroes are depends on the kind of battle, so that is chosen before they are shown.</summary>
    private void HandleSelectActor()
    {
        (Game.SelectLevelID, Game.SelectLevelType) = (NConstValue.PVPLevelID, LevelType.ELTypeMPVP);
        // The owner comes here by the reply to StartSelect, the other side by the push, and each
        // asks for its own offer.
        NRequest.SyncMPVPCards(offer =>
        {
            m_cardInfos.Clear();
            m_cardInfos.AddRange(offer.PvpCardInfo);
            SendEvent(MPVPEventStatus.SyncCards);
        });
    }

    /// <summary>Both teams as the server knows them.</summary>
    private void HandleReady(ReadyMPVPResponse ready)
    {
        // The server's lists replace those gathered by turns, and StartGame builds both teams from
        // them.
        Replace(MPVPTitle.Owner, ready.RoomOwnerCards);
        Replace(MPVPTitle.Guester, ready.RoomGuestCards);
        m_pPlayerCardTreasureProperty = ready.CardTreasureProperty;
        SendEvent(MPVPEventStatus.Ready);
    }

    private void Leave(MPVPEventStatus reason)
    {
        // The event goes first, because Exit drops the listeners and the title.
        SendEvent(reason);
        Exit();
    }

    private void Exit()
    {
        UnRegisterPush();
        m_eventDelegates.Clear();
        ResetData();
        Net.Close(ENetType.Game);
    }
}
