namespace Client.Features;

/// <summary>A step of the tutorial. Columns with two numbers hold a kind and its parameter.</summary>
[Keys("ID", "ID")]
public sealed class NIntroInfo : NDataElement
{
    [Column("IntroType")] public int[] IntroTypes { get; init; } = [];
    [Column] public int IntroNextId { get; init; }
    [Column("IntroShowType")] public int[] IntroShowTypes { get; init; } = [];
    [Column("IntroPoint")] public int[] IntroPoints { get; init; } = [];
    [Column] public int PlayerRank { get; init; }
    [Column] public int LevelId { get; init; }
    [Column] public int PageType { get; init; }
    [Column] public int PrevIntroId { get; init; }
    [Column] public string ConditionType { get; init; } = "";
    [Column] public string ActorInfo { get; init; } = "";
    [Column] public string HandParam { get; init; } = "";
    [Column] public string CompleteId { get; init; } = "";
    [Column] public string TextIndex { get; init; } = "";
    [Column] public string PictureName { get; init; } = "";
    [Column] public string ResourceAudio { get; init; } = "";
    [Column] public string DoLua { get; init; } = "";
    [Column] public string LuaParam { get; init; } = "";
}

public sealed class NIntroInfoList : NData<NIntroInfo>;
