/*
 * Gathers the addresses of all that exists in one set, then looks up there what the columns in
 * Named refer to. Faults fills the set from the built files, the templates, and the rows of the
 * sound, model, sprite and text lists. For each entry of Named it then opens the matching tables,
 * lets Cells take the names out of the column, and puts them into the address patterns. Place is
 * asked only for names that aren't found, to point at the line where somebody wrote them. To check
 * another column, it is enough to add an entry to Named, provided that its addresses have the form
 * used in the set.
 */
namespace Content;

/// <summary>Finds pictures, models, effects, sounds and texts that a table names and that the build doesn't make, or that lack a row of their own.</summary>
public static class NameCheck
{
    /// <summary>The address of what a column names; {0} stands for the cell.</summary>
    private static readonly (string Table, string Column, string[] Addresses)[] Named =
    [
        ("NModelInfos", "FBX", ["{0}"]),
        ("NHeroInfos", "UIIcon", ["UITexture/HeroIcon/{0}"]),
        ("NMonsterInfos", "UIIcon", ["UITexture/HeroIcon/{0}"]),
        ("NMonsterInfos", "FSkillIcons", ["UITexture/SkillIcon/{0}"]),
        ("NPropInfos", "UIIcon", ["UITexture/HeroIcon/{0}"]),
        ("NShenShouInfos", "UIIcon", ["UITexture/ShenShouIcon/{0}"]),
        ("NShenShouInfos", "AttackSkillICon", ["UITexture/SkillIcon/{0}"]),
        ("NShenShouInfos", "ASkill01ICon", ["UITexture/SkillIcon/{0}"]),
        ("NShenShouInfos", "ASkill02ICon", ["UITexture/SkillIcon/{0}"]),
        ("NSkillInfos", "UI", ["UITexture/SkillIcon/{0}"]),
        ("NBuffInfos", "UIIcon", ["UITexture/Buff/{0}"]),
        ("N*Infos", "Effect", ["Effect/{0}"]),
        ("N*Infos", "EffectFeature", ["Effect/{0}"]),
        ("N*Infos", "EffectDecorate", ["Effect/{0}"]),
        ("N*Infos", "Audio", ["NAudioInfos/{0}"]),
        ("N*Infos", "ModelPrefab", ["NModelInfos/{0}"]),
        ("NModelInfos", "Textures", ["{0}"]),
        ("NEmoticonInfos", "Resource", ["Sprites/{0}"]),
        ("NLevelInfos", "SceneFog", ["SceneAssemble/Effects/{0}"]),
        ("Scene*Light", "LightmapFars", ["{0}"]),
        ("NParameterInfos", "WarningAudio", ["NAudioInfos/{0}"]),
        ("NParameterInfos", "AppearAudio", ["NAudioInfos/{0}"]),
        ("NParameterInfos", "AppearEffect", ["Effect/{0}"]),
        ("NParameterInfos", "DisappearEffect", ["Effect/{0}"]),
        ("NAudioInfos", "ElementName", ["Audio/Game/{0}", "Audio/UI/{0}"]),
        ("Data/DataItem", "RESOURCE_NAME", ["UITexture/StuffIcon/{0}"]),
        ("Data/DataActivity", "ICON", ["UITexture/StuffIcon/{0}", "UITexture/TargetList/{0}"]),
        ("Data/DataActivity", "FUNCTION_DESCRIPTION", ["English/{0}"]),
        ("Data/DataActivity", "FUNCTION_TIPS", ["English/{0}"]),
        ("Data/DataAutoJunglingConfig", "RESOURCE_BG", ["UITexture/Jungling/{0}"]),
        ("Data/DataAutoJunglingConfig", "RESOURCE_BOSS", ["UITexture/Jungling/{0}"]),
        ("Data/DataEvent", "EVENT_NAME", ["English/{0}"]),
        ("Data/DataEvent", "RESOURCE_NAME", ["Sprites/{0}"]),
        ("Data/DataExtraPropertyInfo", "ICON", ["Sprites/{0}"]),
        ("Data/DataExtraPropertyInfo", "DISPLAY_NAME_CN", ["English/{0}"]),
        ("Data/DataGuildBattleMapPoint", "POINT_NAME_CN_KEY", ["English/{0}"]),
        ("Data/DataGuildBattleMapPoint", "POINT_DESC_CN_KEY", ["English/{0}"]),
        ("Data/DataInvitation", "NOTICE", ["English/{0}"]),
        ("Data/DataProductList", "DESC_1", ["English/{0}"]),
        ("Data/DataProductList", "DESC_2", ["English/{0}"]),
        ("Data/DataRecommendTaskList", "TITLE", ["English/{0}"]),
        ("Data/DataRecommendTaskList", "CONTENT", ["English/{0}"]),
        ("Data/DataRecommendTaskList", "ICON", ["Sprites/{0}"]),
        ("Data/DataRemainsLevel", "NAME", ["English/{0}"]),
        ("Data/DataRemainsTerrainInfo", "PICTURE", ["CubModel/Prefab/{0}"]),
        ("Data/DataRemainsElementInfo", "NAME", ["English/{0}"]),
        ("Data/DataRemainsElementInfo", "INFO", ["English/{0}"]),
        ("Data/DataRemainsElementInfo", "ICON", ["Sprites/{0}", "UITexture/HeroIcon/{0}"]),
        ("Data/DataRemainsElementInfo", "PICTURE", ["CubModel/Prefab/{0}"]),
        ("Data/DataRemainsEvent", "INFO", ["English/{0}"]),
        ("Data/DataRemainsEvent", "TALK", ["English/{0}"]),
        ("Data/DataStaticMail", "SENDER_NAME", ["English/{0}"]),
        ("Data/DataStaticMail", "TITLE", ["English/{0}"]),
        ("Data/DataStaticMail", "CONTENT", ["English/{0}"]),
        ("Data/DataLevel", "NORMAL_BGM", ["Audio/BGM/{0}"]),
        ("Data/DataLevel", "BOSS_BGM", ["Audio/BGM/{0}"]),
        ("Scene*", "TemplateID", ["{0}"]),
    ];

