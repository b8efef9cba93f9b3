/*
 * Opens the compose panel by its name through the inherited Open.
 */
namespace Client.Features;

public sealed class NEventShowCompose : BagButton
{
    public void ShowComposePanel() => Open("UIComposePanel");
}
