/*
 * Moves its node to the authored local x and y in the matching edition, with z at 0.
 */
namespace Client.Ui;

public sealed class NI18PositionByClientType : NI18ByClientType
{
    [Authored] public float PositionX { get; set; }
    [Authored] public float PositionY { get; set; }

    protected override void Adapt() => Node.LocalPosition = new(PositionX, PositionY, 0);
}
