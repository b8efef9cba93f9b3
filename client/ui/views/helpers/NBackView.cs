/*
 * Takes the player back on a click; without a scene it only logs.
 */
namespace Client.Ui;

public sealed class NBackView : Component
{
    internal void OnClick() => Views.Back();
}
