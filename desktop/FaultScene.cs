namespace Desktop;

/// <summary>Says in the window why the game can't go on; a player seldom sees what it writes elsewhere. The answer ends the program.</summary>
internal static class FaultScene
{
    public static void Open(string fault)
    {
        NGameConfig.InitConfig();
        Task.Run(NGlobal.MLanguage.Preload).Wait();
        var stage = Templates.Create("Frame/Interface")!;
        var views = stage.Add(new NViewContainerBase { _panelParent = stage.Child("middle")! });
        views.CreateError(fault, EMessageType.EMT_ONEBTN, Application.Quit, Application.Quit);
    }
}
