namespace Client.Features;

/// <summary>Shows the stars of a chapter on the way to its last box, and whether a box can be opened.</summary>
public sealed class NEventStarBoxData : NTreeLeafData
{
    private const int Grades = 3;

    private NIntent intent = new();

    [Authored] public Label m_starCount { get; set; } = null!;
    [Authored] public Bar m_starSlider { get; set; } = null!;

    /// <summary>The sign that a box can be opened.</summary>
    [Authored] public Node m_boxObj { get; set; } = null!;

    public void OpenStarBoxPanel() => Views.Over("UIStarBoxPanel", intent);

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (data is null)
            return;

        intent = data;
        ShowCurPanelStar(data.Value<int>("_chapter"), data.Value<int>("_pveType"));
    }

    private void ShowCurPanelStar(int chapter, int type)
    {
        var game = NGlobal.MGame;
        int stars = game.LevelDataPackageByType((LevelType)type)?.LevelCompleteStarCount(chapter) ?? 0;
        m_boxObj.SetActive(game.StarAwardPackage.HasBox(chapter, type));

        int needs = NGlobal.SysChapterStarAward.GetSingleChapterStarAward(chapter, type, Grades)?.Star_Req ?? 0;
        m_starCount.Text = $"{stars}/{needs}";
        m_starSlider.Value = needs > 0 ? (float)stars / needs : 0;
    }
}
