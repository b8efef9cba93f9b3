/*
 * Paints each film picture by picture and streams the raw pixels into ffmpeg, which packs them
 * with the tune. Jobs gives one job to each film file and lists with it the parts, figures, tunes
 * and drawings that its films may use. Make writes the tune to a temporary folder first, since
 * ffmpeg opens it as its second input, then freezes the recipe for each picture with Moment and
 * paints it with Scenes.
 */
using System.Diagnostics;

namespace Content;

/// <summary>Makes films from moving scenes and a tune. Machines without ffmpeg, which couldn't play them either, get none.</summary>
public static class FilmMaker
{
    private const float PicturesPerSecond = 24;

    public static IEnumerable<Job> Jobs(Art art)
    {
        if (!(Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, "ffmpeg"))))
            return [];

        string[] parts = [.. art.PartFiles, .. art.Files("figures", "*.fig"), .. art.Files("tunes", "*.tune")];
        return art.Files("films", "*.film").Select(file => new Job(art.Short(file), [file, .. parts, .. Drawings(art, file)], output =>
        {
            foreach (var film in LineReader.Read(file, art.Short(file)))
                output.Write(film.Name + ".mp4", film.Make(film => Make(art, film)));
        }));
    }

    /// <summary>A line that can't be read is for the job itself to tell.</summary>
    private static IEnumerable<string> Drawings(Art art, string file) =>
        File.ReadLines(file).Select(line => line.Trim().Split(' ')).Where(words => words is ["drawing", _, ..]).SelectMany(words => art.Drawings(words[1]));

    private static byte[] Make(Art art, Line film)
    {
        var folder = Directory.CreateTempSubdirectory("film");
        try
        {
            var (sound, result) = (Path.Combine(folder.FullName, "sound.wav"), Path.Combine(folder.FullName, "film.mp4"));
            File.WriteAllBytes(sound, Tune(art, film));
            var seconds = film.Get("seconds", 1f);
            // Raw video has no header, so ffmpeg cuts the stream into pictures by this size alone.
            // Each painted picture must have just as many pixels, four bytes each, or all later
            // ones shift.
            var size = film.Word(2);
            using var coder = Process.Start(new ProcessStartInfo("ffmpeg",
            [
                "-v", "error", "-f", "rawvideo", "-pix_fmt", "rgba", "-s", size, "-r", $"{PicturesPerSecond}", "-i", "-", "-i", sound,
                "-af", $"afade=out:st={seconds - 1}:d=1", "-t", $"{seconds}", "-c:v", "mpeg4", "-q:v", "3", "-c:a", "aac", result,
            ])
            { RedirectStandardInput = true })!;
            // Closing this stream tells ffmpeg that no more pictures come. Without that,
            // WaitForExit below would wait for ever.
            using (var pictures = coder.StandardInput.BaseStream)
            {
                // A film of 2.5 seconds gets 60 pictures, the last at 59/24, just before the end.
                for (var i = 0; i < seconds * PicturesPerSecond; i++)
                {
                    using var picture = new Scenes(art, Moment.Of(film, i / PicturesPerSecond)!).Paint();
                    pictures.Write(picture.GetPixelSpan());
                }
            }

            coder.WaitForExit();
            return coder.ExitCode == 0 ? File.ReadAllBytes(result) : throw film.Fault("ffmpeg can't pack this film");
        }
        finally
        {
            // The result is in memory by now, and the folder goes even when painting or packing
            // fails.
            folder.Delete(recursive: true);
        }
    }

    private static byte[] Tune(Art art, Line film)
    {
        var name = film.Get("tune", "");
        // Sheets are read file by file only until the name turns up.
        var tune = art.Files("tunes", "*.tune").SelectMany(file => LineReader.Read(file, art.Short(file))).FirstOrDefault(tune => tune.Name == name);
        return new Sheet(tune ?? throw film.Fault($"there is no tune '{name}'")).Play();
    }
}
