using System.Numerics;

namespace Client.Features;

/// <summary>The ground of the guild war's map: a finger on it moves the map.</summary>
public sealed class NUIGuildMapMove : Component
{
    [Authored] public Node topLeftAnchor { get; set; } = null!;
    [Authored] public Node bottomRightAnchor { get; set; } = null!;

    private NUIGuildMap? guildMap => field ??= Node.GetAbove<NUIGuildMap>();

    private Node Map => Node.Parent!.Parent!;

    public void OnDragStart() => guildMap?.HideButtons();

    public void OnClick() => guildMap?.HideButtons();

    public void OnDrag(Vector2 delta)
    {
        var scale = Map.Parent!.Scale;
        MoveBy(MapEdges.Allowed(new(delta.X * scale.X, delta.Y * scale.Y, 0), topLeftAnchor, bottomRightAnchor));
    }

    /// <summary>Brings a point of the map to the middle of the screen at once.</summary>
    public void CenterToPosition(Double3 center) => MoveBy(MapEdges.Offset(center, topLeftAnchor, bottomRightAnchor));

    public void CenterFortPosition(NGuildFightFortItem fort) => CenterToPosition(fort.Node.Position);

    /// <summary>The ring of orders stays at its fort.</summary>
    private void MoveBy(Double3 step)
    {
        Map.Position += step;
        guildMap?.popButtonPanel.Position += step;
    }
}
