namespace Client.Features;

/// <summary>A team in a row, as one of the three that fight one after the other.</summary>
public sealed class TrioTeam : Component
{
    [Authored] public NActorIcon[] hero { get; set; } = [];

    /// <summary>The guardian beast beside them.</summary>
    [Authored(Optional = true)] public NShenShouIcon? beast { get; set; }

    public bool IsGray
    {
        set
        {
            Array.ForEach(hero, icon => icon.IsGray = value);
            beast?.IsGray = value;
        }
    }

    public void Show(IReadOnlyList<CompetitorActor> team, CompetitorShenShou? shenShou = null)
    {
        Show(team.Count, i => hero[i].SetActorInfo(team[i]));
        beast?.Node.SetActive(shenShou != null);
        if (shenShou != null)
            beast?.SetShenShouInfo(shenShou);
    }

    public void Show(TrioSide side)
    {
        List<OwnedCardInfo> team = [.. side.Heroes.Where(static one => one.ActorId != NConstValue.EmptyActorID)];
        Show(team.Count, i => hero[i].SetActorInfo(team[i]));
        bool hasBeast = side.Beast is { ShenshouId: > 0 };
        beast?.Node.SetActive(hasBeast);
        if (hasBeast)
            beast?.SetShenShouInfo(side.Beast!);
    }

    /// <summary>Shows a team of the player's own, by the numbers of their cards.</summary>
    public void Show(List<int> cards, int shenShou = 0)
    {
        Show(cards.Count, i => hero[i].SetActorInfoById(cards[i]));
        beast?.Node.SetActive(shenShou != 0);
        if (shenShou != 0)
            beast?.Show(shenShou);
    }

    private void Show(int count, Action<int> fill)
    {
        for (int i = 0; i < hero.Length; i++)
        {
            hero[i].Node.SetActive(i < count);
            if (i < count)
                fill(i);
        }
    }
}
