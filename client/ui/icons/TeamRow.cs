using System.Numerics;

namespace Client.Ui;

/// <summary>Heroes side by side, who move together when a guardian beast stands with them.</summary>
public sealed class TeamRow : Component
{
    [Authored] public NActorIcon[] heroes { get; set; } = [];
    [Authored] public NShenShouIcon beast { get; set; } = null!;
    [Authored] public Layout places { get; set; } = null!;

    /// <summary>The room for each portrait and its size, without a beast and with one.</summary>
    [Authored] public float wide { get; set; }
    [Authored] public float narrow { get; set; }
    [Authored] public float big { get; set; } = 1;
    [Authored] public float small { get; set; } = 0.8f;

    public bool IsGray
    {
        set
        {
            beast.IsGray = value;
            foreach (var hero in heroes)
                hero.IsGray = value;
        }
    }

    /// <param name="crowded">Leaves room for a beast even if there is none.</param>
    /// <param name="tapped">Is told what the hero wears whom the player taps.</param>
    public void Show(IReadOnlyList<OwnedCardInfo> team, OwnedShenShouInfo? shenShou, bool crowded = false, Action<int>? tapped = null)
    {
        bool withBeast = shenShou is { ShenshouId: > 0 };
        crowded |= withBeast;
        var size = new Vector3(crowded ? small : big);
        for (int i = 0; i < heroes.Length; i++)
        {
            var hero = i < team.Count && team[i].ActorId != NConstValue.EmptyActorID ? team[i] : null;
            heroes[i].Node.SetActive(hero != null);
            heroes[i].Node.LocalScale = size;
            if (hero is null)
                continue;

            heroes[i].SetActorInfo(hero);
            heroes[i].SetClickDelegate(tapped is null ? null : () => tapped(NGlobal.MGame.CardInfoPackage.GetThisActorSkinIdByCardInfo(hero)));
        }

        beast.Node.SetActive(withBeast);
        beast.Node.LocalScale = size;
        if (withBeast)
            beast.SetShenShouInfo(shenShou!);
        places.CellWidth = crowded ? narrow : wide;
        places.RepositionNow();
    }
}
