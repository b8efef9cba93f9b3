namespace Engine;

/// <summary>
/// The visible area in interface units, whatever the window's size; touches and camera conversions use the same units, y up.
/// </summary>
public static class Screen
{
    public const float StandardWidth = 640;
    public const float StandardHeight = 960;

    /// <summary>A panel has come in by then, with all that belongs to it.</summary>
    private const double Opening = 0.25;

    private static Cameras Cameras => Loop.Current.Part<Cameras>();

    public static float Width => Cameras.Width;
    public static float Height => Cameras.Height;

    /// <summary>The same area as the device counts it.</summary>
    public static (int Width, int Height) Pixels => Cameras.Pixels;

    /// <summary>Where all cameras draw once a frame; null draws nothing.</summary>
    public static ICanvas? Canvas
    {
        get => Cameras.Canvas;
        set => Cameras.Canvas = value;
    }

    /// <summary>Whether the present picture stays until the next one has a texture.</summary>
    /// <param name="wanted">When that was first to be drawn.</param>
    public static bool Awaits(double wanted) => wanted < Cameras.WholeUntil;

    /// <summary>Call it when much that is new comes into sight at once: the present picture stays until all that this wants at first is there.</summary>
    public static void ShowWhole()
    {
        // Not longer for more that comes meanwhile, or quick taps would seem to do nothing.
        if (Time.Unscaled >= Cameras.WholeUntil)
            Cameras.WholeUntil = Time.Unscaled + Opening;
    }

    /// <summary>Takes the shape of a window: narrow ones show more above and below, wide ones leave bars at the sides.</summary>
    public static void Fit(float windowWidth, float windowHeight)
    {
        float shape = Math.Min(windowWidth / Math.Max(1, windowHeight), StandardWidth / StandardHeight);
        Cameras.Width = StandardWidth;
        Cameras.Height = StandardWidth / Math.Max(0.1f, shape);
        Cameras.Pixels = ((int)(windowHeight * shape), (int)windowHeight);
    }
}
