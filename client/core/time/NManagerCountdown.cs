/*
 * Keeps countdowns by name and runs one routine that waits for the one with the least time left,
 * calls it, drops it and picks the next. Adding or removing a name outside a callback starts that
 * routine afresh, because another countdown may now be the next to end. With nothing left the
 * routine ends, and the next addition starts a new one.
 */
using System.Collections;

namespace Client.Core;

/// <summary>Calls back when the server's clock reaches a time. Only the earliest countdown is waited for.</summary>
public sealed class NManagerCountdown : Component
{
    private readonly Dictionary<string, CountdownEvent> data = [];
    private Routine? co;
    /// <summary>
    /// True only while a callback runs inside DoCountdown. A restart at that moment would stop the
    /// very routine that is calling.
    /// </summary>
    private bool _calling;

    /// <summary>Makes it, unless it is there.</summary>
    public static void Initialize() => NGlobal.ManagerCountdown ??= NGlobal.Persistent<NManagerCountdown>("ManagerCountdown");

    /// <summary>
    /// False means that nothing was stored: the name is taken or the end has passed. An end equal
    /// to the present second is still accepted.
    /// </summary>
    public bool AddCountdownEventByEndTime(string eventName, int endTime, CountdownEventDelegate? callback)
    {
        if (data.ContainsKey(eventName))
        {
            Log.Error($"CountdownEvent name {eventName} is already exist");
            return false;
        }

        if (endTime < NGlobal.MGame.ServerTime())
        {
            Log.Warning($"CountdownEvent is already finish, eventName = {eventName} , endTime = {endTime}");
            return false;
        }

        data[eventName] = new(eventName, endTime, callback);
        WaitForNext();
        return true;
    }

    public bool AddCountdownEventByRemainSecond(string eventName, int remainSecond, CountdownEventDelegate? callback)
    {
        // Zero and less are refused. Before the first login the clock stands at -1, so 10 seconds
        // give an end of 9, and CountdownEvent adds the missing second when it counts in real
        // time.
        if (remainSecond > 0)
            return AddCountdownEventByEndTime(eventName, NGlobal.MGame.ServerTime() + remainSecond, callback);

        Log.Warning($"CountdownEvent is already finish, eventName = {eventName} , remainSecond = {remainSecond}");
        return false;
    }

    public bool AddLuaCountdownEventByEndTime(string eventName, int endTime, ScriptFunction luaFunc) =>
        AddCountdownEventByEndTime(eventName, endTime, _ => luaFunc());

    public bool AddLuaCountdownEventByRemainTime(string eventName, int remainSecond, ScriptFunction luaFunc) =>
        AddCountdownEventByRemainSecond(eventName, remainSecond, _ => luaFunc());

    /// <summary>Waits for an end that may change, or for none any more.</summary>
    public void Watch(string eventName, int? endTime, CountdownEventDelegate callback)
    {
        // The old entry must go first, as a name that is taken would be refused. Without an end it
        // simply stays removed.
        RemoveCountdownEvent(eventName);
        if (endTime is { } time)
            AddCountdownEventByEndTime(eventName, time, callback);
    }

    public CountdownEvent? GetCountdownEventByName(string eventName) => data.GetValueOrDefault(eventName);

    public bool IsExistCountdownEventByName(string eventName) => data.ContainsKey(eventName);

    public void RemoveCountdownEvent(string eventName)
    {
        if (data.Remove(eventName))
            WaitForNext();
    }

    public void RemoveAllCountdownEvent()
    {
        data.Clear();
        WaitForNext();
    }

    protected override void Awake() => NGlobal.ManagerCountdown = this;

    private void WaitForNext()
    {
        // The routine that calls back looks for the next countdown by itself.
        if (_calling)
            return;

        co?.Stop();
        co = StartRoutine(DoCountdown());
    }

    private IEnumerator DoCountdown()
    {
        // MinBy keeps the first of equals, so sorting beforehand lets the earlier end and then the
        // name decide a tie. An empty dictionary gives null, which ends the loop.
        while (data.Values.Order().MinBy(static countdown => countdown.SecondsLeft) is { } next)
        {
            // Only the server's clock goes on while the computer sleeps, and at its own pace while a battle runs fast.
            while (next.SecondsLeft > 0)
                yield return null;

            Call(next);
            data.Remove(next.Name);
        }
    }

    private void Call(CountdownEvent countdown)
    {
        if (countdown.Callback is not { } callback)
        {
            Log.Warning($"CountdownEvent can't callback, because the event callback is not exist, event name = {countdown.Name}");
            return;
        }

        _calling = true;
        try
        {
            callback([]);
        }
        catch (Exception e)
        {
            Log.Error($"Callback countdownEvent fail, event name = {countdown.Name}, errorInfo = {e}");
        }

        // Reached after a failure too, since the catch swallows it. Left true, it would keep
        // WaitForNext from starting the routine again.
        _calling = false;
    }
}
