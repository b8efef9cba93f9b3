namespace Client.Config;

/// <summary>A buff: every damage, heal, change of an attribute and state that a battle knows.</summary>
public sealed partial class NBuffInfo : NDataElement
{
    /// <summary>Effects by moment: "OnBorn:name;OnLive:name"; the moments that end in "UI" belong to the portrait.</summary>
    [Column] public string Effect { get; init; } = "";
    [Column] public string Audio { get; init; } = "";
    [Column] public string UIIcon { get; init; } = "";
    [Column] public EBuffType Type { get; init; }
    [Column] public FP DelayTime { get; init; }
    [Column] public FP Duration { get; init; } = -1;

    /// <summary>
    /// The values of the kind's formula, which NBuffObj has. Those of damage: what the skill adds to the attack at its first level,
    /// what each further level adds, and what all of it is multiplied by.
    /// </summary>
    [Column] public FP Param1 { get; init; }
    [Column] public FP Param2 { get; init; }
    [Column] public FP Param3 { get; init; }

    /// <summary>The odds that it takes hold.</summary>
    [Column] public FP Param4 { get; init; }

    /// <summary>The kinds that an immunity keeps off, or that a debuff works against: "kind,kind".</summary>
    [Column] public string Param5 { get; init; } = "";

    /// <summary>A tag; a debuff works only against buffs of its own tag.</summary>
    [Column] public string Param6 { get; init; } = "";

    /// <summary>Buffs that the target must carry: "id,id;id", one whole group of them.</summary>
    [Column] public string Param7 { get; init; } = "";

    /// <summary>Buffs that the target must not carry, in the same form.</summary>
    [Column] public string Param8 { get; init; } = "";

    /// <summary>Buffs whose arrival fires <see cref="PassiveActionIDs"/>: "id,id".</summary>
    [Column] public string Param9 { get; init; } = "";
    [Column("Param9")] public int[] AnsweredBuffs { get; init; } = [];

    /// <summary>How many buffs of this id a target may carry; empty for any number.</summary>
    [Column] public string Param10 { get; init; } = "";

    [Column] public int TypeTag { get; init; }
    [Column("ImmuneType")] public int[]? ImmuneTypes { get; init; }

    /// <summary>What takes the place of <see cref="Param3"/> for each of the caster's later looks.</summary>
    [Column] public FP Param3_1 { get; init; }
    [Column] public FP Param3_2 { get; init; }
    [Column] public FP Param3_3 { get; init; }

    [Column("ActionID")] public int[]? ActionIDs { get; init; }
    [Column("NewActionID")] public int[]? NewActionIDs { get; init; }
    [Column("PassiveActionID")] public int[]? PassiveActionIDs { get; init; }

    /// <summary>How many turns it lasts: one count for both sides, or one for the attackers and one for the defenders.</summary>
    [Column("TurnCount")] private int[] TurnCounts { get; init; } = [];
    public int AttackTurnCount => TurnCounts.Length > 0 ? TurnCounts[0] : 0;
    public int DefendTurnCount => TurnCounts.Length > 1 ? TurnCounts[1] : AttackTurnCount;
    public bool BIgnoreActorSide => TurnCounts.Length > 1;

    [Column] public int DelayTurnCount { get; init; }

    /// <summary>Extra damage by the target's class, by its id and by the kind of battle.</summary>
    public Dictionary<EClassType, FP> ToClassDict { get; private set; } = [];
    public Dictionary<int, FP> ToActorIDDict { get; private set; } = [];
    public Dictionary<EGameType, FP> ToGameDict { get; private set; } = [];
    public Dictionary<EGameType, FP> GameTypeCritRatioDict { get; private set; } = [];

    /// <summary>Below this share of the target's health, the damage grows by that ratio.</summary>
    public FP[] HPRatioDamage { get; private set; } = [0, 0];

    /// <summary><see cref="Param3"/> for a caster whose look has reached a level. A row without a value for it keeps the common one.</summary>
    public FP Param3For(int look)
    {
        var own = look switch
        {
            1 => Param3_1,
            2 => Param3_2,
            3 => Param3_3,
            _ => FP.Zero,
        };
        return own.Raw == 0 ? Param3 : own;
    }

    public override void LoadData(NCSVElement element)
    {
        ToClassDict = Ratios(element, "ToClassType", CellFormats.ReadMember<EClassType>);
        ToActorIDDict = Ratios(element, "ToActorID", CellFormats.ReadInt32);
        ToGameDict = Ratios(element, "ToGameType", CellFormats.ReadMember<EGameType>);
        GameTypeCritRatioDict = Ratios(element, "GameTypeCritRatio", CellFormats.ReadMember<EGameType>);

        try
        {
            if (element.Find("HPRatioDamage") is { IsEmpty: false } cell && CellFormats.ReadArray(cell, ':', Pieces.SkipEmpty, CellFormats.ReadFP) is { Length: >= 2 } pair)
                HPRatioDamage = pair;
        }
        catch (FormatException)
        {
            Log.Error($"{ID} HPRatioDamage is wrong!");
        }
    }

    /// <summary>A fault keeps what stands before it, so that one bad ratio doesn't cost the whole table.</summary>
    private Dictionary<TKey, FP> Ratios<TKey>(NCSVElement element, string column, CellParser<TKey> readKey) where TKey : notnull
    {
        var ratios = new Dictionary<TKey, FP>();
        var cell = element.Find(column);
        if (cell.IsEmpty)
            return ratios;

        foreach (var range in cell.Split(';'))
        {
            try
            {
                foreach (var (key, ratio) in CellFormats.ReadDictionary(cell[range], Pieces.Strict, readKey, CellFormats.ReadFP))
                    ratios.Add(key, ratio);
            }
            catch (Exception e) when (e is FormatException or ArgumentException)
            {
                Log.Error($"{ID} {column} is wrong!");
                break;
            }
        }

        return ratios;
    }
}
