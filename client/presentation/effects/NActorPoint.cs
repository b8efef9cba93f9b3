/*
 * Builds the nodes that effects are attached to: MakeAll looks up each id of the unit's row, finds
 * the parent by name and has Init place a new node under it. Bad table data is logged and doesn't
 * stop the remaining points.
 */
using System.Numerics;

namespace Client.Presentation;

/// <summary>A named place on a model, such as a hand, where effects hang.</summary>
public sealed class NActorPoint : Component
{
    public EActorPoint ActorPoint { get; private set; }

    /// <summary>The points that a unit's row names, on a model and what hangs below it.</summary>
    public static List<NActorPoint> MakeAll(NActorInfo row, Node model)
    {
        var points = new List<NActorPoint>();
        // A row without points gives an empty list, not null.
        foreach (int id in row.ActorPoints ?? [])
        {
            if (NGlobal.ActorPointInfoList[id] is not { } info)
            {
                Log.Error($"Can not find id {id} in ActorPointInfoList!");
                continue;
            }

            // An empty name means the model itself; a name that isn't found falls back to the
            // model too, so the point still exists, though relative to another node.
            var parent = info.ParentName.Length == 0 ? model : model.Descendant(info.ParentName);
            if (parent is null)
                Log.Error($"{row.ElementName} Can not find child {info.ParentName}");
            var point = new Node(info.ActorPoint.ToString(), model).Add<NActorPoint>();
            point.Init(info, parent ?? model);
            points.Add(point);
        }

        return points;
    }

    public void Init(NActorPointInfo pAPInfo, Node pParent)
    {
        ActorPoint = pAPInfo.ActorPoint;
        Node.SetParent(pParent, keepWorld: false);
        Node.LocalPosition = Vector(pAPInfo.LocalPos);
        // Despite its name, LocalQuat is used as Euler angles.
        Node.LocalEuler = Vector(pAPInfo.LocalQuat);
        Node.LocalScale = Vector(pAPInfo.LocalScale);
    }

    private static Vector3 Vector(TSVector v) => new(v.x.AsFloat(), v.y.AsFloat(), v.z.AsFloat());
}
