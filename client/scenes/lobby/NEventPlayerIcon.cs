namespace Client.Scene;

/// <summary>Shows the player's face, whose picture the value names. A point reminds guests to take an account, where there are any.</summary>
public class NEventPlayerIcon : NTreeLeaf
{
    private string m_name = "";

    [Authored] public Picture playerIcon { get; set; } = null!;
    [Authored(Optional = true)] public Node? point { get; set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        ShowIcon(data as string ?? "");
        point?.SetActive(NGlobal.GuestLogin && NFacebook.Service.IsInitialized);
    }

    private void ShowIcon(string icon)
    {
        if (icon == m_name)
            return;

        var game = NGlobal.MGame;
        if (m_name.Length > 0)
            game.SaveLastLogin(game.ZoneID.AsText(), icon, game.playerInfo.Level.AsText());
        m_name = icon;
        NManagerGame.LoadHeroIcon(icon, picture => playerIcon.Texture = picture);
    }
}
