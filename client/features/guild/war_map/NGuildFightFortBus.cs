using System.Numerics;

namespace Client.Features;

/// <summary>
/// The marker of somebody's armies on the guild war's map: it glides along the road by the server's time, and counts at
/// the fort where it stands.
/// </summary>
public sealed class NGuildFightFortBus : NLuaWidgetBase
{
    private const int Camp = 2;
    private const double AboveCamp = 70, AboveFort = 80;

    /// <summary>Those who march on the same road keep apart by this.</summary>
    private const int Lanes = 3;
    private const double Lane = 13;

    private (NGuildFightFortItem Fort, bool IsMySide)? _counted;

    [Authored] public Sprite busIcon { get; set; } = null!;

    /// <summary>What one sees while the armies march and are in sight.</summary>
    [Authored] public Node childRoot { get; set; } = null!;

    /// <summary>Play while the marker can be seen. What holds the node above the first one turns with the way.</summary>
    [Authored(Optional = true)] public ParticleSystem[] particles { get; set; } = [];

    /// <summary>Over the player's own armies, while they stand and while they march.</summary>
    [Authored] public Node busArrow { get; set; } = null!;
    [Authored] public Node busMoveArrow { get; set; } = null!;

    /// <summary>The way that the player's armies still have to go.</summary>
    [Authored] public NUIFortRoad dynamicRoad { get; set; } = null!;

    public NGuildFightFortItem? originFort { get; private set; }
    public NGuildFightFortItem? targetFort { get; private set; }
    public GuildBusInfo? busInfo { get; private set; }
    public NGuildFightFortRoot fortRoot { get; private set; } = null!;

    /// <summary>Looked up by the map in every frame, so it isn't worked out anew each time.</summary>
    internal bool IsMySide { get; private set; }

    public void SetRoot(NGuildFightFortRoot fortroot) => fortRoot = fortroot;

    public GuildBusInfo? GetBusInfo() => busInfo;

    /// <summary>Shows a new place or march, and lets the forts count who stands where.</summary>
    public void SetBusInfo(GuildBusInfo businfonew)
    {
        (busInfo, IsMySide) = (businfonew, businfonew.IsMySide());
        businfonew.currentMoveInfoState = businfonew.GetMoveState();
        busIcon.SpriteName = businfonew.GetGuildFightingPowerIcon();
        if (businfonew.IsMoving())
            March(businfonew);
        else if (fortRoot.GetFortItemById(businfonew.GetFortId()) is { } fort)
            Anchor(fort);
        CountAt(businfonew.IsMoving() ? null : originFort);
        if (!businfonew.IsMoving())
            StopMoving();
    }

    public bool IsChildVisible() => childRoot.ActiveSelf;

    public void SetChildVisible(bool visible_)
    {
        childRoot.SetActive(visible_);
        foreach (var effect in particles)
        {
            if (visible_)
                effect.Play();
            else
                effect.Stop();
        }

        bool isMe = busInfo?.IsMe() == true, moves = busInfo?.IsMoving() == true;
        busArrow.SetActive(isMe && !moves);
        busMoveArrow.SetActive(isMe && moves);
        dynamicRoad.Node.SetActive(isMe && moves);
        if (isMe && !moves)
            busArrow.LocalPosition = new(0, originFort?.fortInfo?.type == Camp ? AboveCamp : AboveFort, 0);
    }

    /// <summary>Stands at a fort.</summary>
    public void Anchor(NGuildFightFortItem orignfort)
    {
        originFort = orignfort;
        Node.Position = orignfort.Node.Position;
    }

    /// <summary>Stands between two forts, from 0 to 1.</summary>
    public void AnchorRoad(NGuildFightFortItem fromFortItem, NGuildFightFortItem endFortItem, float t)
    {
        originFort = fromFortItem;
        Double3 from = fromFortItem.Node.LocalPosition, to = endFortItem.Node.LocalPosition;
        Node.LocalPosition = from + (to - from) * t;
    }

    /// <summary>Asks the server to let the player march; the marker goes when it agrees.</summary>
    /// <param name="needtime">The server knows it better.</param>
    public void MoveTo(NGuildFightFortItem fort, float needtime = 0)
    {
        if (busInfo != null)
            NGlobal.MGame.FightPlayerPackage.MoveArmyReq(busInfo.uniqueName, busInfo.GetFortId(), fort.FortId);
    }

