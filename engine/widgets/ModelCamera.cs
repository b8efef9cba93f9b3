namespace Engine;

/// <summary>
/// Shows models on a picture of the interface. It sees what hangs below its node's parent, the stage, and nobody else does.
/// </summary>
public sealed class ModelCamera : Component
{
    /// <summary>So many pixels for each interface unit.</summary>
    private const int Density = 2;

    /// <summary>The size of the picture in interface units.</summary>
    [Authored] public int Width { get; set; } = 640;
    [Authored] public int Height { get; set; } = 640;

    [Authored(Optional = true)] public Picture? Picture { get; set; }

    protected internal override void Awake()
    {
        var camera = Node.GetOrAdd<Camera>();
        camera.Target = Texture.Target(Node.Name, Width * Density, Height * Density);
        camera.Background = Color.Clear;
        camera.Stage = Node.Parent;
        Picture?.Texture = camera.Target;
    }

    protected internal override void OnDestroy()
    {
        var camera = Get<Camera>();
        camera?.Stage = null;
        camera?.Target?.Unload();
    }
}
