namespace Client.Config;

/// <summary>A line of a dialog around a level.</summary>
[Keys("ID", "")]
public sealed class NSysStoryLevel : NDataElement
{
    [Column("TYPE")] public int Type { get; init; }
    [Column("LEVEL_ID")] public string LevelID { get; init; } = "";
    [Column("DIALOG_TYPE")] public int DialogType { get; init; }
    [Column("WORD_LIST")] public int WordList { get; init; }
    [Column("ICON")] public string Icon { get; init; } = "";
    [Column("POSITION")] public int Position { get; init; }

    /// <summary>The text.</summary>
    [Column("STORY_CN")] public string StoryCN { get; init; } = "";
}
