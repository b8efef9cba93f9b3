/*
 * Plays one round of treasure gains. A pushed bag leaves its heroes and description in two fields
 * while its texts are queued, and the closing routine reads them once the last text has gone up.
 */
using System.Collections;

namespace Client.Ui;

/// <summary>Shows what the team gains from its treasures, then who gains most, and lets the battle go on.</summary>
public sealed class NEventAddTreasureValue : NEventAddValue
{
    private object? _heroes;
    private string _describe = "";

    protected override float Interval => 0.1f;

    protected override IEnumerable<string> TextsOf(object? data)
    {
        if (data is not NIntent bag)
            return base.TextsOf(data);

        (_heroes, _describe) = (bag.Value("heroIds"), bag.Value<string>("describe") ?? "");
        return base.TextsOf(bag.Value("propertyUp"));
    }

    protected override void Begin() => NForestRoot.Broadcast("RankUpParticleSystem");

    protected override IEnumerator End()
    {
        yield return 1f;
        // Only a collection with a count passes, so a lazy sequence of heroes would be taken for
        // none.
        if (_heroes is ICollection { Count: > 0 })
        {
            NForestRoot.Broadcast("NEventAddTreasurefinish", NIntent.With(("heroIds", _heroes), ("describe", _describe)));
            yield return 1f;
        }
        else
        {
            NGlobal.MGame.MaskTouchEvent(true);
        }

        NForestRoot.Broadcast("CloseRankUpParticleSystem");
        // Without a battlefield the round ends here, after the particles were told to close.
        if (NGlobal.MBattleField is not { } field)
            yield break;

        NForestRoot.Broadcast("_treasureShow", NIntent.With(("isShow", false)));
        field.PreparePhase();
    }
}
