/*
 * Keeps the loop's cameras sorted and draws each of them once in the draw phase. Everything below
 * one camera goes through a single DrawList, which is filled anew for each. A camera with effects
 * draws into one of two pictures held here, and the effects pass the result between these until
 * the last writes to the camera's target. The two pictures are shared by all cameras, so their
 * contents count only during one camera's turn.
 */
namespace Engine;

/// <summary>Lets all cameras of a loop draw in their order, once a frame.</summary>
internal sealed class Cameras
{
    private readonly DrawList _list = new();
    private readonly Texture?[] _between = new Texture?[2];

    public Cameras() => Loop.Current.Every(Phase.Draw, Draw);

    public float Width { get; set; } = Screen.StandardWidth;
    public float Height { get; set; } = Screen.StandardHeight;

    /// <summary>The same area in pixels.</summary>
    public (int Width, int Height) Pixels { get; set; } = ((int)Screen.StandardWidth, (int)Screen.StandardHeight);

    public ICanvas? Canvas { get; set; }

    public double WholeUntil { get; set; }

    /// <summary>Running cameras, those with targets first, then by order.</summary>
    public List<Camera> All { get; } = [];

    public Camera? Main => All.Find(c => c.Target is null);

    public void Add(Camera camera)
    {
        // False sorts before true, so cameras with a target come first. Inserting before the first
        // greater one leaves equals in the order they were added.
        int at = All.FindIndex(c => Compare(c, camera) > 0);
        All.Insert(at < 0 ? All.Count : at, camera);
    }

    public void Reorder(Camera camera)
    {
        // A camera that isn't in the list stays out of it.
        if (All.Remove(camera))
            Add(camera);
    }

    public void Draw(Camera camera)
    {
        if (Canvas is null)
            return;

        var effects = camera.Effects;
        camera.Surface = effects.Count > 0 ? Between(camera, 0) : camera.Target;
        _list.Collect(camera);
        _list.Draw(Canvas, camera);
        for (int i = 0; i < effects.Count; i++)
        {
            // With three effects the pictures go 0 to 1, 1 to 0, then 0 to the target, so no
            // effect reads the picture it writes.
            var target = i == effects.Count - 1 ? camera.Target : Between(camera, (i + 1) % 2);
            effects[i].Apply(Canvas, Between(camera, i % 2), target);
        }
    }

    private static int Compare(Camera a, Camera b) =>
        (a.Target is null).CompareTo(b.Target is null) is var byTarget and not 0 ? byTarget : a.Order.CompareTo(b.Order);

    /// <summary>A picture of the camera's size for what isn't finished.</summary>
    private Texture Between(Camera camera, int index)
    {
        var (width, height) = camera.Target is { } target ? (target.Width, target.Height) : Pixels;
        if (_between[index] is { } known && (known.Width, known.Height) == (width, height))
            return known;

        _between[index]?.Unload();
        return _between[index] = Texture.Target("between", width, height);
    }

    private void Draw()
    {
        // Counting by index lets the list change during drawing, where foreach would throw.
        for (int i = 0; i < All.Count; i++)
            Draw(All[i]);
    }
}
