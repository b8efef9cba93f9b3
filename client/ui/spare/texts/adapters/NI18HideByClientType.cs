/*
 * Switches its node off when the client's edition equals EClientType.
 */
namespace Client.Ui;

public sealed class NI18HideByClientType : NI18ByClientType
{
    protected override void Adapt() => Node.SetActive(false);
}
