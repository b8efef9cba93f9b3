using System.Numerics;

namespace Client.Presentation;

/// <summary>A named place on a model, such as a hand, where effects hang.</summary>
public sealed class NActorPoint : Component
{
    public EActorPoint ActorPoint { get; private set; }

    public void Init(NActorPointInfo pAPInfo, Node pParent)
    {
        ActorPoint = pAPInfo.ActorPoint;
        Node.SetParent(pParent, keepWorld: false);
        Node.LocalPosition = Vector(pAPInfo.LocalPos);
        Node.LocalEuler = Vector(pAPInfo.LocalQuat);
        Node.LocalScale = Vector(pAPInfo.LocalScale);
    }

    private static Vector3 Vector(TSVector v) => new(v.x.AsFloat(), v.y.AsFloat(), v.z.AsFloat());
}
