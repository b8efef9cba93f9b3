using System.Collections;

namespace Client.Features;

/// <summary>Lets a thing fly from where it was picked, each time its key names one.</summary>
public sealed class UITreasurePartsBreak : NForestLeaf
{
    private const float Rest = 0.1f;

    private NCardQualityParticle? _last;

    [Authored] public NCardQualityParticle[] particals { get; set; } = [];

    protected override void ForestData(string eventKey, object? data)
    {
        // While all of them fly, the last one has to start again.
        if (data is not NIntent thing || (particals.FirstOrDefault(static particle => !particle.Node.ActiveSelf) ?? _last) is not { } free
            || !int.TryParse(thing.Value<string>("itemId"), out int id) || NGlobal.SysItemInfoList[id] is not { } item || thing.Value<Node>("position") is not { } start)
        {
            return;
        }

        _last = free;
        free.IsMove = false;
        free.Node.Position = start.Position;
        free.Init(item.ResourceName, NManagerGame.QualityNameByInt(item.Quality));
        NManagerSoundEffect.Instance?.PlaySound("hero_promote");
        StartRoutine(Fly(free));
    }

    private static IEnumerator Fly(NCardQualityParticle particle)
    {
        yield return Rest;
        particle.IsMove = true;
    }
}
