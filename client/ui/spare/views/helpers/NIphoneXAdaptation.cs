using System.Numerics;

namespace Client.Ui;

/// <summary>Marks what some devices' screens cut into; here nothing has to move, whatever templates say of the way.</summary>
public sealed class NIphoneXAdaptation : Component
{
    [Authored] public Vector3 movePos { get; set; }
    [Authored(Optional = true)] public Node? moveObject { get; set; }
    [Authored] public Vector3 offsetPos { get; set; }
    [Authored] public float offsetAnchor { get; set; }

    public void Initialize()
    {
    }
}
