namespace Client.Ui;

public partial class NViewContainerBase
{
    /// <summary>How far apart stacked panels lie, so that there is room for those within them.</summary>
    private const int DepthStep = 100;

    /// <summary>The depth of the topmost stacked panel.</summary>
    private int _viewZorder;

    /// <summary>Opens a panel over all others of its kind. It keeps its place while it is loaded, whatever opens in the meantime.</summary>
    public async Task OpenViewByName(string panelName, NIntent? panelData)
    {
        bool stacked = SettledDepth(panelName) is 0;
        int depth = stacked ? _viewZorder += DepthStep : _viewZorder;
        if (await ViewByName(panelName) is not { } panel)
        {
            _viewZorder -= stacked ? DepthStep : 0;
            return;
        }

        bool isOver = CurrentViewData<EViewRunMode>(ModeKey) == EViewRunMode.EPRM_OverLayer;
        if (isOver && !IsPage(panelName) || panel.Get<Felt>() != null)
            LayOnFelt(panel, Way.ElementAtOrDefault(1));
        panel.Node.SetActive(true);
        panel.StartingRQueue(panel.defaultDepth == 0 ? depth : panel.defaultDepth);
        panel.OpenPanel(panelData);
    }

    /// <param name="isreplace">Its place in the stack stays taken, because it will come back.</param>
    public async Task CloseViewByName(string panelName, bool isreplace)
    {
        if (await ViewByName(panelName) is not { } panel)
            return;

        Loop.Current.Guard(static p => p.ClosePanel(), panel);
        panel.Node.SetActive(false);
        if (panel.defaultDepth != 0 || isreplace)
            return;

        _viewZorder -= DepthStep;
        panel.StartingRQueue(_viewZorder);
    }

    /// <summary>Brings back a panel that others have covered.</summary>
    public async Task ReOpenViewByName(string panelName, NIntent panelData)
    {
        if (await ViewByName(panelName) is not { } panel)
            return;

        panel.StartingRQueue(_viewZorder);
        panel.Alpha = 1;
        panel.ReopenPanel(panelData);
    }

    /// <summary>Closes a panel and forgets its content; the next time it is loaded afresh.</summary>
    public async Task DestroyViewByName(string panelName)
    {
        if (await ViewByName(panelName) is not { } panel || !_viewMap.Remove(panelName))
            return;

        Loop.Current.Guard(static p => p.ClosePanel(), panel);
        panel.Node.Destroy();
        _viewZorder -= DepthStep;
    }

    /// <summary>Lifts a panel over the top one, or sinks it below and makes it invisible.</summary>
    /// <param name="covered">So many of the topmost panels lie over it.</param>
    public async Task ChangeViewDepth(string panelName, int adddepth, int covered = 0)
    {
        if (adddepth > DepthStep)
        {
            Log.Error($"ChangeViewDepth error adddepth : {adddepth}");
            return;
        }

        if (await ViewByName(panelName) is not { } panel)
            return;

        panel.StartingRQueue(_viewZorder - covered * DepthStep + adddepth);
        panel.Alpha = adddepth > 0 ? 1 : 0;
    }

    /// <summary>The panel that ran last.</summary>
    public Task<NViewBase?> CurrentView() => ViewByName(TopViewName());

    /// <summary>Lets a panel look like the page that it was opened from, unless its felt has a colour.</summary>
    internal void LayOnFelt(NViewBase panel, string? page) =>
        panel.Node.GetOrAdd<Felt>().Beneath = (ViewByNameSyn(page ?? "")?.Node ?? Node).GetAbove<Felt>()?.Shown ?? "";

    /// <summary>Whether a panel is a page by itself, also when it is opened over another.</summary>
    protected virtual bool IsPage(string panel) => false;

    public async void RefreshCurrentView() => (await CurrentView())?.RefreshPanel();
}
