namespace Client.BattleView;

/// <summary>One of two players before and after a fight of their teams: who fights, and what was won so far.</summary>
public sealed class ArenaSide : Component
{
    private const string Won = "igbg122", Lost = "igbg121";

    private int _wins;

    [Authored] public Label playerName { get; set; } = null!;
    [Authored] public TeamRow places { get; set; } = null!;

    /// <summary>Each has clips for a crown that is won now, was won before, and isn't won yet.</summary>
    [Authored] public ClipPlayer[] crowns { get; set; } = [];
    [Authored] public Sprite result { get; set; } = null!;
    [Authored] public Label resultWord { get; set; } = null!;

    public void Show(string name, IReadOnlyList<OwnedCardInfo> team, OwnedShenShouInfo? shenShou, bool beasts, int wins)
    {
        playerName.Text = name;
        places.Show(team, shenShou, beasts);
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
        places.IsGray = won == false;
    }
}
