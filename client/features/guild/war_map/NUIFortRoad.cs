namespace Client.Features;

/// <summary>A road between two forts of the guild war's map. What one sees of it lies below its node.</summary>
public sealed class NUIFortRoad : Component
{
    [Authored] public float Length { get; set; }

    public Node? leftPoint { get; private set; }
    public Node? rightPoint { get; private set; }
    public NGuildRoadInfo? roadInfo { get; private set; }

    public Node? GetLeftPoint() => leftPoint;

    public Node? GetRightPoint() => rightPoint;

    public void SetRoadInfo(NGuildRoadInfo info_) => roadInfo = info_;

    public NGuildRoadInfo? GetRoadInfo() => roadInfo;

    public void UpdateRoadMesh(Node a, Node b) => (leftPoint, rightPoint) = (a, b);

    public void SetRoadVisible(bool visible_)
    {
        foreach (var widget in Node.GetAllBelow<Widget>(alsoInactive: true))
            widget.Enabled = visible_;
    }
}
