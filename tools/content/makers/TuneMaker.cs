namespace Content;

/// <summary>Plays tunes from their sheets. A sheet has chords, voices and drums for each section, and says in which order the sections come.</summary>
public static class TuneMaker
{
    public static IEnumerable<Job> Jobs(Art art) => art.Files("tunes", "*.tune").Select(file => new Job(art.Short(file), [file], output =>
    {
        foreach (var tune in LineReader.Read(file, art.Short(file)))
            output.Write(tune.Name + ".wav", tune.Make(static sheet => new Sheet(sheet).Play()));
    }));
}
