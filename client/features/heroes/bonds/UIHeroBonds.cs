/*
 * Shows both directions of a hero's bonds, looked up in SysInspireList. OpenPanel only remembers
 * the hero, and RefreshPanel rebuilds all from that id, so it can run again when the bonds change.
 */
namespace Client.Features;

/// <summary>Who strengthens a hero, and whom he strengthens himself.</summary>
public sealed class UIHeroBonds : NViewBase
{
    private int _hero;

    [Authored] public Bond[] bonds { get; set; } = [];
    [Authored] public Node others { get; set; } = null!;
    [Authored] public BondHero[] strengthened { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _hero = data?.Value<int>("_cardId") ?? 0;
        RefreshPanel();
    }

    public override void RefreshPanel()
    {
        string name = NManagerGame.HeroName(_hero);
        Push("_bondTitle", NManagerLanguage.TextByKeyAndValue("bond_title", name));
        Push("_bondOthers", NManagerLanguage.TextByKeyAndValue("bond_others", name));
        var own = NGlobal.SysInspireList.GetInspires(_hero);
        // The number of slots is fixed: a slot without a bond gets null and hides itself, and
        // bonds beyond the last slot are not shown.
        for (int i = 0; i < bonds.Length; i++)
            bonds[i].Show(own.ElementAtOrDefault(i));

        // Several bonds may strengthen the same hero, who should appear once. Slots left over get
        // 0, which hides them.
        int[] helped = [.. NGlobal.SysInspireList.GetCanInspiresAll(_hero).Select(static bond => bond.HeroId).Distinct()];
        others.SetActive(helped.Length > 0);
        for (int i = 0; i < strengthened.Length; i++)
            strengthened[i].Show(helped.ElementAtOrDefault(i));
    }
}
