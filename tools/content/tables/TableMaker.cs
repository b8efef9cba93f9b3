namespace Content;

/// <summary>Brings the tables and texts into the game data, after the drawn levels and the calendar have gone into them.</summary>
public static class TableMaker
{
    public static Job Job(Art art)
    {
        var text = Path.GetFullPath(art.Find("../Text"));
        string[] levels = [Path.GetFullPath(art.Find("../levels.txt")), .. Directory.GetFiles(Path.GetFullPath("../levels", text), "*.txt").Order(StringComparer.Ordinal)];
        var calendar = Path.GetFullPath(art.Find("../calendar.txt"));
        var files = Directory.GetFiles(text, "*.bytes", SearchOption.AllDirectories).Order(StringComparer.Ordinal).ToArray();

        return new Job("Text", [.. levels, calendar, .. files, .. art.Files("figures", "*.fig")], output =>
        {
            new LevelMaker(art, text).Make([.. levels.SelectMany(file => LineReader.Read(file, Path.GetFileName(file)))]);
            CalendarMaker.Make(LineReader.Read(calendar, "calendar.txt"), text);
            foreach (var file in files)
                output.Write("Text/" + Path.GetRelativePath(text, file).Replace('\\', '/'), File.ReadAllBytes(file));
        });
    }
}
