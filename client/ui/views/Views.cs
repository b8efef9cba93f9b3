namespace Client.Ui;

/// <summary>
/// The panels on the screen, in whatever scene the player is. What can't be shown there is logged. An answer of the server
/// that means nothing once its scene has gone goes to that scene's container instead, which is then empty.
/// </summary>
public static class Views
{
    private const int Company = 2000;

    /// <summary>Opens a panel over the present one, which stays visible.</summary>
    public static void Over(string panel, NIntent? data = null) => With(panel)?.OverLayerView(panel, data);

    /// <summary>Opens a panel in place of the present one, which comes back later.</summary>
    public static void Replace(string panel, NIntent? data = null) => With(panel)?.ReplaceView(panel, data);

    public static void Back() => Here("the way back")?.BackView();

    /// <summary>Shows a line that goes by itself.</summary>
    public static void Say(string text) => Here(text)?.OpenTips(text);

    public static void Tip(int text) => Say(NManagerLanguage.TextByKeyAndValue(text));

    public static void Tip(string key, params object[] values) => Say(NManagerLanguage.TextByKeyAndValue(key, values));

    /// <summary>Tells what a thing is, beside its picture.</summary>
    public static void Explain(NIntent thing) => Here("an explanation")?.OpenCommonDescTips(thing);

    public static void Ask(string question, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        Here(question)?.CreateInfo(question, type, enter, cancel);

    /// <summary>Asks in the name of the Company.</summary>
    /// <param name="yes">The word on the button.</param>
    public static void Ask(string question, int yes, Callback agreed) => AskTitled(
        question, NManagerLanguage.TextByKeyAndValue(Company), NManagerLanguage.TextByKeyAndValue(yes), EMessageType.EMT_TWOBTN, () => agreed());

    /// <summary>Asks with a title and a word of its own on the button.</summary>
    public static void AskTitled(string question, string title, string yes, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        Here(question)?.CreateCustomInfo(question, title, yes, type, enter, cancel);

    /// <summary>Lets the player choose neither answer.</summary>
    public static void AskOrClose(string question, string yes, string no, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        Here(question)?.CreateInfoWithClose(question, yes, no, type, enter, cancel);

    public static void Warn(string question, EMessageType type, InfoDelegate? enter = null, InfoDelegate? cancel = null) =>
        Here(question)?.CreateWarning(question, type, enter, cancel);

    private static NViewContainerBase? Here(string wish)
    {
        var scene = NViewContainerBase.Instance;
        if (scene is null)
            Log.Warning($"No scene is there to show \"{wish}\".");
        return scene;
    }

    private static NViewContainerBase? With(string panel)
    {
        var scene = Here(panel);
        if (scene is null || scene.Knows(panel))
            return scene;

        Log.Warning($"{scene.GetType().Name} has no panel \"{panel}\".");
        return null;
    }
}
