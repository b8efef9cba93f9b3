/*
 * Scores whole launches by the friends they wake, the foes they hit or the enemies around their
 * end, and keeps the best direction found by Scan. SelectMaxDiff and SelectSameMiddle share
 * BetterOfTwo and differ in which launches they admit. SelectMaxSame turns to SelectMaxDiff when
 * no launch wakes a friend.
 */
namespace Client.Battle;

/// <summary>Selectors that weigh whole launches.</summary>
public sealed partial class NManagerAI
{
    private static readonly FP MiddleHalf = 2, OwnHalf = 3, UsualReach = 4;

    private bool SelectMaxSame(ref TSVector2 vDir, Stage stage)
    {
        int most = -1, length = 0;
        var best = vDir;
        Scan(stage, (direction, track) =>
        {
            int friends = FriendsTouched(track);
            // Among launches with equally many friends the shorter track wins: 2 friends over 6
            // points beat 2 over 9.
            if (friends > most || friends == most && track.Length < length)
                (most, length, best) = (friends, track.Length, direction);
            return true;
        });
        vDir = best;
        // The parameters are emptied so that BetterOfTwo uses its usual weights instead of reading
        // this stage's numbers as weights.
        return most != 0 || SelectMaxDiff(ref vDir, stage with { Parameters = [] });
    }

    private bool SelectMaxDiff(ref TSVector2 vDir, Stage stage) => BetterOfTwo(ref vDir, stage, static _ => true);

    /// <summary>As before, but only launches that end in the middle of the hero's own half.</summary>
    private bool SelectSameMiddle(ref TSVector2 vDir, Stage stage) => BetterOfTwo(ref vDir, stage, track =>
    {
        // Needs a track with at least one point, which BetterOfTwo makes sure of before it asks.
        var end = track[^1].Point;
        return TSMath.Abs(end.x) <= MiddleHalf && (_hero.ActorSide == EActorSide.EAS_Attack ? end.y <= -OwnHalf : end.y >= OwnHalf);
    });

    private bool SelectMaxDiffInEndPoint(ref TSVector2 vDir, Stage stage)
    {
        var reach = stage.Parameters.Length > 0 ? stage.Parameter(0) : UsualReach;
        var near = Enemies.Concat(EnemySummons).Where(static a => !a.IsDead).ToList();
        int most = -1, length = 0;
        var best = vDir;
        Scan(stage, (direction, track) =>
        {
            // Skips launches that touch no enemy, and with them empty tracks, which have no last
            // point to read below.
            if (Count(track, static point => point.Type == ECrossPointType.ECPT_Diff) == 0)
                return true;

            var end = track[^1].Point;
            int around = 0;
            foreach (var actor in near)
                around += TSVector2.Distance(actor.FieldPlace, end) < reach ? 1 : 0;
            if (around > most || around == most && track.Length < length)
                (most, length, best) = (around, track.Length, direction);
            return true;
        });
        vDir = best;
        return true;
    }

    /// <summary>Keeps the launch with the most friends and the one with the most hits, and takes the better of both.</summary>
    private bool BetterOfTwo(ref TSVector2 vDir, Stage stage, Func<ReadOnlySpan<NCrossPoint>, bool> takesPart)
    {
        bool own = stage.Parameters.Length == 2;
        int hitWeight = own ? stage.Whole(0) : 1, friendWeight = own ? stage.Whole(1) : 2;
        // Drawn here and handed to Scan, since a second draw could differ; it is also the answer
        // when no launch takes part.
        var start = StartDirection();
        var friends = (Score: -1, Direction: start);
        var hits = (Score: -1, Direction: start);
        Scan(start, stage, (direction, track) =>
        {
            if (track.Length == 0 || !takesPart(track))
                return true;

            int friendScore = friendWeight * FriendsTouched(track), hitScore = hitWeight * Count(track, static point => point.HitsFoe);
            if (friendScore > friends.Score)
                friends = (friendScore, direction);
            if (hitScore > hits.Score)
                hits = (hitScore, direction);
            return true;
        });
        // The scores are not added up. By the usual weights, a launch with 2 friends scores 4 and
        // beats another with 3 hits, which scores 3; a tie goes to the hits.
        vDir = friends.Score > hits.Score ? friends.Direction : hits.Direction;
        return true;
    }
}
