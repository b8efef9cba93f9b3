/*
 * Fills a head icon from names and numbers: both public methods share one path for picture, frame
 * and level and differ in the loader they hand to it, and only the player's also writes the VIP
 * label.
 */
namespace Client.Ui;

/// <summary>The face of a player or the sign of a guild, with frame and level.</summary>
public sealed class PlayerHeadIcon : Component
{
    public const int NoVip = -1;

    [Authored] public Picture playerIcon { get; set; } = null!;
    [Authored] public Sprite iconKuang { get; set; } = null!;
    [Authored(Optional = true)] public Label? m_levelLabel { get; set; }
    [Authored(Optional = true)] public Label? vipLvLabel { get; set; }

    /// <param name="KuangName">The frame's sprite.</param>
    /// <param name="level">0 shows none.</param>
    public void SetPlayerHeadIcon(string iconName, string KuangName, int level, int vipLv = NoVip)
    {
        ShowPicture(iconName, NManagerGame.LoadHeroIcon);
        ShowRest(KuangName, level);
        // Only -1 leaves the label blank; a VIP level of 0 is written as a number.
        vipLvLabel?.Text = vipLv == NoVip ? "" : vipLv.AsText();
    }

    public void SetGuildIcon(string iconName, string KuangName, int level)
    {
        ShowPicture(iconName, NManagerGame.LoadStuffIcon);
        ShowRest(KuangName, level);
    }

    private void ShowPicture(string name, Action<string, Callback<Texture?>> load)
    {
        // An empty name clears the picture without a load; otherwise the old texture stays until
        // the loader calls back.
        if (name.Length > 0)
            load(name, picture => playerIcon.Texture = picture);
        else
            playerIcon.Texture = null;
    }

    private void ShowRest(string frame, int level)
    {
        iconKuang.SpriteName = frame;
        m_levelLabel?.Node.SetActive(level != 0);
        m_levelLabel?.Text = level.AsText();
    }
}
