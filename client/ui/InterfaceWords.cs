namespace Client.Ui;

/// <summary>What templates can say once the game is there.</summary>
public static class InterfaceWords
{
    /// <summary>Call it once, before the first template is made.</summary>
    public static void Register()
    {
        Classes.Add(typeof(InterfaceWords).Assembly);
        Classes.Fallback = static address => address.StartsWith("UI/", StringComparison.Ordinal) ? typeof(NViewBase) : null;
        Kinds.Add("table", TableWord.Expand);
        Kinds.Add("rich", new Kind(typeof(UIRichTextLabel)) { Number = nameof(Label.FontSize) });
        Kinds.Shorten("key", nameof(NTreeLeaf.treeEventKey), nameof(NForestLeaf.forestEventKey), "m_eventKey");
        Label.Translate = static key => NGlobal.MLanguage.Text(key);
        ClickSound.Play = static kind => NManagerSoundEffect.Instance?.PlayUsuallySound((UsuallySound)kind);
    }
}
