/*
 * Starts a routine with the component that gives GrowingBack.Watch one callback to read the
 * courage and another to store it.
 */
using System.Collections;

namespace Client.Scene;

/// <summary>Lets the player's courage grow back.</summary>
public sealed class NEventRecoveCourageTime : Component
{
    protected override void Start() => StartRoutine(CrontabCourageTime());

    private static IEnumerator CrontabCourageTime()
    {
        var game = NGlobal.MGame;
        // Both callbacks go through game.syncCourage on each call, since storing replaces that
        // value.
        return GrowingBack.Watch(
            () => (game.syncCourage.CouragePoint, game.syncCourage.MaxCourage, game.PointsAt(game.syncCourage.CourageFullTime, game.syncCourage.MaxCourage)),
            now => game.syncCourage = game.syncCourage.With(courage => courage.CouragePoint = now));
    }
}
