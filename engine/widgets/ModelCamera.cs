namespace Engine;

/// <summary>
/// Shows models on a picture of the interface. It sees what hangs below its node's parent, the stage, and nobody else does.
/// </summary>
public sealed class ModelCamera : Component
{
    /// <summary>It draws so many pixels for each that is seen, across and down: that smooths the edges. Still more would be left out again.</summary>
    private const int Density = 2;

    /// <summary>A panel that swings in goes on with the picture that it has.</summary>
    private const float Tolerance = 0.2f;

    private float _density;

    /// <summary>The size of the picture in interface units.</summary>
    [Authored] public int Width { get; set; } = 640;
    [Authored] public int Height { get; set; } = 640;

    [Authored(Optional = true)] public Picture? Picture { get; set; }

    /// <summary>How large a unit of the picture is in the window.</summary>
    private float PixelsPerUnit => Picture is null
        ? 1 : Math.Clamp(Picture.Node.Scale.X * Screen.StandardHeight / 2 * Screen.Pixels.Width / Screen.Width, 0.25f, 2);

    protected internal override void Awake()
    {
        Node.GetOrAdd<Camera>().Background = Color.Clear;
        Fit();
        Get<Camera>()!.Stage = Node.Parent;
    }

    protected internal override void LateUpdate() => Fit();

    protected internal override void OnDestroy()
    {
        var camera = Get<Camera>();
        camera?.Stage = null;
        camera?.Target?.Unload();
    }

    private void Fit()
    {
        float density = Density * PixelsPerUnit;
        if (Math.Abs(density - _density) <= Tolerance * _density)
            return;

        _density = density;
        var camera = Get<Camera>()!;
        camera.Target?.Unload();
        camera.Target = Texture.Target(Node.Name, (int)MathF.Round(Width * density), (int)MathF.Round(Height * density));
        Picture?.Texture = camera.Target;
    }
}
