namespace Client.Game;

/// <summary>How qualities look. A quality such as 32 is a colour, here blue, and a grade above it, here +2.</summary>
public sealed partial class NManagerGame
{
    private const int SkinNumbers = 1_000_000;
    private const string White = "[ffffff]";

    /// <summary>The colour tags of texts, by the colour's number.</summary>
    public static readonly string[] sQualityColor = [White, White, "[87e87f]", "[7fb3e8]", "[cc5ce8]", "[ffd146]"];

    public static readonly Color[] iQualityColor = [.. sQualityColor.Select(tag => Color.Parse(tag.AsSpan(1, 6)))];

    /// <summary>The codes that a quality passes through.</summary>
    public static readonly int[] Qualities = [10, 20, 21, 30, 31, 32, 40, 41, 42, 43, 44, 50, 51, 52, 53, 54];

    /// <summary>Those that strengthen a weapon or a guardian beast when it has passed them.</summary>
    public static readonly int[] StageQualities = [10, 20, 21, 30, 31, 32, 40, 41, 42, 43];

    public static int QualityByInt(int quality) => quality / 10 * 10;

    public static int QualityValue(int quality) => quality % 10;

    public static string QualityNameByInt(int quality) => $"c2bgq{quality}";

    public static string LittleQualityNameByInt(int quality) => $"c2bgx{quality}";

    public static string LittleQualityFragmentNameByInt(int quality) => $"c2bgq{quality / 10}";

    public static string ShenShouQualityNameByInt(int quality) => $"s1bgq{quality}";

    /// <summary>The mark of how rare a hero is, from 1 to 4.</summary>
    public static string QualificationNameByInt(int qualification) => $"iplogo0{8 - qualification}";

    /// <summary>The quality one step below.</summary>
    public static int QualityLastId(int quality) => Qualities[Math.Max(0, Array.IndexOf(Qualities, quality) - 1)];

    public static string QualityColor(int quality) => sQualityColor[ColourOf(quality)];

    public static Color QualityColorEx(int quality) => iQualityColor[ColourOf(quality)];

    /// <summary>The hero behind a skin, which is numbered after it with one more digit.</summary>
    public static int BaseActorId(int actorid) => actorid >= SkinNumbers ? actorid / 10 : actorid;

    /// <summary>A hero's name with the grade behind it.</summary>
    public static string QualityNameText(int quality, int actorid)
    {
        int hero = BaseActorId(actorid);
        var name = NManagerLanguage.TextByKeyAndValue(hero + NUtils.NumberOffset(hero, 1));
        return quality == 1 || QualityValue(quality) == 0 ? name : $"{name}{QualityColor(quality)} +{QualityValue(quality)}";
    }

    public static string QualityDescribe(int quality, int blankCount = 0)
    {
        var text = NManagerLanguage.TextByKeyAndValue($"quality_describe_{quality / 10}");
        return QualityValue(quality) == 0 ? text : $"{text}{new string(' ', blankCount)}+{QualityValue(quality)}";
    }

    public static string QualityDescribeWithColor(int quality, int blankCount = 0) =>
        $"{QualityColor(quality)}{QualityDescribe(quality, blankCount)}[-]";

    /// <summary>Unknown ones are white.</summary>
    private static int ColourOf(int quality) => quality >= 0 && quality / 10 < sQualityColor.Length ? quality / 10 : 0;
}
