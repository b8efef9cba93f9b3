namespace Client.Features;

/// <summary>A skill in short: its sign, its name and what it does.</summary>
public sealed class SkillNote : Component
{
    [Authored] public Picture icon { get; set; } = null!;
    [Authored] public Label title { get; set; } = null!;
    [Authored] public Label words { get; set; } = null!;

    /// <param name="id">Its row; without one nothing is shown.</param>
    public void Show(int id)
    {
        var skill = NGlobal.SkillInfoList[id];
        Node.SetActive(skill != null);
        if (skill is null)
            return;

        NManagerGame.LoadSkillIcon(skill.UI, picture => icon.Texture = picture);
        title.Text = NManagerLanguage.TextByKeyAndValue(skill.NameID);
        words.Text = NManagerLanguage.TextByKeyAndValue(skill.IntroduceID);
    }
}
