using Client.Scene;
using Client.Ui;
using Engine;

namespace Trials;

/// <summary>Where a walk has been. As a text, it is the last panels.</summary>
internal sealed class Trail
{
    private const int Told = 6;

    private readonly Queue<string> _last = [];
    private readonly HashSet<string> _seen = [];

    public int Panels => _seen.Count;

    public IEnumerable<string> NeverSeen =>
        LobbyPanels.All.Where(static panel => Templates.Exist(panel.Address)).Select(static panel => panel.Name).Except(_seen);

    /// <summary>Looks at what is on the screen.</summary>
    public void Note()
    {
        var views = NViewContainerBase.Instance;
        string top = views?.TopViewName() ?? "none";
        if (_last.LastOrDefault() != top)
            _last.Enqueue(top);
        if (_last.Count > Told)
            _last.Dequeue();
        _seen.UnionWith(LobbyPanels.All.Select(static panel => panel.Name).Where(name => views?.ViewByNameSyn(name)?.Node.ActiveInHierarchy == true));
    }

    public override string ToString() => string.Join(" > ", _last);
}
