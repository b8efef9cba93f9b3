using System.Numerics;

namespace Client.Ui;

/// <summary>Lets a drag to the side turn whatever listens in the panel.</summary>
public sealed class NEventDrag : NTreeLeaf
{
    internal void OnDrag(Vector2 delta) => Push("_roate", -delta.X);
}
