namespace Client.Ui;

/// <summary>Buttons that are grey as long as a tap would only tell what is missing.</summary>
public static class ButtonLook
{
    private const string NotYet = "btn_off";

    /// <param name="look">The picture of the button that works.</param>
    public static void ShowReady(this Button button, bool ready, string look = "btn_primary") => button.NormalSprite = ready ? look : NotYet;
}
