namespace Client.Config;

/// <summary>A row of a table. The properties marked with <see cref="ColumnAttribute"/> are read from it.</summary>
public abstract class NDataElement
{
    public int ID { get; set; } = -1;
    public string ElementName { get; set; } = "";

    /// <summary>Fills the properties that name a column, many of which can only be set while the row is made. The build writes this for each class.</summary>
    public virtual NCSVElement Cells
    {
        init
        {
            var (id, name) = Keys;
            if (value.Next(id, out var cell))
                ID = CellFormats.ReadInt32(cell);
            if (name != "" && value.Next(name, out cell))
                ElementName = cell.ToString();
        }
    }

    /// <summary>The columns of the id and the name.</summary>
    protected virtual (string Id, string Name) Keys => ("ID", "ElementName");

    /// <summary>Derives values from the columns, once they have been read.</summary>
    public virtual void LoadData(NCSVElement element) { }

    /// <summary>The row's columns as text, for tables that the client writes.</summary>
    public virtual NCSVElement SaveData()
    {
        var element = new NCSVElement();
        element.Add(Keys.Id, CellFormats.Text(ID));
        if (Keys.Name != "")
            element.Add(Keys.Name, ElementName);
        SaveColumns(element);
        return element;
    }

    /// <summary>Adds the properties that name a column. The build writes this as well.</summary>
    protected virtual void SaveColumns(NCSVElement element) { }

    /// <summary>Rewards written as "kind,id,count;kind,id,count".</summary>
    public static List<NRewardItemData> ParseAward(ReadOnlySpan<char> text, bool isVip = false, bool badIsZero = false)
    {
        var rewards = new List<NRewardItemData>();
        foreach (var reward in text.Split(';'))
        {
            if (text[reward].IsEmpty)
                continue;

            var parts = CellFormats.ReadFirst(text[reward], 3, CellFormats.ReadInt32, badIsZero ? Pieces.BadIsZero : Pieces.Strict);
            rewards.Add(new NRewardItemData { AwardType = parts[0], AwardId = parts[1], AwardCount = parts[2], RewardVip = isVip ? 1 : 0 });
        }

        return rewards;
    }

    /// <summary>The names of a text of the form "moment:name,name;moment:name".</summary>
    public static List<string> String2Array(string value) =>
        [.. Pairs(value).SelectMany(pair => pair.Value.Split(',', StringSplitOptions.RemoveEmptyEntries))];

    /// <summary>The names of a text of the form "moment:name;moment:name" by moment.</summary>
    public static Dictionary<string, string> String2Dict(string value) => Pairs(value).ToDictionary(pair => pair.Key, pair => pair.Value);

    /// <summary>Adds the names that a list doesn't have yet.</summary>
    public static void AddList(IEnumerable<string> names, List<string> list)
    {
        foreach (var name in names)
        {
            if (name != "" && !list.Contains(name))
                list.Add(name);
        }
    }

    /// <summary>Takes "key:value;key:value" apart.</summary>
    protected static IEnumerable<(string Key, string Value)> Pairs(string text) => text.Split(';', StringSplitOptions.RemoveEmptyEntries)
        .Select(piece => piece.Split(':') is [var key, var value, ..] ? (key, value) : throw new FormatException($"\"{piece}\" has no \":\""));

    /// <summary>The awards of tables that give each of five a type, an id and a count column. Empty ones are included, with the number for none.</summary>
    protected static NRewardItemData[] ReadAwards(NCSVElement element, int none = 0) => [.. Enumerable.Range(1, 5).Select(place => new NRewardItemData
    {
        AwardType = element.Read($"AWARD_TYPE_{place}", none),
        AwardId = element.Read($"AWARD_ID_{place}", none),
        AwardCount = element.Read($"AWARD_COUNT_{place}", none),
    })];
}
