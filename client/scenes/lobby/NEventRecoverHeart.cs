/*
 * Starts a routine with the component that gives GrowingBack.Watch callbacks to read and store the
 * hearts.
 */
using System.Collections;

namespace Client.Scene;

/// <summary>Lets the player's hearts grow back.</summary>
public sealed class NEventRecoverHeart : Component
{
    protected override void Start() => StartRoutine(CrontabTime());

    private static IEnumerator CrontabTime()
    {
        var game = NGlobal.MGame;
        // Storing sets the count and CurrentTime together; NowServerTime is still given the old
        // CurrentTime, as the right side is evaluated first.
        return GrowingBack.Watch(
            () => (game.syncHeart.Heart, game.syncHeart.MaxHeart, game.PointsAt(game.syncHeart.HeartFullTime, game.syncHeart.MaxHeart)),
            now => game.syncHeart = game.syncHeart.With(hearts => (hearts.Heart, hearts.CurrentTime) = (now, game.syncTimer.NowServerTime(hearts.CurrentTime))));
    }
}
