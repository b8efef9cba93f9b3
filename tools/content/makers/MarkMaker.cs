namespace Content;

/// <summary>Draws the white pictures for marks on the ground and for particles, each on its own, because they are tinted, turned and repeated.</summary>
public static class MarkMaker
{
    public static IEnumerable<Job> Jobs(Art art) => art.Files("marks", "*.svg").Select(file => new Job(art.Short(file), [file], output =>
    {
        using var picture = Drawing.Load(file);
        output.Write($"Mark/{Path.GetFileNameWithoutExtension(file)}.png", picture);
    }));
}
