/*
 * Carries the battle's messages in both directions. Relay sends a typed text through the server
 * and hands the reply to the caller, while ResponsePush passes what others sent to the method for
 * its type. Notices of a player's leaving all end in PlayerQuit, and a closed connection in
 * LoseConnection. Registrations are gathered in Heard, so that one call drops them together.
 */
using System.Globalization;

namespace Client.Battle;

/// <summary>What the players' devices tell one another by way of the server.</summary>
public abstract partial class NMultiPlayerState
{
    /// <summary>What the battle hears until it is over.</summary>
    protected PushSet Heard { get; } = new();

    /// <summary>
    /// An override calls this first and then adds its own pushes to Heard, since the cleaning here
    /// has to come before them.
    /// </summary>
    protected virtual void RegisterPush()
    {
        // The room's own package has nothing to hear any more.
        Net.CleanPush(ENetType.Game);
        Heard.Add(
            Net.RegisterPush(Pushes.GameData, ResponsePush),
            Net.RegisterPush(Pushes.TimeOutPushData, gone => PlayerQuit(NMultiPlayer.NameOf(gone.ZoneId, gone.UserId))),
            Net.RegisterPush(Pushes.ClientCloseConnectData, gone => PlayerQuit(NMultiPlayer.NameOf(gone.ZoneId, gone.UserId))),
            Net.RegisterPush(Pushes.QuitRoomGameResponse, gone => PlayerQuit(NMultiPlayer.NameOf(gone.ZoneId, gone.UserId))),
            Net.RegisterPush(NManagerNet.ClosePush, (_, _) => LoseConnection(), ENetType.Game));
    }

    protected void UnRegisterPush() => Heard.Clear();

    /// <summary>Another player has armed or disarmed a skill.</summary>
    protected abstract void PushUseSkill(int hero);

    /// <summary>
    /// Sends nothing once the level is finishing. The callback runs only on error code 0, with an
    /// empty GameData if the reply has none; a failure is logged and not repeated.
    /// </summary>
    protected void Relay(EGameDataType type, string data, Action<GameData>? arrived = null)
    {
        if (IsStateFinish)
            return;

        NRequest.RequestGamePush(Record.userid, (int)type, data, (error, results) =>
        {
            if (error != 0)
                Log.Warning($"user id {Record.userid},{type},{error}");
            else
                arrived?.Invoke(Wire.Decode<GamePushResponse>(results[0]).Data ?? new());
        }, (int)(type == EGameDataType.EBarrage ? RoomGameType.MPVE : Room)); // Phrases are the same thing in all rooms.
    }

    protected virtual void LoseConnection()
    {
        // Comes first, so that no later push reaches a battle whose connection is gone.
        UnRegisterPush();
        View.GameSocketCloseLocalPush(null, null);
    }

    /// <summary>
    /// Unknown types are dropped, as is a phrase that doesn't have exactly two parts.
    /// </summary>
    private void ResponsePush(GameData push)
    {
        switch (push.DataType)
        {
            case EGameDataType.ESyncData: PushSyncData(push.Data); break;
            case EGameDataType.EAim: PushAim(push.Data); break;
            case EGameDataType.EAttack: PushAttack(push.Data); break;
            case EGameDataType.EStepActor: PushStepActor(push.Data); break;
            // The number is the hero's ActorIndex, or -1 if the sender had no hero active.
            case EGameDataType.EUIUseSkill: PushUseSkill(int.Parse(push.Data, CultureInfo.InvariantCulture)); break;
            case EGameDataType.EBarrage when push.Data.Split(';') is [var seat, var text]:
                View.SetBarrageText(int.Parse(seat, CultureInfo.InvariantCulture), text.AsInt() ?? 0);
                break;
        }
    }
}
