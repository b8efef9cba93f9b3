/*
 * Keeps one portrait's id from loading until the press, which hands it to the scripts only if it
 * differs from the player's current one.
 */
namespace Client.Scene;

/// <summary>A portrait that the player can choose. Dragged, it scrolls its list.</summary>
public sealed class NChangeIconItem : ScrollForwarder
{
    private const int NicePicture = 561;

    private string iconId = "";

    /// <summary>
    /// Stores nothing itself: reads and writes go to the inherited ScrollView.
    /// </summary>
    [Authored(Derived = true, Optional = true)] public ScrollView? m_pUIDragScrollView { get => ScrollView; set => ScrollView = value; }
    [Authored] public Picture icon { get; set; } = null!;

    public void LoadIcon(string iconid)
    {
        // Set before the picture, which comes through a callback, so a press needn't wait for it.
        iconId = iconid;
        if (icon.Texture is null)
            NManagerGame.LoadHeroIcon(iconid, picture => icon.Texture = picture);
    }

    public void BtnChangeIcon()
    {
        var game = NGlobal.MGame;
        if (iconId != game.IconName)
        {
            LuaScriptMgr.Instance?.CallLuaFunction("ProtocolUpdateIconName", iconId, game.IconKuang, true);
            return;
        }

        Views.Back();
        Views.Tip(NicePicture);
    }
}
