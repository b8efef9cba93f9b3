namespace Client.Ui;

/// <summary>A hero's icon that tells which of the player's teams the hero is in.</summary>
public sealed class NActorIconAPVP : NActorIcon
{
    [Authored] public Sprite m_teamPic { get; set; } = null!;
    [Authored] public Label m_teamIndex { get; set; } = null!;

    public void SetSelect(bool isselect, int team)
    {
        m_teamPic.Node.SetActive(isselect);
        m_teamIndex.Node.SetActive(isselect);
        shaderGray?.IsColorGray = isselect;
        if (!isselect)
            return;

        m_teamPic.SpriteName = "";
        m_teamIndex.Text = NManagerLanguage.TextByKeyAndValue("apvp_team", team);
    }
}
