/*
 * Shows one beast and passes a tap on it to the tree. DrawCell remembers the beast, and OnClick
 * later reads it from there; its health and the beast now chosen come from the UISelectActor
 * above. The choice isn't kept here: OnClick pushes the id to the NTreeRoot, and after it the key
 * that the beast tab also pushes when it opens.
 */
namespace Client.Features;

/// <summary>A guardian beast in the team picker, with what it would give each hero. A tap takes it along or leaves it.</summary>
public sealed class NSelectShenShouTableCell : NTableCell
{
    /// <summary>A space at which no line ends.</summary>
    private const char NoBreak = '\u00A0';

    private OwnedShenShouInfo _beast = new();

    [Authored] public NShenShouIcon portrait { get; set; } = null!;
    [Authored] public Label beastName { get; set; } = null!;
    [Authored] public Label beastPower { get; set; } = null!;
    [Authored] public Label beastGains { get; set; } = null!;
    [Authored] public Node taken { get; set; } = null!;

    /// <summary>What earlier battles have left of it.</summary>
    [Authored] public Bar beastHealth { get; set; } = null!;

    private UISelectActor Picker => field ??= Node.GetAbove<UISelectActor>()!;

    public override void DrawCell(int index, object? data)
    {
        if (data is not OwnedShenShouInfo beast)
            return;

        _beast = beast;
        portrait.Show(beast.ShenshouId);
        portrait.SetClickDelegate(OnClick);
        float health = Picker.HealthOf(beast);
        portrait.IsGray = health <= 0;
        beastHealth.Value = health;
        // The bar only shows for a beast that has lost health; at 1 it is hidden.
        beastHealth.Node.SetActive(health < 1);
        beastName.Text = NManagerGame.QualityNameText(1, beast.ShenshouId);
        beastPower.Text = beast.FightNum.AsText();
        // Spaces within one gain become unbreakable, so lines end only at the plain spaces between
        // gains. The cast drops the fraction: 12.9 reads +12.
        beastGains.Text = string.Join("   ", NDataShenShouPackage.Gains(beast).Gains.Select(static gain =>
            $"{NManagerLanguage.TextByKeyAndValue("hero_attribute_" + gain.Type.AsText())} +{(int)gain.Value.AsFloat()}".Replace(' ', NoBreak)));
        taken.SetActive(beast.ShenshouId == Picker.BeastId);
    }

    public void OnClick()
    {
        if (Picker.HealthOf(_beast) <= 0)
            Views.Tip(UISelectActor.WornOut);
        var panel = Node.GetAbove<NTreeRoot>();
        panel?.Push("_selectShenShouFighting", _beast.ShenshouId);
        panel?.Push("_selectShenShouInit");
    }
}
