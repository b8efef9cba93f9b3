/*
 * Draws one weapon of a hero as a slot: icon, quality, rank, stars and a point when something can
 * be raised. It keeps no state of its own; the weapon page calls Show for each slot on every
 * redraw and handles the clicks.
 */
namespace Client.Features;

/// <summary>One of a hero's weapons, to choose it by.</summary>
public sealed class WeaponSlot : Component
{
    [Authored] public Picture icon { get; set; } = null!;
    [Authored] public Sprite quality { get; set; } = null!;
    [Authored] public Node chosen { get; set; } = null!;
    [Authored] public Label rank { get; set; } = null!;
    [Authored] public Node[] stars { get; set; } = [];
    [Authored] public Node point { get; set; } = null!;

    public void Show(int hero, WeaponType type, bool isChosen)
    {
        var weapons = NGlobal.MGame.WeaponPackage;
        // A weapon the hero lacks hides the whole slot, and the rest is skipped.
        Node.SetActive(weapons.GetInfoByActorIdAndType(hero, type) != null);
        if (weapons.GetInfoByActorIdAndType(hero, type) is not { } weapon)
            return;

        NManagerGame.LoadStuffIcon(weapons.GetItemByActorIdAndType(hero, type)?.ResourceName ?? "", picture => icon.Texture = picture);
        quality.SpriteName = NManagerGame.QualityNameByInt(weapon.Quality);
        chosen.SetActive(isChosen);
        rank.Text = weapon.Rank.AsText();
        for (int i = 0; i < stars.Length; i++)
            stars[i].SetActive(i < weapon.Star);
        // Lit by a possible quality or star; a possible rank alone does not light it.
        point.SetActive(weapons.CanQualityUpByActorIdAndType(hero, type) || weapons.CanStarUpByActorIdAndType(hero, type));
    }
}
