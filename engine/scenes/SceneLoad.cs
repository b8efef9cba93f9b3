namespace Engine;

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad
{
    /// <summary>Takes about two milliseconds.</summary>
    private const int NodesPerFrame = 400;

    private readonly string _address;
    private readonly SceneMode _mode;
    private NodeCopy? _copy;

    internal SceneLoad(string name, string address, SceneMode mode, int priority) => (Name, _address, _mode, Priority) = (name, address, mode, priority);

    public string Name { get; }
    public int Priority { get; }

    /// <summary>From 0 to 1, where all is made.</summary>
    public float Progress => _copy?.Progress ?? 0;

    /// <summary>Keeps the finished scene waiting.</summary>
    public bool Hold { get; set; }

    /// <summary>The scene is there, or can't be made.</summary>
    public bool Done { get; private set; }

    /// <summary>Told once, when the load is <see cref="Done"/>.</summary>
    public event Action<SceneLoad>? Completed;

    internal void TellCompleted() => Completed?.Invoke(this);

    internal void Advance()
    {
        if (_copy is null && Loop.Current.Part<TemplateStore>().Get(_address) is { } template)
            _copy = new(template);

        if (_copy is null)
        {
            Done = true;
        }
        else if (_copy.Continue(NodesPerFrame) && !Hold)
        {
            Done = true;
            if (_mode == SceneMode.Single)
                Loop.Current.Scenes.Replace(Name, _copy.Top);
            else
                _copy.Top.SetParent(Loop.Current.Scenes.Current, keepWorld: false);
        }
    }
}
