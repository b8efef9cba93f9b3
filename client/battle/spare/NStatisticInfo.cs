namespace Client.Battle;

/// <summary>How a battle went, in one row: what each hero has done with each of its skills, and how the sides stood at the end.</summary>
public sealed partial class NStatisticInfo : NDataElement
{
    private const int Heroes = 4;

    /// <summary>What is told of each hero; the side names the blows of its launches.</summary>
    private static readonly string[] Figures =
    [
        "ASkillDamage", "FSkillDamage", "JSkillDamage", "PSkillDamage", "{0}Damage", "DirectDamage", "IndirectDamage",
        "ASkillCure", "FSkillCure", "JSkillCure", "PSkillCure", "{0}Cure", "DirectCure", "IndirectCure",
        "ASkillCount", "FSkillCount", "JSkillCount", "PSkillCount", "{0}Count", "BearDamage",
    ];

    /// <summary>Those of the attacking side, then those of the other.</summary>
    private static readonly (string Card, string[] Figures)[] Columns =
    [
        .. from side in (string[])["Attack", "Defence"]
           from hero in Enumerable.Range(0, Heroes)
           select ($"{side}{hero}OwnedCardData", Figures.Select(figure => $"{side}{hero}{figure.Replace("{0}", side)}").ToArray()),
    ];

    /// <summary>Eight heroes, the attacking side's first.</summary>
    public string[] OwnedCardData { get; } = [.. Columns.Select(static _ => "")];

    /// <summary>For each of them its figures.</summary>
    public FP[][] Datas { get; } = [.. Columns.Select(static _ => new FP[Figures.Length])];

    [Column] public int[] TurnCounts { get; init; } = [];
    [Column] public FP SumAttackHP { get; init; }
    [Column] public FP CurAttackHP { get; init; }
    [Column] public FP SumDefenceHP { get; init; }
    [Column] public FP CurDefenceHP { get; init; }
    [Column] public EBattleRes BattleRes { get; init; }

    public override void LoadData(NCSVElement element)
    {
        for (int hero = 0; hero < Columns.Length; hero++)
        {
            OwnedCardData[hero] = element.Value(Columns[hero].Card);
            for (int i = 0; i < Figures.Length; i++)
                Datas[hero][i] = element.Read(Columns[hero].Figures[i], Datas[hero][i], CellFormats.ReadFP);
        }
    }

    public override NCSVElement SaveData()
    {
        var (element, rest) = (new NCSVElement(), base.SaveData());
        foreach (var key in (string[])["ID", "ElementName"])
            element.Add(key, rest.Value(key));
        for (int hero = 0; hero < Columns.Length; hero++)
        {
            element.Add(Columns[hero].Card, OwnedCardData[hero]);
            for (int i = 0; i < Figures.Length; i++)
                element.Add(Columns[hero].Figures[i], Datas[hero][i].ToString());
        }

        // What is there already stays where it is.
        foreach (var key in rest.GetKeys())
            element.Add(key, rest.Value(key));
        return element;
    }
}

public sealed class NStatisticInfoList : NData<NStatisticInfo>;
