namespace Client.Ui;

public partial class NViewContainerBase
{
    /// <summary>The event that the player is at home again, and its group.</summary>
    internal const string LobbyEvents = "SystemLobby", HomeEvent = "EventBackToHomePage";

    private Task _successor = Task.CompletedTask;

    /// <summary>A panel is on its way to take the place of the present one.</summary>
    protected bool IsOpening => !_successor.IsCompleted;

    /// <summary>Panels that stay open and are hidden while others cover them.</summary>
    protected virtual IEnumerable<string> LastingViews => [];

    /// <summary>Opens a panel over the present one, which stays visible.</summary>
    public virtual void OverLayerView(string newName, NIntent? data = null) => Forget(RunView(EViewRunMode.EPRM_OverLayer, newName, data));

    /// <summary>Opens a panel in place of the present one, which comes back later.</summary>
    public virtual void ReplaceView(string newName, NIntent? data = null) => Forget(RunView(EViewRunMode.EPRM_Replace, newName, data));

    /// <summary>Opens a panel in place of the present one, which is forgotten.</summary>
    public virtual void TapView(string newName, NIntent? data = null) => Forget(RunView(EViewRunMode.EPRM_Tap, newName, data));

    public virtual void BackView() => Forget(RunView(EViewRunMode.EPRM_Back, "", null));

    public virtual void BackTwoView() => Forget(RunView(EViewRunMode.EPRM_BackTwoView, "", null));

    /// <summary>Goes back and destroys the panel that was left.</summary>
    public virtual void DestroyView() => Forget(RunView(EViewRunMode.EPRM_Destroy, "", null));

    /// <summary>All ways through the panels lead through here. Without anything to load it is done when it returns.</summary>
    public virtual async Task RunView(EViewRunMode runMode, string newName, NIntent? data)
    {
        data ??= new();
        // The present panel stays until the one that takes its place can be seen, and who comes later waits for that.
        while (!_successor.IsCompleted)
            await _successor;
        if (runMode is EViewRunMode.EPRM_Replace or EViewRunMode.EPRM_Tap)
            await (_successor = ViewByName(newName));

        string? top = TopViewName();
        switch (runMode)
        {
            case EViewRunMode.EPRM_Replace or EViewRunMode.EPRM_Tap:
                if (top != null)
                    await CloseViewByName(top, isreplace: runMode == EViewRunMode.EPRM_Replace);
                if (runMode == EViewRunMode.EPRM_Tap)
                    RemoveCurrentViewData();
                break;
            case EViewRunMode.EPRM_OverLayer when top == newName:
                Log.Warning($"RunView Error! View {newName} is runing, pls look it!");
                return;
            case EViewRunMode.EPRM_OverLayer:
                if (top != RootView)
                    Forget(Cover(top));
                break;
            case EViewRunMode.EPRM_Back or EViewRunMode.EPRM_BackTwoView or EViewRunMode.EPRM_Destroy:
                await GoBack(runMode);
                return;
            default:
                return;
        }

        AddCurrentViewData(runMode, newName, data);
        await OpenViewByName(newName, data);
    }

    /// <summary>Closes all panels down to the home page.</summary>
    public virtual async void ReturnHomePage()
    {
        string? name = TopViewName();
        while (name is not (RootView or HomeView or null))
        {
            if (await ViewByName(name) is not { } panel)
                return;

            panel.Alpha = 1;
            Forget(CloseViewByName(name, isreplace: false));
            RemoveCurrentViewData();
            name = TopViewName();
            if (name == RootView)
                return;
        }

        foreach (var lasting in LastingViews)
        {
            if (await ViewByName(lasting) is { } panel)
                panel.Alpha = 1;
        }

        NGlobal.MEventSystem.TriggerEvents(LobbyEvents, HomeEvent);
    }

    /// <summary>Closes all panels down to a certain one and reopens that.</summary>
    public void BackMoreView(string viewName)
    {
        while (TopViewName() is { Length: > 0 } name && name != viewName)
        {
            if (viewName == HomeView || name is RootView or HomeView)
                return;

            Forget(CloseViewByName(name, isreplace: false));
            RemoveCurrentViewData();
        }

        if (TopViewName() == viewName)
            Forget(ReOpenViewByName(viewName, CurrentViewData()!));
    }

    /// <summary>Whether the device's back key is for the panels; with the flag it is swallowed.</summary>
    public virtual bool CanKeyBackPanel(ref bool flag) => false;

    /// <summary>The scripts know what the device's back key may do: two answers, "1" for yes.</summary>
    protected bool ScriptsLetGoBack(ref bool flag)
    {
        if (!LuaScriptMgr.IsStarted
            || LuaScriptMgr.Instance?.CallLuaFunction<string>("CanKeyBackPanel", IsWaitting(), IsMessageOpen(), TopViewName()) is not { Length: > 0 } answer)
            return false;

        var parts = answer.Split(',');
        flag = parts.ElementAtOrDefault(1) == "1";
        return parts[0] == "1";
    }

    private async Task Cover(string? name)
    {
        if (await ViewByName(name) is { } panel)
            panel.OnDisActivePanel();
    }

    private async Task GoBack(EViewRunMode runMode)
    {
        var next = CurrentViewData<NIntent>(NextKey);
        if (TopViewName() is { } name)
        {
            var closing = Task.CompletedTask;
            if (runMode == EViewRunMode.EPRM_BackTwoView)
            {
                RemoveCurrentViewData();
                next = CurrentViewData<NIntent>(NextKey);
                await CloseViewByName(name, isreplace: false);
                if (TopViewName() is { } second)
                    await CloseViewByName(second, isreplace: false);
            }
            else if (runMode == EViewRunMode.EPRM_Destroy)
            {
                closing = DestroyViewByName(name);
            }
            else
            {
                closing = CloseViewByName(name, isreplace: false);
            }

            // A panel that is still being loaded closes later, when others may have opened.
            RemoveCurrentViewData();
            await closing;
        }

        if (next != null)
        {
            await RunView(next.Value<EViewRunMode>(ModeKey), NameOf(next) ?? "", next);
            ViewByNameSyn(NameOf(next) ?? "")?.AskAgain();
        }
        else if (TopViewName() is { } below)
            await ReOpenViewByName(below, CurrentViewData()!);

        if (TopViewName() is not (RootView or HomeView))
            return;

        NGlobal.MEventSystem.TriggerEvents(LobbyEvents, HomeEvent);
        NForestRoot.Broadcast(HomeEvent);
    }
}
