/*
 * Sums the power and health of the heroes in m_selectIds together with their beast, and shows the
 * result as labels, a warning and a health bar. ShowTotals starts with Count, which refills the
 * three sums from nothing. IsFullUI and Sweep read _allPower too, so after a change to the team
 * ShowTotals has to run before CheckGotoBtn.
 */
namespace Client.Features;

/// <summary>What the chosen heroes and their guardian beast are worth together.</summary>
public sealed partial class UISelectActor
{
    private const int Percent = 100;

    private FP _allPower;
    private FP _maxBlood;
    private FP _leftBlood;

    [Authored] public Label AllActorPower { get; set; } = null!;
    [Authored] public Label MaxActorBlood { get; set; } = null!;

    /// <summary>What earlier battles have left of the team, where they are remembered.</summary>
    [Authored] public Node bloodObj { get; set; } = null!;
    [Authored] public NSliderTrack sliderTrack { get; set; } = null!;
    [Authored] public NNumberAnimation bloodProgress { get; set; } = null!;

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

    /// <param name="opening">The bar shows the share at once.</param>
    private void ShowTotals(bool opening = false)
    {
        Count();
        string power = Math.Max(0, (int)Math.Ceiling(_allPower.AsDouble())).AsText();
        AllActorPower.Text = IsSweep ? $"{(_allPower >= SweepPower ? "[87e87f]" : "[fd3030]")}{power}[-] / {SweepPower}" : power;
        // Equal power warns too: 5000 wanted against 5000.9 held, which is cut to 5000. Without a
        // level the comparison with null is false. OpenLevel asks its question only while this
        // node is active.
        DangerTip.SetActive(_kind.Warns && IsFullUI() && m_mapInfo?.Recommemd_fight_num >= (int)_allPower.AsDouble());

        int left = Whole(_leftBlood), most = Whole(_maxBlood);
        MaxActorBlood.Text = KeepsHealth ? $"{left} / {most}" : most.AsText();
        // With no health to divide by, the share is 0 and the bar is set at once.
        if (KeepsHealth)
            ShowLeft(most == 0 ? 0 : (float)left / most, opening || most == 0);
    }

    private void Count()
    {
        var beast = Game.ShenShouPackage.GetOwnedShenShouInfoById(BeastId);
        var beastLeft = beast is null ? FP.Zero : FP.FromFloat(HealthOf(beast));
        var beastPower = Game.ShenShouPackage.GetShenShouFightAddition(BeastId);
        _allPower = _maxBlood = _leftBlood = 0;
        foreach (int id in m_selectIds)
        {
            if (HeroOf(id) is not { } hero)
                continue;

            // The beast's addition counts once for each hero: three heroes of 1000 with a beast
            // that adds 50 make 3150.
            _allPower += FP.FromFloat(hero.FightNum) + beastPower;
            _maxBlood += NActorHero.FakeHeroOrigHP(hero, beast, _kind.Side);
            _leftBlood += NActorHero.FakeHeroHP(hero, beast, FP.FromFloat(HealthOf(hero)), beastLeft, _kind.Side);
        }
    }

    private void ShowLeft(float share, bool atOnce)
    {
        // The number is cut, not rounded, so a share of 0.789 shows 78; the bar gets the share
        // itself.
        int percent = Math.Clamp((int)(share * Percent), 0, Percent);
        if (atOnce)
        {
            bloodProgress.InitNumber = percent;
            sliderTrack.ResetBloodValue = share;
            return;
        }

        bloodProgress.TargetNumber = percent;
        sliderTrack.CurBloodValue = share;
        sliderTrack.isshow = true;
    }

    /// <summary>
    /// Halves go to the even neighbour: 2.5 gives 2 and 3.5 gives 4.
    /// </summary>
    private static int Whole(FP health) => (int)Math.Round(health.AsDouble());
}
