namespace Client.Presentation;

/// <summary>Tells what the battle's camera sees, also from a place where it isn't yet.</summary>
public sealed class NCameraFrustum : Component
{
    private float _standardView;

    [Authored] public Camera m_pMainCam { get; set; } = null!;

    public bool CheckViewPort(Double3 bias, Double3 center, TSVector size)
    {
        var eye = m_pMainCam.Node;
        var place = eye.Position;
        eye.Position = place + bias;
        bool seen = false;
        for (int corner = 0; corner < 8 && !seen; corner++)
        {
            var point = m_pMainCam.WorldToViewport(center + new Double3(
                Half(size.x, corner & 1), Half(size.y, corner & 2), Half(size.z, corner & 4)));
            seen = point is { X: >= 0 and <= 1, Y: >= 0 and <= 1 };
        }

        eye.Position = place;
        return seen;
    }

    protected override void Awake() => _standardView = MathF.Tan(float.DegreesToRadians(m_pMainCam.FieldOfView) / 2);

    /// <summary>Narrow windows show the whole width of the field, and more above and below.</summary>
    protected override void Update()
    {
        float taller = Screen.Height / Screen.Width * (Screen.StandardWidth / Screen.StandardHeight);
        m_pMainCam.FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(_standardView * taller));
    }

    private static double Half(FP size, int side) => size.AsDouble() / (side == 0 ? -2 : 2);
}
