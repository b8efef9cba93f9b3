using System.Numerics;

namespace Client.Features;

/// <summary>A step of the tutorial: when it shows, what it points at, how, and what follows.</summary>
[Keys("ID", "ID")]
public sealed partial class NIntroInfo : NDataElement
{
    public EIntroType IntroType => (EIntroType)First(IntroTypes);
    public int IntroTypeParam => Second(IntroTypes);
    [Column] public int IntroNextId { get; init; }

    public EIntroShowType IntroShowType => (EIntroShowType)First(IntroShowTypes);
    public int IntroShowTypeParam => Second(IntroShowTypes);

    /// <summary>The widget that it is about; panels know them by these numbers.</summary>
    public int IntroPoint => First(IntroPoints);
    public int IntroPointParam => Second(IntroPoints);

    /// <summary>What must have come first. 0 asks for nothing.</summary>
    [Column] public int PlayerRank { get; init; }
    [Column] public int LevelId { get; init; }
    [Column] public EPageType PageType { get; init; }
    [Column] public int PrevIntroId { get; init; }
    public List<SIntroCondData> CondtionData { get; private set; } = [];

    /// <summary>Who speaks; 0 for nobody.</summary>
    public int ActorId => First(Actor);
    public bool IconLeft => Second(Actor) != 1;

    /// <summary>How the hand stands to what it points at.</summary>
    public Vector2 Offset => new(First(Hand), Hand.ElementAtOrDefault(1));
    public bool Mirror => Hand.ElementAtOrDefault(2) != 0;

    /// <summary>The steps that are done with this one.</summary>
    public IEnumerable<int> CompleteIds => CompleteId.Where(static id => id != 0);

    [Column] public string TextIndex { get; init; } = "";
    [Column] public string PictureName { get; init; } = "";
    public string ResourceAudio => Audio == "0" ? "" : Audio;

    /// <summary>The scripts' function that hears of the step's end, and what it is told.</summary>
    [Column] public string DoLua { get; init; } = "";
    [Column] public string LuaParam { get; init; } = "";

    public string TextResource => TextIndex.Length == 0 ? "" : NManagerLanguage.TextByKeyAndValue(TextIndex);

    [Column("IntroType")] private int[] IntroTypes { get; init; } = [];
    [Column("IntroShowType")] private int[] IntroShowTypes { get; init; } = [];
    [Column("IntroPoint")] private int[] IntroPoints { get; init; } = [];
    [Column("ActorInfo")] private int[] Actor { get; init; } = [];

    /// <summary>Each number has its place, also when others are left out.</summary>
    private int[] Hand { get; set; } = [];
    [Column] private int[] CompleteId { get; init; } = [];
    [Column("ResourceAudio")] private string Audio { get; init; } = "";

    /// <summary>Null if the step doesn't ask for that.</summary>
    public SIntroCondData? IntroCondDataByType(EIntroConditionType type) =>
        CondtionData.FindIndex(condition => condition.CondtionType == type) is >= 0 and var place ? CondtionData[place] : null;

    public override void LoadData(NCSVElement element)
    {
        Hand = [.. element.Value("HandParam").Split(',').Select(part => part.AsInt() ?? 0)];
        string conditions = element.Value("ConditionType");
        CondtionData = conditions.Length == 0 ? [] : [.. conditions.Split(';').Select(SIntroCondData.Read)];
    }

    private static int First(int[] numbers) => numbers.ElementAtOrDefault(0);

    /// <summary>Cells of any other length have only a first number.</summary>
    private static int Second(int[] numbers) => numbers is [_, var second] ? second : 0;
}
