using System.Collections;

namespace Client.Features;

/// <summary>Lets what a treasure has used up fly into it, then tells what that gave.</summary>
public sealed class UITreasureSubPartUp : NViewBase
{
    private const float Between = 0.1f;
    private const float AfterTheLast = 0.5f;

    [Authored] public NCardQualityParticle[] particals { get; set; } = [];

    /// <summary>Where they fly to.</summary>
    [Authored] public Node EffectTarget { get; set; } = null!;

    protected override bool IsShow => true;

    /// <summary>The name under which the place is handed over that a thing starts from.</summary>
    public static string StartOf(int thing) => $"position{thing + 1}";

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        if (data is null)
            return;

        if (data.Value<Node>("EffectTarget") is { } target)
            EffectTarget.Position = target.Position;
        var ids = (data.Value("itemIds") as IList ?? Array.Empty<string>()).OfType<string>();
        var items = ids.Take(particals.Length).Select(static id => NGlobal.SysItemInfoList[int.Parse(id)]).ToArray();
        for (int i = 0; i < particals.Length; i++)
        {
            particals[i].Node.SetActive(i < items.Length);
            if (i >= items.Length || items[i] is not { } item)
                continue;

            if (data.Value<Node>(StartOf(i)) is { } start)
                particals[i].Node.Position = start.Position;
            particals[i].Init(item.ResourceName, NManagerGame.QualityNameByInt(item.Quality));
        }

        NManagerSoundEffect.Instance?.PlaySound("hero_promote");
        StartRoutine(Show(items.Length, data));
    }

    /// <summary>It is over in a moment, and then tells what that gave.</summary>
    public override void KeyBack() { }

    private IEnumerator Show(int count, NIntent data)
    {
        foreach (var particle in particals.Take(count))
        {
            yield return Between;
            particle.IsMove = true;
        }

        yield return AfterTheLast;
        var gain = NGlobal.SysTreasurePropertyList.GainOf(data.Value<int>("treasureItemId"), data.Value<int>("treasureLevel"));
        Views.Back();
        NForestRoot.Broadcast("_treasureRankUpValue", NIntent.With(
            ("propertyUp", gain?.Lines().ToList() ?? []),
            ("heroIds", data.Value("heroItems") as IList),
            ("describe", data.Value<string>("describe") ?? "")));
    }
}
