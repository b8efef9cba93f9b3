/*
 * Opens the panel for selling by its name through the inherited Open.
 */
namespace Client.Features;

public sealed class NEventShowSlod : BagButton
{
    public void ShowSlodPanel() => Open("UISoldPanel");
}
