/*
 * Fills in a player's name, level, frame and picture and makes the node visible; the one level
 * goes to two labels.
 */
namespace Client.BattleView;

/// <summary>One of the two players of a recorded battle.</summary>
public sealed class NVideoPlayerItem : Component
{
    [Authored] public Picture m_pIcon { get; set; } = null!;
    [Authored] public Sprite m_pFrame { get; set; } = null!;
    [Authored] public Label m_pLV { get; set; } = null!;
    [Authored] public Label m_pTeamLV { get; set; } = null!;
    [Authored] public Label m_pName { get; set; } = null!;

    public void Init(ReplayPlayer player)
    {
        m_pName.Text = player.Name;
        m_pLV.Text = m_pTeamLV.Text = player.Level.AsText();
        m_pFrame.SpriteName = player.Frame;
        // The picture is handed over in a callback, so nothing below may count on it being set.
        NManagerGame.LoadHeroIcon(player.Icon, picture => m_pIcon.Texture = picture);
        Node.SetActive(true);
    }
}
