using System.Numerics;

namespace Client.Scene;

/// <summary>Lets the lobby's map be dragged from page to page; a second picture behind it follows more slowly.</summary>
public sealed class NLobbyMapControl : Component
{
    /// <summary>A drag over this distance leads to the next page.</summary>
    private const float PageDrag = 200;

    private static readonly Vector3 BackgroundPlace = new(0, 38, 0);

    private MapMoveType type;
    private Vector2? touchPos;
    private float oldPos;
    private float targetPos;
    private float nowPos;
    private int offsetIndex = 1;
    private float curtime;

    public enum EMapState
    {
        Left,
        Center,
        Right,
        CenterRight,
        CenterLeft,
    }

    private enum MapMoveType
    {
        MMT_DEFAULT,
        MMT_MOVELEFT,
        MMT_NONE,
        MMT_MOVERIGHT,
    }

    [Authored] public Picture lobbyBg { get; set; } = null!;
    [Authored(Optional = true)] public Picture? lobbyBg2 { get; set; }

    /// <summary>A finger that moves faster than this in its last frame turns the page however short the drag was.</summary>
    [Authored] public float checkSpeed { get; set; } = 5;

    /// <summary>Seconds to a page.</summary>
    [Authored] public float movetime { get; set; } = 0.25f;

    /// <summary>The first and the last page.</summary>
    [Authored] public Vector2 indexValue { get; set; } = new(0, 2);

    /// <summary>Where the map lies on each page.</summary>
    [Authored] public float[] bgOffsets { get; set; } = [480, 0, -480];

    /// <summary>How far the map can be dragged from its middle.</summary>
    [Authored] public float checkNum { get; set; } = 660;

    [Authored] public float bg2Value { get; set; } = 0.1f;

    /// <summary>Lead to the next page on each side, and are there while there is one.</summary>
    [Authored(Optional = true)] public Node? toLeft { get; set; }
    [Authored(Optional = true)] public Node? toRight { get; set; }

    /// <summary>The page that the map shows or glides to.</summary>
    public EMapState Page => (EMapState)offsetIndex;

    public void OnDragStart()
    {
        if (touchPos != null || Pointer.Touch is not { } touch)
            return;

        touchPos = touch.Position;
        oldPos = bgOffsets[offsetIndex];
        nowPos = touch.Position.X;
    }

    public void OnDragEnd()
    {
        (curtime, touchPos) = (0, null);
        float end = Pointer.Touch?.Position.X ?? nowPos;
        if (MathF.Abs(nowPos - end) > checkSpeed)
            type = end < nowPos ? MapMoveType.MMT_MOVERIGHT : MapMoveType.MMT_MOVELEFT;

        switch (type)
        {
            case MapMoveType.MMT_MOVELEFT: GoLeft(); break;
            case MapMoveType.MMT_MOVERIGHT: GoRight(); break;
            case MapMoveType.MMT_NONE: GlideTo(offsetIndex); break;
        }
    }

    public void GoLeft() => GlideTo(Math.Max((int)indexValue.X, offsetIndex - 1));

    public void GoRight() => GlideTo(Math.Min((int)indexValue.Y, offsetIndex + 1));

    public void SetAutoMoveByType(EMapState mapState)
    {
        if (mapState <= EMapState.Right)
            GlideTo((int)mapState);
    }

    /// <summary>Shows a page at once.</summary>
    public void InitMapByIndex(int index)
    {
        offsetIndex = Math.Clamp(index, 0, bgOffsets.Length - 1);
        ShowArrows();
        lobbyBg.Node.LocalPosition = new(bgOffsets[offsetIndex], 0, 0);
    }

    /// <summary>The map can be dragged by all that is on it.</summary>
    protected override void Awake()
    {
        foreach (var place in Node.GetAllBelow<NLobbyMapIcon>(alsoInactive: true))
        {
            place.dragStart.Add(OnDragStart);
            place.dragEnd.Add(OnDragEnd);
        }
    }

    protected override void Update()
    {
        if (touchPos is { } start)
            Follow(start.X);
        else if (type == MapMoveType.MMT_NONE)
            Glide();
    }

    private void GlideTo(int page)
    {
        offsetIndex = page;
        ShowArrows();
        curtime = 0;
        oldPos = (float)lobbyBg.Node.LocalPosition.X;
        targetPos = bgOffsets[page];
        type = MapMoveType.MMT_NONE;
    }

    private void ShowArrows()
    {
        toLeft?.SetActive(offsetIndex > indexValue.X);
        toRight?.SetActive(offsetIndex < indexValue.Y);
    }

    private void Follow(float start)
    {
        nowPos = Pointer.Touch?.Position.X ?? nowPos;
        float way = nowPos - start;
        Place(Math.Clamp(oldPos + way, -checkNum, checkNum));
        type = way < -PageDrag ? MapMoveType.MMT_MOVERIGHT : way > PageDrag ? MapMoveType.MMT_MOVELEFT : MapMoveType.MMT_NONE;
    }

    private void Glide()
    {
        curtime += Time.Delta;
        bool arrived = curtime > movetime;
        Place(arrived ? targetPos : float.Lerp(oldPos, targetPos, curtime / movetime));
        if (arrived)
            type = MapMoveType.MMT_DEFAULT;
    }

    private void Place(float x)
    {
        lobbyBg.Node.LocalPosition = new(x, 0, 0);
        lobbyBg2?.Node.LocalPosition = new Vector3(x * bg2Value, 0, 0) + BackgroundPlace;
    }
}
