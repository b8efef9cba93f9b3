namespace Client.Core;

/// <summary>The root of the client: it stays when scenes change, and its slots hold every manager and table.</summary>
public sealed partial class NGlobal : Component
{
    public static NGlobal? Instance { get; private set; }

    protected override void Awake() => Instance = this;
}
