namespace Client.Presentation;

/// <summary>Keeps particles that were made for the world as large in a panel, whose units are far smaller.</summary>
public sealed class ParticleDynamicScale : NTreeLeaf
{
    /// <summary>The size of the interface's unit in the world.</summary>
    private const float Unit = 0.002083333f;

    private float _ownScale;

    [Authored] public float psScaleFloat { get; set; } = 1;

    /// <summary>How large particles must be on a node of a panel.</summary>
    /// <param name="scale">The node's own, in the world.</param>
    public static float InPanel(float scale) => FP.FromFloat(scale / Unit).AsFloat();

    protected override void OnStart()
    {
        _ownScale = Node.LocalScale.X;
        Apply();
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        // Particles on this very node have changed its scale, which must not count again.
        psScaleFloat = InPanel((Node.Parent?.Scale.X ?? 1) * _ownScale);
        Apply();
    }

    private void Apply()
    {
        foreach (var system in Node.GetAllBelow<ParticleSystem>())
        {
            system.LocalScaling = true;
            system.Node.LocalScale = new(psScaleFloat);
        }
    }
}
