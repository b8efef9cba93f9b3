/*
 * Keeps running sums of power and health, which Fill and CancelSelectActor change through
 * SetPowerOrBlood and FillPlaces resets. The beast's share is added only in ShowTotals, so a
 * change of beast needs just another call of that.
 */
namespace Client.Features;

/// <summary>What the chosen heroes are worth together.</summary>
public sealed partial class UISelectActor
{
    private FP _allPower;
    private FP _maxBlood;

    [Authored] public Label AllActorPower { get; set; } = null!;
    [Authored] public Label MaxActorBlood { get; set; } = null!;

    /// <summary>The level asks for more than the team has.</summary>
    [Authored] public Node DangerTip { get; set; } = null!;

    /// <summary>The power that the level asks for.</summary>
    [Authored] public Node recommend { get; set; } = null!;
    [Authored] public Label tip1 { get; set; } = null!;

    private void ShowRecommendation()
    {
        int wanted = m_mapInfo?.Recommemd_fight_num ?? 0;
        recommend.SetActive(wanted != 0);
        tip1.Text = wanted.AsText();
    }

    private void ForgetTotals()
    {
        _allPower = _maxBlood = 0;
        ShowTotals();
    }

    private void SetPowerOrBlood(OwnedCardInfo card, bool isAdd)
    {
        // Both values are worked out anew on removal, so they must equal those that were added, or
        // a remainder stays in the sums.
        FP power = FP.FromFloat(card.FightNum), health = NActorHero.FakeHeroOrigHP(card, null, EActorSide.EAS_None) * FP.FromFloat(HealthOf(card));
        _allPower += isAdd ? power : -power;
        _maxBlood += isAdd ? health : -health;
        ShowTotals();
    }

    private void ShowTotals()
    {
        var beast = Game.ShenShouPackage.GetOwnedShenShouInfoById(BeastId);
        int heroes = m_selectIds.Count(static id => id != 0);
        // The beast's addition counts once for each hero: 1000 with an addition of 50 and 3 heroes
        // makes 1150.
        var power = _allPower + Game.ShenShouPackage.GetShenShouFightAddition(BeastId) * heroes;
        var health = _maxBlood + (beast is null ? FP.Zero : FP.FromFloat(beast.Blood * HealthOf(beast))) * heroes;
        AllActorPower.Text = Math.Max(0, (int)Math.Ceiling(power.AsDouble())).AsText();
        MaxActorBlood.Text = ((int)Math.Round(health.AsDouble())).AsText();
        // Equal power warns too. A power of 999.5 is shown as 1000 but compared as 999; without a
        // map the comparison is false.
        DangerTip.SetActive(_kind.Warns && IsFullUI() && m_mapInfo?.Recommemd_fight_num >= (int)power.AsDouble());
    }
}
