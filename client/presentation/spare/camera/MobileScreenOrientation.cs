using System.Numerics;

namespace Client.Presentation;

/// <summary>Lets the layers of a background shift against each other when the device is tilted.</summary>
public sealed class MobileScreenOrientation : Component
{
    private Vector3? _rest;
    private bool _paused;

    [Authored] public float horizontalSpeed1 { get; set; } = 10;
    [Authored] public float horizontalSpeed2 { get; set; } = 10;
    [Authored] public float horizontalSpeed3 { get; set; } = 10;
    [Authored] public float verticalSpeed1 { get; set; }
    [Authored] public float verticalSpeed2 { get; set; }
    [Authored] public float verticalSpeed3 { get; set; } = 10;

    /// <summary>The layers that move; what lies behind them stays.</summary>
    [Authored] public Node panel2 { get; set; } = null!;
    [Authored] public Node panel3 { get; set; } = null!;
    [Authored] public Node panel4 { get; set; } = null!;

    protected override void OnApplicationPause(bool paused) => _paused = paused;

    protected override void Update()
    {
        if (_paused || Gyroscope.Attitude is not { } held)
            return;

        // The first reading that says something is how the player likes to hold the device.
        if (_rest is not { } rest)
        {
            _rest = held == Vector3.Zero ? null : held;
            return;
        }

        float x = Sine(held.Y) - Sine(rest.Y), y = Sine(rest.X) - Sine(held.X);
        panel2.LocalPosition = new Vector3(x * horizontalSpeed1, y * verticalSpeed1, 0);
        panel3.LocalPosition = new Vector3(x * horizontalSpeed2, y * verticalSpeed2, 0);
        panel4.LocalPosition = new Vector3(x * horizontalSpeed3, y * verticalSpeed3, 0);
    }

    private static float Sine(float degrees) => MathF.Sin(float.DegreesToRadians(degrees));
}
