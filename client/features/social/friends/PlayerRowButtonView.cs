/*
 * Draws one button of a player row from a PlayerRowButton and keeps that record, so that a press
 * runs the callback of whatever was shown last. Null hides the whole node; a record without a
 * callback stays in view, but pressing it does nothing.
 */
namespace Client.Features;

public sealed class PlayerRowButtonView : Component
{
    private PlayerRowButton? _button;

    [Authored] public Button back { get; set; } = null!;
    [Authored] public Sprite icon { get; set; } = null!;
    [Authored] public Label word { get; set; } = null!;
    [Authored] public Node point { get; set; } = null!;

    public void Show(PlayerRowButton? button)
    {
        _button = button;
        Node.SetActive(button != null);
        if (button is null)
            return;

        back.ShowReady(button.Pressed != null, button.Look);
        icon.Node.SetActive(button.Icon.Length > 0);
        icon.SpriteName = button.Icon;
        word.Text = NManagerLanguage.TextByKeyAndValue(button.Word);
        // The word makes room for the picture before it.
        word.Node.LocalPosition = word.Node.LocalPosition with { X = button.Icon.Length > 0 ? 17 : 0 };
        point.SetActive(button.Marked);
    }

    public void Press() => _button?.Pressed?.Invoke();
}
