namespace Client.Config;

public sealed class NSysStoryLevelInfoList : NData<NSysStoryLevel>
{
    private const int LinesPerLevel = 30;
    private const int LevelsPerChapter = 12;

    /// <summary>Where the scripts are in the dialog that is open.</summary>
    public int DialogIndex { get; set; }
    public int ClickPanel { get; set; }

    public NSysStoryLevel? GetItemByIndex(int id) => this[id];

    /// <summary>The lines of a level; each level owns a row of ids.</summary>
    public List<NSysStoryLevel> GetChapterList(int chapter, int level)
    {
        var first = ((chapter - 1) * LevelsPerChapter + level - 1) * LinesPerLevel + 1;
        return [.. Enumerable.Range(first, LinesPerLevel).Select(id => this[id]).OfType<NSysStoryLevel>().Where(line => line.StoryCN != "")];
    }
}
