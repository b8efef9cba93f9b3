/*
 * Moves a node in a straight line, in its parent's space or the world's, from where it is once the
 * delay is over.
 */
namespace Engine;

internal sealed class PlaceMotion(Node node, Double3 goal, float seconds, bool local) : Motion(node, seconds)
{
    private Double3 _from;

    protected override void Begin() => _from = local ? Node.LocalPosition : Node.Position;

    protected override void Show(float part)
    {
        var place = Double3.Lerp(_from, goal, part);
        if (local)
            Node.LocalPosition = place;
        else
            Node.Position = place;
    }
}
