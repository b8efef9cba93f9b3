namespace Client.Config;

public sealed class NSysStoryLevelInfoList : NData<NSysStoryLevel>
{
    private const int LinesPerLevel = 30;
    private const int LevelsPerChapter = 12;

    /// <summary>The line in sight, from 0.</summary>
    public int DialogIndex { get; set; }

    /// <summary>The first line of the dialog that was opened last.</summary>
    public int ClickPanel { get; set; }

    /// <summary>The lines of a level; each level owns a row of ids.</summary>
    public List<NSysStoryLevel> GetChapterList(int chapter, int level)
    {
        var first = ((chapter - 1) * LevelsPerChapter + level - 1) * LinesPerLevel + 1;
        return [.. Enumerable.Range(first, LinesPerLevel).Select(id => this[id]).OfType<NSysStoryLevel>().Where(line => line.StoryCN != "")];
    }

    /// <summary>Only one of the ladders that share chapters and levels has a story.</summary>
    public List<NSysStoryLevel> LinesOf(NMapInfo map, StoryMoment moment) =>
        GetChapterList(map.chapter, map.level).FindAll(line => line.Type == (int)moment && line.LevelID == map.ID.AsText());
}
