using Server;

namespace Desktop;

/// <summary>Says in the window why the game can't go on; a player seldom sees what it writes elsewhere. The answer ends the program.</summary>
internal static class FaultScene
{
    /// <param name="text">What the fault says itself, for one that the game has no words for.</param>
    public static void Open(Exception fault, string text)
    {
        NGameConfig.InitConfig();
        Task.Run(NGlobal.MLanguage.Preload).Wait();
        var stage = Templates.Create("Frame/Interface")!;
        var views = stage.Add(new NViewContainerBase { _panelParent = stage.Child("middle")! });
        if (fault is PlayersException players)
            text = NManagerLanguage.TextByKeyAndValue($"players_{players.Wrong}", players.Place);
        views.CreateError(text, EMessageType.EMT_ONEBTN, Application.Quit, Application.Quit);
    }
}
