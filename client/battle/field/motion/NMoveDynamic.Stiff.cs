using System.Runtime.InteropServices;

namespace Client.Battle;

// Fast contacts read badly, so a body passes through others at a speed of its own
// and slows down shortly before it bounces off a monster.
public partial class NMoveDynamic
{
    private readonly List<(int Before, NCrossPoint Point)> _stiffPoints = [];

    private void AddStiffPoint()
    {
        if (Info is null)
            return;

        _stiffPoints.Clear();
        var threshold = Speed * Info.RatioSpeedThreshold;
        var track = CollectionsMarshal.AsSpan(_track);
        for (int i = 0; i < track.Length; i++)
        {
            track[i].Stiffing = false;
            if (track[i].Velocity.Length <= threshold)
                continue;

            if (Info.MoveType == EMoveType.EMT_Intersect)
                AddIntersectStiffPoint(i, track);
            else if (Info.MoveType == EMoveType.EMT_Bounce && track[i].Owner is { } owner)
                AddBounceStiffPoint(i, track, owner.Type);
        }

        Insert(_stiffPoints);
    }

    /// <summary>Lets a body cross an actor, from the entry before a point to the exit at it, without losing speed.</summary>
    private void AddIntersectStiffPoint(int i, Span<NCrossPoint> track)
    {
        if (i == 0 || track[i].Owner != track[i - 1].Owner
            || track[i].Type == ECrossPointType.ECPT_Scene || track[i - 1].Type == ECrossPointType.ECPT_Scene)
            return;

        track[i - 1].Stiffing = true;
        track[i - 1].Velocity = track[i].Velocity.Normalized * Info!.StiffIntersectSpeed;
    }

    private void AddBounceStiffPoint(int i, Span<NCrossPoint> track, EActorType touched)
    {
        if (touched is EActorType.EAT_Hero or EActorType.EAT_Scene)
            AddIntersectStiffPoint(i, track);
        if (touched != EActorType.EAT_Monster || i == 0 || Parallel(track[i - 1].Velocity, track[i].Velocity))
            return;

        // A hit that comes early leaves less than the usual way for slowing down.
        ref var hit = ref track[i];
        var way = TSMath.Min(Info!.StiffRadius, hit.Distance);
        if (way <= NConstValue.MinE)
            return;

        var dir = track[i - 1].Velocity.Normalized;
        var point = hit.Point - dir * way;
        _stiffPoints.Add((i, new()
        {
            Type = ECrossPointType.ECPT_Stiff,
            Radius = hit.Radius,
            Point = point,
            ActualPoint = point,
            LastPoint = track[i - 1].Point,
            Owner = hit.Owner,
            NDir = hit.NDir,
            Distance = hit.Distance - way,
            Velocity = dir * Info.StiffBounceSpeed,
            Stiffing = true,
        }));
        hit.LastPoint = point;
        hit.Distance = way;
    }

    /// <summary>Puts every point before the contact it belongs to.</summary>
    private void Insert(List<(int Before, NCrossPoint Point)> added)
    {
        int left = added.Count, from = _track.Count;
        CollectionsMarshal.SetCount(_track, from + left);
        var track = CollectionsMarshal.AsSpan(_track);
        while (left > 0)
        {
            from--;
            track[from + left] = track[from];
            if (added[left - 1].Before == from)
                track[from + --left] = added[left].Point;
        }
    }

    /// <summary>Opposite directions count as parallel too.</summary>
    private static bool Parallel(TSVector2 a, TSVector2 b)
    {
        bool levelA = TSMath.Abs(a.y) <= NConstValue.MinE, levelB = TSMath.Abs(b.y) <= NConstValue.MinE;
        return levelA || levelB ? levelA && levelB : TSMath.Abs(a.x / a.y - b.x / b.y) <= NConstValue.MinE;
    }
}
