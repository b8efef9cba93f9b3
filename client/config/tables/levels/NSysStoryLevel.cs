namespace Client.Config;

/// <summary>A line of a dialog around a level.</summary>
[Keys("ID", "")]
public sealed partial class NSysStoryLevel : NDataElement
{
    /// <summary>A <see cref="StoryMoment"/>.</summary>
    [Column("TYPE")] public int Type { get; init; }
    [Column("LEVEL_ID")] public string LevelID { get; init; } = "";
    [Column("DIALOG_TYPE")] public int DialogType { get; init; }
    [Column("WORD_LIST")] public int WordList { get; init; }

    /// <summary>Who speaks: a hero or a monster.</summary>
    [Column("ICON")] public string Icon { get; init; } = "";

    /// <summary>0 on the left, 1 on the right.</summary>
    [Column("POSITION")] public int Position { get; init; }

    /// <summary>The key of the text.</summary>
    [Column("STORY_CN")] public string StoryCN { get; init; } = "";
}
