namespace Content;

/// <summary>
/// Brings the tables and texts into the game data and adds what is made of the heroes, the drawn levels and the calendar. A table
/// that is made as a whole has nothing but its columns where people write.
/// </summary>
public static class TableMaker
{
    public static Job Job(Art art)
    {
        var text = Path.GetFullPath(art.Find("../Text"));
        string[] levels = [Path.GetFullPath(art.Find("../levels.txt")), .. Directory.GetFiles(Path.GetFullPath("../levels", text), "*.txt").Order(StringComparer.Ordinal)];
        var heroes = Path.GetFullPath(art.Find("../heroes.txt"));
        var calendar = Path.GetFullPath(art.Find("../calendar.txt"));
        var files = Directory.GetFiles(text, "*.bytes", SearchOption.AllDirectories).Order(StringComparer.Ordinal).ToArray();

        return new Job("Text", [.. levels, calendar, heroes, .. files, .. art.Files("figures", "*.fig")], output =>
        {
            RecipeException.ThrowAny(files.SelectMany(file => TableCheck.Faults(text, file)));
            foreach (var file in files)
                output.Write("Text/" + Path.GetRelativePath(text, file).Replace('\\', '/'), Heroes.Read(art, file));

            var made = Path.Combine(output.Folder, "Text");
            new LevelMaker(art, made).Make([.. levels.SelectMany(file => LineReader.Read(file, Path.GetFileName(file)))]);
            CalendarMaker.Make(LineReader.Read(calendar, "calendar.txt"), made);
        });
    }
}
