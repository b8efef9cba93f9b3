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
        if (_heroes is ICollection { Count: > 0 })
        {
            var finish = new NIntent();
            finish.Push("heroIds", _heroes);
            finish.Push("describe", _describe);
            NForestRoot.Broadcast("NEventAddTreasurefinish", finish);
            yield return 1f;
        }

        NForestRoot.Broadcast("CloseRankUpParticleSystem");
        if (NGlobal.MBattleField is not { } field)
            yield break;

        var show = new NIntent();
        show.Push("isShow", false);
        NForestRoot.Broadcast("_treasureShow", show);
        field.PreparePhase();
    }
}
