/*
 * Fills the row from values that the caller has already looked up, except for the face, which is
 * loaded by name.
 */
namespace Client.Ui;

/// <summary>A player in a row: face, frame, level and name.</summary>
public sealed class NActorPlayer : Component
{
    [Authored] public Picture icon { get; set; } = null!;
    [Authored] public Sprite iconquality { get; set; } = null!;
    [Authored] public Label level { get; set; } = null!;
    [Authored] public Label playerName { get; set; } = null!;

    public void SetActorPlayer(string iconname, string qualityname, int lv, string pname)
    {
        // The picture arrives through a callback, so the labels and the frame don't wait for it.
        NManagerGame.LoadHeroIcon(iconname, picture => icon.Texture = picture);
        iconquality.SpriteName = qualityname;
        level.Text = lv.AsText();
        playerName.Text = pname;
    }
}
