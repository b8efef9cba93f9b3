using System.Globalization;

namespace Client.Battle;

/// <summary>How far the player has come in the ancient dungeon, on each of its three difficulties.</summary>
public sealed class NDataAncientPackage : NDataPackage
{
    public int chapterNormalProgress { get; set; }
    public int LevelNormalProgress { get; set; }
    public int chapterDifficultProgress { get; set; }
    public int LevelDifficultProgress { get; set; }
    public int chapterHellProgress { get; set; }
    public int LevelHellProgress { get; set; }

    /// <summary>The chapter that was reached; none for an unknown difficulty.</summary>
    public int? ChapterOf(int difficulty) => difficulty switch
    {
        1 => chapterNormalProgress,
        2 => chapterDifficultProgress,
        3 => chapterHellProgress,
        _ => null,
    };

    /// <summary>Takes over "chapter_level"; a text that isn't so means that nothing was reached.</summary>
    public void SetProgress(AncientStatus status)
    {
        int chapter = 0, level = 0;
        if (status.Status.Split('_') is [var first, var second, ..] && int.TryParse(first, CultureInfo.InvariantCulture, out chapter))
            int.TryParse(second, CultureInfo.InvariantCulture, out level);

        switch (status.Difficulty)
        {
            case 1: (chapterNormalProgress, LevelNormalProgress) = (chapter, level); break;
            case 2: (chapterDifficultProgress, LevelDifficultProgress) = (chapter, level); break;
            case 3: (chapterHellProgress, LevelHellProgress) = (chapter, level); break;
        }
    }
}
