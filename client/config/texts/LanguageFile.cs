namespace Client.Config;

/// <summary>Files of texts: a line holds a key, a comma and the text, in which "\n" stands for a new line. "#" begins a comment.</summary>
public static class LanguageFile
{
    /// <summary>The texts of a file; none if it can't be read.</summary>
    public static async Task<Dictionary<string, string>> Load(string path)
    {
        try
        {
            return Read(path, await NLoadResource.Source.Load(path));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"ManagerLanager Read TextResource Failed! {e.Message}");
            return [];
        }
    }

    public static Dictionary<string, string> Read(string path, string file)
    {
        var texts = new Dictionary<string, string>();
        int number = 0;
        using var lines = new StringReader(file);
        while (lines.ReadLine() is { } line)
        {
            number++;
            if (line is "" or ['#', ..])
                continue;

            int comma = line.IndexOf(',');
            if (comma < 0)
                Log.Error($"{path}:{number} has no comma");
            else if (!texts.TryAdd(line[..comma], line[(comma + 1)..].Replace(@"\n", "\n")))
                Log.Error($"Not allowed same key({line[..comma]}) in file({path})");
        }

        return texts;
    }
}