    /// <param name="content">Where people write, also the templates, which nobody has to make.</param>
    /// <param name="built">What the build has made of it.</param>
    public static IEnumerable<string> Faults(string content, string built)
    {
        // Addresses are relative to their folder, with forward slashes and no extension:
        // UITexture/Buff/burn.png becomes "UITexture/Buff/burn". Patterns in Named have to be
        // written the same way.
        var made = new[] { built, Path.Combine(content, "ui") }.SelectMany(folder => Directory.GetFiles(folder, "*", SearchOption.AllDirectories)
            .Select(file => Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'))).ToHashSet();
        // A column that names a sound needs a row in NAudioInfos, and the sound file alone isn't
        // enough. Whether that row has its file is checked by the entry for NAudioInfos itself.
        made.UnionWith(Cells(Path.Combine(built, "Text/NAudioInfos.bytes"), "ElementName").Select(static name => "NAudioInfos/" + name));
        // The cells of ModelPrefab carry the "Model/" themselves: "Model/wolf" is found if
        // NModelInfos has a row "wolf", while a bare "wolf" is reported.
        made.UnionWith(Cells(Path.Combine(built, "Text/NModelInfos.bytes"), "ElementName").Select(static name => "NModelInfos/Model/" + name));
        // Sprites are known by the index, where the name ends at the first space, so a name that
        // contains a space would be cut short.
        made.UnionWith(File.ReadLines(Path.Combine(built, "Sprites/index.txt")).Select(static line => "Sprites/" + line.Split(' ')[0]));
        // 0 stands for no text.
        made.UnionWith(((string[])["English", "English_Activity"]).SelectMany(file => File.ReadLines(Path.Combine(built, $"Text/{file}.bytes")))
            .Select(static line => line.Split(',')[0]).Prepend("0").Select(static key => "English/" + key));

        // The table may be a pattern, so "N*Infos" goes through all tables that fit it. One
        // existing address is enough: an activity's icon may lie in StuffIcon or in TargetList. If
        // none exists, the report shows only the first. Distinct reports a name once per table and
        // column, however many rows use it.
        return from named in Named
               from file in Directory.GetFiles(Path.Combine(built, "Text"), named.Table + ".bytes")
               from cell in Cells(file, named.Column).Distinct()
               where !named.Addresses.Any(address => made.Contains(string.Format(address, cell)))
               select $"{Place(content, Path.GetRelativePath(built, file), cell)} names {string.Format(named.Addresses[0], cell)}, which isn't there";
    }

    /// <summary>The line that names something. Rows that are made, such as those of levels, have none in their table.</summary>
    private static string Place(string content, string table, string name)
    {
        // This takes the first line that contains the name anywhere, in the table of the same path
        // where people write. That table has to exist there too, as reading a missing one throws.
        var line = Array.FindIndex(File.ReadAllLines(Path.Combine(content, table)), line => line.Contains(name));
        // FindIndex counts from 0 and editors from 1. Without a match it gives -1, and the table
        // alone is named.
        return line < 0 ? table : $"{table}:{line + 1}";
    }

    /// <summary>A cell may hold several names, each behind the moment that it belongs to: "OnBorn:puff_white;OnDie:hit_amber,hit_steel".</summary>
    private static IEnumerable<string> Cells(string file, string column)
    {
        var rows = File.ReadLines(file).Select(line => line.Split('@')).ToArray();
        // The first line holds the column names. Tables that match a pattern needn't all have the
        // column: without it the place is -1, and the table yields nothing.
        var place = Array.IndexOf(rows[0], column);
        // Rows that end before the column and empty cells name nothing. The example above gives
        // puff_white, hit_amber and hit_steel. A name without a moment stays whole, because
        // IndexOf gives -1 and the cut then begins at 0.
        return place < 0 ? [] : rows.Skip(1).Where(row => row.Length > place && row[place] != "")
            .SelectMany(row => row[place].Split(';')).SelectMany(name => name[(name.IndexOf(':') + 1)..].Split(','));
    }
}
