using System.Numerics;

namespace Client.BattleView;

/// <summary>One of two players before and after a fight of their teams: who fights, and what was won so far.</summary>
public sealed class ArenaSide : Component
{
    private const string Won = "igbg122", Lost = "igbg121";

    /// <summary>The room for each portrait and its size, without and with a guardian beast.</summary>
    private static readonly (float Width, float Scale)[] Sizes = [(115, 1), (95, 0.8f)];

    private int _wins;

    [Authored] public Label playerName { get; set; } = null!;
    [Authored] public NActorIcon[] actors { get; set; } = [];
    [Authored] public NShenShouIcon beast { get; set; } = null!;
    [Authored] public Layout places { get; set; } = null!;

    /// <summary>Each has clips for a crown that is won now, was won before, and isn't won yet.</summary>
    [Authored] public ClipPlayer[] crowns { get; set; } = [];
    [Authored] public Sprite result { get; set; } = null!;
    [Authored] public Label resultWord { get; set; } = null!;

    public void Show(string name, IReadOnlyList<OwnedCardInfo> team, OwnedShenShouInfo? shenShou, bool beasts, int wins)
    {
        playerName.Text = name;
        var (width, scale) = Sizes[beasts ? 1 : 0];
        for (int i = 0; i < actors.Length; i++)
        {
            bool there = i < team.Count && team[i].ActorId != NConstValue.EmptyActorID;
            actors[i].Node.SetActive(there);
            actors[i].Node.LocalScale = new Vector3(scale);
            if (there)
                actors[i].SetActorInfo(team[i]);
        }

        beast.Node.SetActive(shenShou is { ShenshouId: > 0 });
        beast.Node.LocalScale = new Vector3(scale);
        if (shenShou is { ShenshouId: > 0 })
            beast.SetShenShouInfo(shenShou);
        places.CellWidth = width;
        places.RepositionNow();

        for (int i = 0; i < crowns.Length; i++)
            crowns[i].Play(i >= wins ? "Close" : i >= _wins ? "Show" : "Stay");
        _wins = wins;
        ShowResult(null);
    }

    /// <summary>Tells who has won, and greys who hasn't; nothing before a fight.</summary>
    public void ShowResult(bool? won)
    {
        result.Node.SetActive(won != null);
        result.SpriteName = won == true ? Won : Lost;
        resultWord.Text = NManagerLanguage.TextByKeyAndValue(won == true ? "result_win" : "result_lost");
        foreach (var actor in actors)
            actor.IsGray = won == false;
        beast.IsGray = won == false;
    }
}
