using System.Globalization;

namespace Client.Features;

/// <summary>How far the player has come in the ancient dungeon, on each of its three difficulties, and what is being fought there.</summary>
public sealed class NDataAncientPackage : NDataPackage
{
    private const int TeamPlaces = 5;

    public int chapterNormalProgress { get; set; }
    public int LevelNormalProgress { get; set; }
    public int chapterDifficultProgress { get; set; }
    public int LevelDifficultProgress { get; set; }
    public int chapterHellProgress { get; set; }
    public int LevelHellProgress { get; set; }

    /// <summary>The chosen level, its chapter and difficulty, and the battle of it that comes next: 1 or 2.</summary>
    public int levelid { get; set; }
    public int chapterId { get; set; } = 1;
    public int difficult { get; set; } = 1;
    public int times { get; set; } = 1;

    /// <summary>Scripts keep a battle's level here.</summary>
    public int battleid { get; set; }

    /// <summary>When the present battle is won, fog turns the winners, or the boss gets up again.</summary>
    public bool ismiwu { get; set; }
    public bool isrevive { get; set; }

    /// <summary>The battle's name, and what the player should know while its battle is loaded.</summary>
    public string AncientLodingTitle { get; set; } = "";
    public string AncientLodingTips { get; set; } = "";

    /// <summary>The heroes of a level's two battles, by their places; 0 for nobody. None can fight in both.</summary>
    public int[] actorid { get; set; } = new int[TeamPlaces];
    public int[] actorid2 { get; set; } = new int[TeamPlaces];

    /// <summary>Tells of a hero whose icon is held; made when it is first needed.</summary>
    public Panel? actorInfoPanel { get; set; }
    public NPlayerInfoGroup? heroInfo { get; set; }

    /// <summary>Whether levels still pay today; null while that isn't known.</summary>
    public bool? LeftToday { get; set; }

    public void Choose(NSysAncientLevel level, int battle)
    {
        (levelid, chapterId, difficult, times) = (level.ID, level.Chapter, level.Difficulty, battle);
        bool isFirstOfTwo = battle < level.Battles.Length;
        (ismiwu, isrevive) = (isFirstOfTwo && level.IsFoggy, isFirstOfTwo && level.Revives);
        AncientLodingTitle = NGlobal.MapInfoList[level.Battles[battle - 1]]?.Name ?? "";
        AncientLodingTips = NManagerLanguage.TextByKeyAndValue(ismiwu ? "ancient_tip_fog" : isrevive ? "ancient_tip_revives" : "ancient_tip");
    }

    public List<int> GetTeam1() => [.. actorid];

    public List<int> GetTeam2() => [.. actorid2];

    /// <param name="pos">The place, from 0.</param>
    public void UpdateTeam1(int pos, int id) => actorid[pos] = id;

    public void UpdateTeam2(int pos, int id) => actorid2[pos] = id;

    /// <summary>Keeps who goes into the present battle.</summary>
    public void SetTeam(IReadOnlyList<int> heroes)
    {
        var team = times == 1 ? actorid : actorid2;
        for (int place = 0; place < team.Length; place++)
            team[place] = heroes.ElementAtOrDefault(place);
    }

    /// <summary>The chapter that was reached; none for an unknown difficulty.</summary>
    public int? ChapterOf(int difficulty) => difficulty switch
    {
        1 => chapterNormalProgress,
        2 => chapterDifficultProgress,
        3 => chapterHellProgress,
        _ => null,
    };

    /// <summary>A level was won. One that lies behind the player changes nothing.</summary>
    public void Pass(NSysAncientLevel level)
    {
        var reached = level.Difficulty switch
        {
            1 => (chapterNormalProgress, LevelNormalProgress),
            2 => (chapterDifficultProgress, LevelDifficultProgress),
            _ => (chapterHellProgress, LevelHellProgress),
        };
        if ((level.Chapter, level.Level).CompareTo(reached) > 0)
            SetProgress(new() { Difficulty = level.Difficulty, Status = $"{level.Chapter}_{level.Level}" });
    }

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
