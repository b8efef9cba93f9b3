namespace Client.Features;

/// <summary>A road between two forts of the guild war's map, or the way that an army still has to go.</summary>
public sealed class NUIFortRoad : Component
{
    private const float HalfWidth = 14;

    [Authored(Optional = true)] public NUIRenderLine? strip { get; set; }

    /// <summary>As the table of the roads has it.</summary>
    [Authored] public float Length { get; set; }

    public Node? leftPoint { get; private set; }
    public Node? rightPoint { get; private set; }
    public NGuildRoadInfo? roadInfo { get; private set; }

    public Node? GetLeftPoint() => leftPoint;

    public Node? GetRightPoint() => rightPoint;

    public void SetRoadInfo(NGuildRoadInfo info_) => roadInfo = info_;

    public NGuildRoadInfo? GetRoadInfo() => roadInfo;

    public void UpdateRoadMesh(Node a, Node b)
    {
        (leftPoint, rightPoint) = (a, b);
        UpdateRoadMesh();
    }

    public void DrawRoad(Node a, Node b, double depth) => UpdateRoadMesh(a, b);

    /// <summary>An end may have moved.</summary>
    public void UpdateRoadMesh()
    {
        if (leftPoint.Alive() && rightPoint.Alive())
            strip?.DrawLine(Node.ToLocal(leftPoint.Position), Node.ToLocal(rightPoint.Position), HalfWidth);
    }

    public void UpdateRoadMeshWithDepth(double depth) => UpdateRoadMesh();

    /// <summary>Roads lie in the map's own layer and look as their template says, whatever scripts ask for.</summary>
    public static void SetMaterial(object? mat, double offsetdepth)
    {
    }

    public static void SetDepthOffset(double offsetdepth)
    {
    }

    public void SetRoadVisible(bool visible_) => strip?.Node.SetActive(visible_);
}
