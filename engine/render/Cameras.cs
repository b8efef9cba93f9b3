namespace Engine;

/// <summary>Lets all cameras of a loop draw in their order, once a frame.</summary>
internal sealed class Cameras
{
    private readonly DrawList _list = new();

    public Cameras() => Loop.Current.Every(Phase.Draw, Draw);

    public float Width { get; set; } = Screen.StandardWidth;
    public float Height { get; set; } = Screen.StandardHeight;
    public ICanvas? Canvas { get; set; }

    /// <summary>Running cameras, those with targets first, then by order.</summary>
    public List<Camera> All { get; } = [];

    public Camera? Main => All.Find(c => c.Target is null);

    public void Add(Camera camera)
    {
        int at = All.FindIndex(c => Compare(c, camera) > 0);
        All.Insert(at < 0 ? All.Count : at, camera);
    }

    public void Reorder(Camera camera)
    {
        if (All.Remove(camera))
            Add(camera);
    }

    public void Draw(Camera camera)
    {
        if (Canvas is null)
            return;

        camera.Surface = camera.Target;
        _list.Collect(camera);
        _list.Draw(Canvas, camera);
    }

    private static int Compare(Camera a, Camera b) =>
        (a.Target is null).CompareTo(b.Target is null) is var byTarget and not 0 ? byTarget : a.Order.CompareTo(b.Order);

    private void Draw()
    {
        for (int i = 0; i < All.Count; i++)
            Draw(All[i]);
    }
}
