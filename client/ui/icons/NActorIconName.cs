namespace Client.Ui;

/// <summary>Who speaks in the tutorial: a portrait and a name.</summary>
public sealed class NActorIconName : Component
{
    [Authored] public Picture m_icon { get; set; } = null!;
    [Authored] public Label m_name { get; set; } = null!;

    public void Event(int actorId)
    {
        if (((NActorInfo?)NGlobal.HeroInfoList[actorId] ?? NGlobal.MonsterInfoList[actorId]) is not { } actor)
            return;

        m_name.Text = actor.Name;
        // The frame isn't seen without its picture. Whether anybody speaks at all is for the tutorial to say.
        ShowParts(false);
        NManagerGame.LoadGuideHeroIcon(actor.UIIcon, picture =>
        {
            m_icon.Texture = picture;
            ShowParts(true);
        });
    }

    private void ShowParts(bool shown)
    {
        foreach (var part in Node.Children)
            part.SetActive(shown);
    }
}
