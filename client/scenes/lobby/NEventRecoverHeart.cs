using System.Collections;

namespace Client.Scene;

/// <summary>Lets the player's hearts grow back by the clock, without asking the server.</summary>
public sealed class NEventRecoverHeart : Component
{
    private const float LookEvery = 1;
    private const float RestingLook = 5;

    protected override void Start() => StartRoutine(CrontabTime());

    private static IEnumerator CrontabTime()
    {
        while (true)
        {
            var game = NGlobal.MGame;
            var hearts = game.syncHeart;
            if (!hearts.HasHeart || hearts.Heart >= hearts.MaxHeart)
            {
                yield return RestingLook;
                continue;
            }

            int now = game.syncTimer.NowValue(hearts.HeartFullTime, hearts.CurrentTime, NConstValue.HeartCDTime, hearts.MaxHeart);
            if (now == hearts.Heart)
            {
                yield return LookEvery;
                continue;
            }

            game.syncHeart = hearts.With(h => (h.Heart, h.CurrentTime) = (now, game.ServerTime()));
        }
    }
}
