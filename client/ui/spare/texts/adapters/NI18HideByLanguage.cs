/*
 * Switches its node off when the current language is listed.
 */
namespace Client.Ui;

public sealed class NI18HideByLanguage : NI18ByLanguage
{
    protected override void Awake()
    {
        if (Place() >= 0)
            Node.SetActive(false);
    }
}
