using System.Numerics;

namespace Client.Ui;

public partial class NViewContainerBase
{
    private const string CloneMark = "(Clone)";

    /// <summary>Lets the player see a panel without a template, and leave it.</summary>
    private const string SkeletonFrame = "Frame/Skeleton";

    private readonly Dictionary<string, NViewBase> _viewMap = [];
    private readonly Dictionary<string, PanelInfo> _viewPathMap = [];
    private readonly Dictionary<string, Task<NViewBase?>> _loading = [];

    /// <summary>Lets a panel be loaded when it is first asked for. The first registration of a name counts.</summary>
    public void RegisterViewBaseByPerfabPath(string name, string path, Vector3 initPos = default, int settled_depth = 0, EViewAnchorSide side = EViewAnchorSide.EAS_CENTER) =>
        _viewPathMap.TryAdd(name, new(name, path, settled_depth, initPos, side));

    /// <summary>Loads a panel now and keeps it hidden.</summary>
    public Task<NViewBase?> RegisterViewBaseByPerfabPath(string name, Vector3 local_pos, int settled_depth, EViewAnchorSide side = EViewAnchorSide.EAS_CENTER)
    {
        string panel = name[(name.LastIndexOf('/') + 1)..];
        return Expect(panel, Make());

        async Task<NViewBase?> Make()
        {
            var made = (await NManagerAssets.CreatObject(name)).KeptIf(this.Alive());
            _loading.Remove(panel);
            return made is null ? null : RegisterViewBaseByPerfabPath(made, local_pos, settled_depth, side);
        }
    }

    /// <summary>Takes in a panel that exists already, and hides it.</summary>
    public NViewBase? RegisterViewBaseByPerfabPath(Node obj, Vector3 local_pos, int settled_depth, EViewAnchorSide side = EViewAnchorSide.EAS_CENTER)
    {
        int clone = obj.Name.IndexOf(CloneMark, StringComparison.Ordinal);
        if (clone >= 0)
            obj.Name = obj.Name[..clone];

        var panel = obj.Get<NViewBase>();
        if (panel != null)
            RegisterViewBase(panel, local_pos, settled_depth, side);
        obj.SetActive(false);
        return panel;
    }

    /// <param name="settled_depth">The depth that the panel always has; 0 for one that is stacked over those open before it.</param>
    public void RegisterViewBase(NViewBase panel, Vector3 local_pos, int settled_depth, EViewAnchorSide anchorside = EViewAnchorSide.EAS_CENTER)
    {
        if (!_viewMap.TryAdd(panel.Node.Name, panel))
        {
            Log.Warning($"this View {panel.Node.Name} has loaded!");
            return;
        }

        panel.defaultDepth = settled_depth;
        if (panel.Get<Panel>() is { } layer)
            (layer.StartingRenderQueue, layer.Depth) = (settled_depth, settled_depth);

        var parent = anchorside switch
        {
            EViewAnchorSide.EAS_TOP => _panelTopParent,
            EViewAnchorSide.EAS_BOTTOM => _panelBottomParent,
            _ => null,
        };
        panel.Node.SetParent(parent ?? _panelParent, keepWorld: false);
        panel.Node.LocalPosition = local_pos;
        panel.Node.LocalScale = Vector3.One;
    }

    /// <summary>The panel, loaded first if need be.</summary>
    public Task<NViewBase?> ViewByName(string? name)
    {
        if (name != null)
        {
            if (_viewMap.TryGetValue(name, out var panel))
                return Task.FromResult<NViewBase?>(panel);
            if (_loading.TryGetValue(name, out var load))
                return load;
            if (_viewPathMap.TryGetValue(name, out var info))
                return Expect(name, Make(info));
        }

        if (name != HomeView)
            Log.Warning($"have no panel! name = {name}");
        return Task.FromResult<NViewBase?>(null);
    }

    /// <summary>The panel if it is loaded.</summary>
    public NViewBase? ViewByNameSyn(string name) => _viewMap.GetValueOrDefault(name);

    public bool IsRegisterView(string name) => _viewMap.ContainsKey(name);

    /// <summary>Whether a name stands for a panel of this scene, be it a skeleton.</summary>
    public bool Knows(string name) => _viewMap.ContainsKey(name) || _loading.ContainsKey(name) || _viewPathMap.ContainsKey(name);

    /// <summary>Whether a name stands for a panel with a template. Others open as skeletons.</summary>
    public bool HasView(string name) =>
        _viewMap.ContainsKey(name) || _loading.ContainsKey(name) || _viewPathMap.TryGetValue(name, out var info) && Templates.Exist(info.panelpath);

    /// <summary>Null for a name that stands for nothing.</summary>
    private int? SettledDepth(string name) =>
        _viewMap.TryGetValue(name, out var panel) ? panel.defaultDepth : _viewPathMap.TryGetValue(name, out var info) ? info.depth : null;

    /// <summary>Whoever asks for a panel that is being loaded gets the same one.</summary>
    private Task<NViewBase?> Expect(string name, Task<NViewBase?> load)
    {
        if (!load.IsCompleted)
            _loading[name] = load;
        return load;
    }

    private async Task<NViewBase?> Make(PanelInfo info)
    {
        bool drawn = Templates.Exist(info.panelpath);
        Node? node;
        // Until it shows, a tap would do once more what has called it, and that may cost something.
        using (new TouchLock())
            node = drawn ? await NManagerAssets.CreatObject(info.panelpath) : Templates.Create(info.panelpath);

        _loading.Remove(info.panelname);
        if (node is null || node.KeptIf(this.Alive()) is null)
            return null;

        node.Name = info.panelname;
        if (node.Get<NViewBase>() is not { } panel)
        {
            Log.Error($"{info.panelpath} has no panel");
            node.Destroy();
            return null;
        }

        if (!drawn)
            Templates.Create(SkeletonFrame, node);
        RegisterViewBase(panel, info.panelpos, info.depth, info.side);
        return ViewByNameSyn(info.panelname);
    }
}
