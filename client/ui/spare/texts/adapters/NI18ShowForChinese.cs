/*
 * Switches its node off unless the language is Chinese; an inactive node stays inactive.
 */
namespace Client.Ui;

public sealed class NI18ShowForChinese : Component
{
    protected override void Awake() => Node.SetActive(Node.ActiveSelf && NGameConfig.Language == ESystemLanguage.Chinese);
}
