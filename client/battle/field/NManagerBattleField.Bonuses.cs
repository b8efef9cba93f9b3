namespace Client.Battle;

/// <summary>What the heroes bring along beyond their own strength, shown before the first phase.</summary>
public sealed partial class NManagerBattleField
{
    /// <summary>Shows which heroes are inspired; whoever shows it goes on with <see cref="ShowTreasure"/>.</summary>
    public void ShowInspire()
    {
        var lines = Inspired().ToList();
        if (lines.Count == 0 || !View.ShowInspire(lines))
            ShowTreasure();
    }

    /// <summary>Shows what the player's treasures give; whoever shows it goes on with <see cref="PreparePhase"/>.</summary>
    public void ShowTreasure()
    {
        var lines = NDataTreasurePackage.Lines(LevelSceneData.playerTreasureProperty).ToList();
        if (lines.Count == 0 || !View.ShowTreasure(lines))
            PreparePhase();
    }

    private IEnumerable<string> Inspired()
    {
        foreach (var card in BattleFieldState.CurAttackInfoList)
        {
            string hero = NGlobal.HeroInfoList[card.ActorId]?.Name ?? "";
            foreach (var (rate, name) in ((int, string)[])
            [
                (card.InjuryIncreaseRate, "hero_attribute_19"), (card.InjuryDecreaseRate, "hero_attribute_17"),
                (card.StateHitRate, "hero_attribute_20"), (card.StateResistanceRate, "hero_attribute_18"),
            ])
            {
                if (rate > 0)
                    yield return NManagerLanguage.TextByKeyAndValue("inspire_key_7", hero, NManagerLanguage.TextByKeyAndValue(name), rate / 10m);
            }
        }
    }
}
