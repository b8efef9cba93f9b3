namespace Client.Config;

/// <summary>
/// Tidies the XML that a spreadsheet of skills is exported to, in place: numbered elements lose their numbers,
/// lines without a value go, and an element named "ditto" continues the one before.
/// </summary>
public static class NManagerExcel
{
    private static readonly string[] Numbered = ["Orb1", "Orb2", "Orb3", "Orb4", "Key1", "Key2"];

    private static readonly string[] Unset =
    [
        "<Orb>Null</Orb>", "<CreatureSize>Null</CreatureSize>", "<CreatureAttack>Null</CreatureAttack>", "<AttackMode>Null</AttackMode>",
        "<MoveMode>Null</MoveMode>", "<SelectMode>Null</SelectMode>", "<Actions/>", "<AttackFormular/>", "<DefenceFormular/>",
    ];

    private static readonly string[] Continued = ["Bolt", "Buff", "Ring"];

    public static void ProcessData(string path) => File.WriteAllText(path, Tidy(File.ReadAllLines(path)));

    private static string Tidy(IEnumerable<string> lines)
    {
        var text = string.Concat(lines.Select(line => TidyLine(line) + "\n"));
        foreach (var element in Continued)
            text = text.Replace($"\t</{element}>\n\n\t<{element}>\n\n\t\t<{element}Name>ditto</{element}Name>", "");
        return text;
    }

    private static string TidyLine(string line)
    {
        foreach (var element in Numbered)
            line = line.Replace($"<{element}>", $"<{element[..^1]}>").Replace($"</{element}>", $"</{element[..^1]}>");
        return Unset.Any(line.Contains) ? "" : line;
    }
}
