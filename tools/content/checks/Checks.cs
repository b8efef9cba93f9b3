using System.Text;

namespace Content;

/// <summary>Looks through all that was made.</summary>
public static class Checks
{
    private static readonly string[] Texts = [".bytes", ".json", ".lua", ".txt", ".ui"];

    /// <summary>What the first of them finds. The later ones would repeat it in other words, or find nothing but its consequences.</summary>
    /// <param name="content">Where people write.</param>
    /// <param name="built">What the build has made of it.</param>
    public static string[] Faults(string content, string built)
    {
        string[] remarks = [];
        Func<IEnumerable<string>>[] checks =
        [
            () => [.. Garbled(content), .. ColumnCheck.Faults(content)],
            () => LoadCheck.Faults(content, built, out remarks),
            () => [.. NameCheck.Faults(content, built), .. HeroCheck.Faults(built), .. WordCheck.Faults(content, built)],
            () => [.. RowCheck.Faults(content), .. RewardCheck.Faults(content)],
            () => remarks,
        ];
        return checks.Select(static check => check().Distinct().ToArray()).FirstOrDefault(static faults => faults.Length > 0, []);
    }

    /// <summary>Letters of another encoding reach players as "Voc\uFFFD". What desktops and editors leave in a folder, such as .DS_Store, isn't read.</summary>
    public static IEnumerable<string> Garbled(string content) =>
        from file in Directory.GetFiles(content, "*", SearchOption.AllDirectories)
        let name = Path.GetRelativePath(content, file)
        where Texts.Contains(Path.GetExtension(file)) && !name.StartsWith("art", StringComparison.Ordinal)
        let text = Encoding.UTF8.GetString(File.ReadAllBytes(file))
        let place = text.IndexOf('\uFFFD')
        where place >= 0
        select $"{name}:{text.AsSpan(0, place).Count('\n') + 1} isn't saved as UTF-8";
}
