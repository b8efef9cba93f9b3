namespace Client.Ui;

/// <summary>Shows its node only where the publisher has a place for the player's account.</summary>
public sealed class NEventAccountPlatform : Component
{
    protected override void Start() => Node.SetActive(NManagerChannel.Instance.SupportPlatform());
}
