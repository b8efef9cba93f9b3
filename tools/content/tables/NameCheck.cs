namespace Content;

/// <summary>Finds pictures, models, effects and sounds that a table names and that the build doesn't make.</summary>
public static class NameCheck
{
    /// <summary>The address of what a column names; {0} stands for the cell.</summary>
    private static readonly (string Table, string Column, string[] Addresses)[] Named =
    [
        ("NModelInfos", "FBX", ["{0}"]),
        ("NHeroInfos", "UIIcon", ["UITexture/HeroIcon/{0}"]),
        ("NMonsterInfos", "UIIcon", ["UITexture/HeroIcon/{0}"]),
        ("NShenShouInfos", "UIIcon", ["UITexture/ShenShouIcon/{0}"]),
        ("NSkillInfos", "UI", ["UITexture/SkillIcon/{0}"]),
        ("NBuffInfos", "UIIcon", ["UITexture/Buff/{0}"]),
        ("N*Infos", "Effect", ["Effect/{0}"]),
        ("N*Infos", "EffectFeature", ["Effect/{0}"]),
        ("N*Infos", "EffectDecorate", ["Effect/{0}"]),
        ("NParameterInfos", "AppearEffect", ["Effect/{0}"]),
        ("NParameterInfos", "DisappearEffect", ["Effect/{0}"]),
        ("NAudioInfos", "ElementName", ["Audio/Game/{0}", "Audio/UI/{0}"]),
        ("Data/DataItem", "RESOURCE_NAME", ["UITexture/StuffIcon/{0}"]),
        ("Data/DataActivity", "ICON", ["UITexture/StuffIcon/{0}", "UITexture/TargetList/{0}"]),
        ("Data/DataLevel", "NORMAL_BGM", ["Audio/BGM/{0}"]),
        ("Data/DataLevel", "BOSS_BGM", ["Audio/BGM/{0}"]),
        ("Scene*", "TemplateID", ["{0}"]),
    ];

    /// <param name="templates">Where those are that nobody has to make.</param>
    public static IEnumerable<string> Faults(string content, string templates)
    {
        var made = new[] { content, templates }.SelectMany(folder => Directory.GetFiles(folder, "*", SearchOption.AllDirectories)
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'))).ToHashSet();

        return from named in Named
               from file in Directory.GetFiles(Path.Combine(content, "Text"), named.Table + ".bytes")
               from cell in Cells(file, named.Column).Distinct()
               where !named.Addresses.Any(address => made.Contains(string.Format(address, cell)))
               select $"{Path.GetFileName(file)} names {string.Format(named.Addresses[0], cell)}, which nothing makes";
    }

    /// <summary>A cell may hold several names, each behind the moment that it belongs to: "OnBorn:puff_white;OnDie:hit_amber".</summary>
    private static IEnumerable<string> Cells(string file, string column)
    {
        var rows = File.ReadLines(file).Select(line => line.Split('@')).ToArray();
        var place = Array.IndexOf(rows[0], column);
        return place < 0 ? [] : rows.Skip(1).Where(row => row.Length > place && row[place] != "")
            .SelectMany(row => row[place].Split(';')).Select(name => name[(name.IndexOf(':') + 1)..]);
    }
}
