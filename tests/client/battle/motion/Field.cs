/*
 * Builds a small battlefield for tests of movement, without a whole battle. The constructor puts
 * new managers into the static NGlobal and adds four walls; Put, Hero and Prop then add what a
 * test needs to the shared ActorGroup. Track and Fire compute a path among the actors that are in
 * that group at the time of the call, so everything has to be placed before.
 */
using Client.Battle;

namespace Client.Tests;

/// <summary>An empty field of 8 by 14 within its four walls.</summary>
internal sealed class Field
{
    public Field()
    {
        NGlobal.ManagerUpdate = new Node("clock").Add<NManagerUpdate>();
        NGlobal.MPhase = new Node("phase").Add<NManagerPhase>();
        // The walls run counter-clockwise, so the inside lies to the left of each of them.
        Wall("top", new(4, 7), new(-4, 7));
        Wall("bottom", new(-4, -7), new(4, -7));
        Wall("left", new(-4, 7), new(-4, -7));
        Wall("right", new(4, -7), new(4, 7));
    }

    /// <summary>
    /// Initializers run before the constructor's body, so the loop exists before the first node is
    /// made.
    /// </summary>
    public Loop Loop { get; } = new();

    /// <summary>Puts a round unit on the field.</summary>
    public Body Put(EActorType type, EActorSide side, TSVector2 place, FP radius)
    {
        var body = Add(new Body(type) { ActorSide = side, Size = radius }, place);
        // The shape gets the same radius as the body, so that touching and drawing a track agree
        // on its size.
        body.Shape(body.Node.Add(new NPhysxCircle { Radius = radius }));
        return body;
    }

    /// <summary>Puts a hero of the attacking side on the field, ready to be launched.</summary>
    public NMoveDynamic Hero(NMoveInfo info, TSVector2 place, FP speed)
    {
        var hero = Put(EActorType.EAT_Hero, EActorSide.EAS_Attack, place, info.Radius);
        // Any other type gets a move that sticks.
        NMoveDynamic move = info.MoveType switch
        {
            EMoveType.EMT_Bounce => hero.Node.Add<NMoveBounce>(),
            EMoveType.EMT_Intersect => hero.Node.Add<NMoveIntersect>(),
            _ => hero.Node.Add<NMoveStick>(),
        };
        hero.MovesAs(move, info.MoveType);
        move.Init(hero, info);
        move.Speed = speed;
        return move;
    }

    /// <summary>Puts out a pick-up of the game's tables.</summary>
    public NActorProp Prop(int id, TSVector2 place)
    {
        var prop = new Node("prop").Add<NActorProp>();
        prop.Node.PlaceAt(place.ToVector());
        prop.Init(0, NGlobal.PropInfoList[id]!);
        prop.Show = true;
        NGlobal.MPhase.ActorGroup.Add(prop);
        return prop;
    }

    /// <summary>Fires a bolt and returns its track.</summary>
    public NCrossPoint[] Fire(NBoltInfo row, TSVector2 place, TSVector2 dir)
    {
        var bolt = new Node("bolt").Add<NActorBolt>();
        bolt.Node.PlaceAt(place.ToVector());
        // The bolt is not added to the group, so it doesn't meet itself.
        NActor[] others = [.. NGlobal.MPhase.ActorGroup.ActorList];
        bolt.InitBolt(null!, row, others);
        var move = (NMoveDynamic)bolt.Move!;
        move.Reset(others);
        move.CalculateTrack(dir, EActorType.EAT_Bolt);
        return move.CrossPoints;
    }

    /// <summary>Computes the track of a launch among everything on the field.</summary>
    public NCrossPoint[] Track(NMoveDynamic move, TSVector2 dir)
    {
        // Copies the group, which also contains the launched hero.
        move.Reset([.. NGlobal.MPhase.ActorGroup.ActorList]);
        move.CalculateTrack(dir, EActorType.EAT_Hero);
        return move.CrossPoints;
    }

    private static TSVector2 At(Node node) => node.FixedPosition().ToVector2();

    private void Wall(string name, TSVector2 start, TSVector2 end)
    {
        var body = Add(new Body(EActorType.EAT_Scene), (start + end) * FP.Half, name);
        var wall = body.Node.Add<NPhysxLine>();
        // The ends are given relative to the node in the middle: the top wall from (4, 7) to (-4,
        // 7) has its node at (0, 7) and runs from (4, 0) to (-4, 0).
        wall.Draw(start - At(body.Node), end - At(body.Node));
        body.Shape(wall);
    }

    private Body Add(Body body, TSVector2 place, string name = "body")
    {
        var node = new Node(name);
        node.PlaceAt(place.ToVector());
        NGlobal.MPhase.ActorGroup.Add(node.Add(body));
        return body;
    }
}

/// <summary>A unit without skills, looks or turns.</summary>
internal sealed class Body(EActorType type) : NActor
{
    public override EActorType Type => type;

    public FP Size { set => BodyRadius = value; }

    public void Shape(NPhysx shape)
    {
        // Shape and actor have to know each other, so both links are set together.
        Physx = shape;
        shape.Actor = this;
    }

    public void MovesAs(NMove move, EMoveType type)
    {
        Move = move;
        MoveType = type;
    }
}