    public void ClientMoveTo(NGuildFightFortItem fort, float needtime)
    {
        targetFort = fort;
        if (originFort is null || fortRoot.FindRoad(originFort.Node, fort.Node) is null)
        {
            Log.Warning("NUIGuildBus can't find the road");
            return;
        }

        Move.Stop(Node);
        Move.To(Node, Node.Parent!.ToLocal(fort.Node.Position), needtime, local: true, done: OnBusBoard);
        DrawRoadToTarget();
    }

    /// <summary>Scripts spread the armies that stand at one fort by these three.</summary>
    public void MoveToOffset(Double3 localpos, float time)
    {
        StopMoving();
        Move.To(Node, localpos, time, local: true);
    }

    public void SetBusOffset(Double3 offset) => MoveToOffset(offset, 2);

    public void MoveBias(Double3 worldpos, float time) => Move.To(Node, Node.Parent!.ToLocal(worldpos), time, local: true);

    public void StopMoving()
    {
        Move.Stop(Node);
        SetChildVisible(false);
    }

    protected override void Update()
    {
        if (dynamicRoad.Node.ActiveSelf)
            UpdateRoadMesh();
        // Slow pictures hold the marker up, but not the war.
        if (targetFort != null && busInfo?.IsOverdue() == true)
            OnBusBoard();
    }

    private void March(GuildBusInfo info)
    {
        if (fortRoot.GetFortItemById(info.GetFromFortId()) is not { } from || fortRoot.GetFortItemById(info.GetEndFortId()) is not { } to)
            return;

        const int second = 1000;
        float done = info.GetMovePercent();
        AnchorRoad(from, to, done);
        ClientMoveTo(to, (info.GetEndTime() - info.GetStartTime()) / second * (1 - done));
        Face(to.Node.LocalPosition - from.Node.LocalPosition, info.GetUserInfo().UserId);
        SetChildVisible(true);
    }

    /// <summary>The icon looks to the right; whoever marches to the left is mirrored, not upside down.</summary>
    private void Face(Double3 way, long user)
    {
        var direction = Vector2.Normalize(new((float)way.X, (float)way.Y));
        if (!float.IsFinite(direction.X))
            return;

        bool left = direction.X <= 0;
        float angle = float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));
        busIcon.Node.LocalEuler = new(0, 0, left ? angle - 180 : angle);
        busIcon.Flip = left ? Flip.Horizontal : Flip.None;
        if (particles is [var effect, ..])
            effect.Node.Parent?.Parent?.LocalEuler = new(0, left ? 90 : -90, 0);
        double aside = (user % Lanes - 1) * Lane;
        childRoot.LocalPosition = new(-direction.Y * aside, direction.X * aside, 0);
    }

    /// <summary>Scripts that draw the way themselves find it here; it always lies between the marker and where it goes.</summary>
    public NUIFortRoad CreateRoad(NGuildFightFortItem a, NGuildFightFortItem b, double depth) => dynamicRoad;

    public NUIFortRoad GetRoad() => dynamicRoad;

    public void UpdateRoadMesh() => dynamicRoad.UpdateRoadMesh();

    /// <summary>A march shows itself, so its beginning needs nothing more; on the way the road grows shorter.</summary>
    public static void OnStartMove()
    {
    }

    public void OnBusMove() => UpdateRoadMesh();

    public void DrawRoadFromOrigin()
    {
        if (originFort != null)
            dynamicRoad.UpdateRoadMesh(originFort.Node, Node);
    }

    public void DrawRoadToTarget()
    {
        if (targetFort != null)
            dynamicRoad.UpdateRoadMesh(targetFort.Node, Node);
    }

    public void DrawRoadNothing() => dynamicRoad.UpdateRoadMesh(Node, Node);

    public void OnBusBoard()
    {
        if (busInfo is not { } info)
            return;

        info.ArriveFort(info.GetEndFortId());
        (originFort, targetFort) = (targetFort, null);
        CallLua("OnBusBoard");
        SetBusInfo(info);
        NGlobal.MGame.FightPlayerPackage.OnPlayerInpoint(info.uniqueName);
    }

    private void CountAt(NGuildFightFortItem? fort)
    {
        if (_counted is { } before)
            before.Fort.SetFortItemPlayCount(before.IsMySide, -1);
        _counted = fort is null ? null : (fort, IsMySide);
        fort?.SetFortItemPlayCount(IsMySide, 1);
    }
}
