/*
 * Adds up the full and the remaining health of all heroes of the team, with the share of its beast
 * in both sums, and shows the result as bar and label. Outside the tower it only hides the
 * display.
 */
using Protocol;

namespace Client.BattleView;

/// <summary>After a battle in the tower, where nobody heals: what is left of the team.</summary>
public sealed partial class NUIPanelProfit
{
    [Authored] public Node bloodShow { get; set; } = null!;
    [Authored] public Bar bloodSlider { get; set; } = null!;
    [Authored] public Label bloodLabel { get; set; } = null!;

    private static bool IsTower => NGlobal.MGame.SelectLevelType == LevelType.ELTYPE_DEMON;

    private void ShowBlood(List<OwnedCardInfo> heroes)
    {
        bloodShow.SetActive(IsTower);
        if (!IsTower)
            return;

        var game = NGlobal.MGame;
        var beast = game.ShenShouPackage.GetOwnedShenShouInfoById(game.GetPlayerTeam(game.nowPlayerTeam)?.ShenShouId ?? 0);
        var beastLeft = game.ShenShouPackage.GetOwnedShenShouHpRateByIdAndType(beast, LevelType.ELTYPE_DEMON);
        FP most = 0, left = 0;
        foreach (var hero in heroes)
        {
            // A hero without an entry for the tower counts with 1.
            var own = FP.FromFloat(hero.OwnedCardInfoHpMp.ElementAtOrDefault(KeptHealth.Tower)?.Hp ?? 1);
            most += NActorHero.FakeHeroOrigHP(hero, beast, EActorSide.EAS_None);
            left += NActorHero.FakeHeroHP(hero, beast, own, beastLeft, EActorSide.EAS_None);
        }

        // An empty team has a sum of 0, by which nothing can be divided.
        bloodSlider.Value = most > 0 ? (left / most).AsFloat() : 0;
        bloodLabel.Text = $"{Whole(left)} / {Whole(most)}";
    }

    /// <summary>
    /// Rounds up, so that 0.2 health left reads 1 and not 0.
    /// </summary>
    private static int Whole(FP health) => (int)Math.Ceiling(health.AsDouble());
}
