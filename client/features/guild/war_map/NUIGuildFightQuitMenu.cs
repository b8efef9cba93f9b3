namespace Client.Features;

/// <summary>Asks whether the player really wants to leave the war.</summary>
public sealed class NUIGuildFightQuitMenu : Component
{
    public void SetVisible(bool enable_) => Node.SetActive(enable_);

    public void OnCancel() => SetVisible(false);

    public void OnQuitGuildFight() => NGlobal.MScene.OpenLobbyScene();
}
