/*
 * Fills a row's head, name, status dot, line and two buttons from one PlayerRow, and keeps it so
 * that OpenPlayer can use its key. Awake has to run before Show, which puts the line back at the X
 * noted there.
 */
namespace Client.Features;

/// <summary>A <see cref="PlayerRow"/> as one sees it. A tap on the player shows more.</summary>
public sealed class PlayerRowView : Component
{
    private PlayerRow? _player;
    private double _besideDot;

    [Authored] public PlayerHeadIcon head { get; set; } = null!;
    [Authored] public Label speaker { get; set; } = null!;
    [Authored] public Sprite online { get; set; } = null!;
    [Authored] public Label line { get; set; } = null!;
    [Authored] public PlayerRowButtonView first { get; set; } = null!;
    [Authored] public PlayerRowButtonView second { get; set; } = null!;

    protected override void Awake() => _besideDot = line.Node.LocalPosition.X;

    public void Show(PlayerRow player)
    {
        _player = player;
        head.SetPlayerHeadIcon(player.Icon, player.Frame, player.Level);
        speaker.Text = player.Name;
        // IsHere has three states: true gives dot_green, false gives dot_off, and null hides the
        // dot, so the line moves to the name's X to close the gap.
        online.Node.SetActive(player.IsHere != null);
        online.SpriteName = player.IsHere == true ? "dot_green" : "dot_off";
        line.Text = player.Line;
        line.Node.LocalPosition = line.Node.LocalPosition with { X = player.IsHere is null ? speaker.Node.LocalPosition.X : _besideDot };
        first.Show(player.First);
        second.Show(player.Second);
    }

    public void OpenPlayer()
    {
        if (_player != null)
            UILuaChatPlayerInfoPanel.Open(_player.Key);
    }
}
