/*
 * Reads metadata.json from the video folder once, on construction, and sorts its films into lists
 * by tag. GetVideoPathByTag then draws one film from a tag's list by weight and builds its path.
 * When the file is missing, empty or malformed, the map stays empty and each lookup gives an empty
 * text.
 */
using System.Text;
using System.Text.Json;

namespace Client.Features;

/// <summary>Knows the short films that teach the game and lie among the downloads, by what they teach.</summary>
public sealed class NVendrix
{
    private readonly string _folder;
    private readonly Dictionary<string, List<NVendrixVideo>> m_lVoideMap = [];

    public NVendrix(string folder)
    {
        _folder = folder;
        Init();
    }

    /// <summary>
    /// Created at the first use, so metadata that arrives later isn't seen by this instance.
    /// </summary>
    public static NVendrix Instance => field ??= new(Path.Combine(NManagerPlatform.DataFolder, "Video"));

    /// <summary>The path of one of the tag's films, or an empty text.</summary>
    public string GetVideoPathByTag(string tag) =>
        m_lVoideMap.TryGetValue(tag, out var videos) && GetVideoByWeight(videos) is { } video ? $"{_folder}/{video.Location}" : "";

    /// <summary>
    /// Draws a number from 1 to the sum of weights and subtracts each weight until nothing is left.
    /// With weights 1 and 3, a 1 takes the first film and 2 to 4 the second. Weight 0 is never
    /// drawn; an empty list, or one with only zeros, gives null.
    /// </summary>
    public NVendrixVideo? GetVideoByWeight(List<NVendrixVideo> listVideo)
    {
        int drawn = Random.Shared.Next(1, Math.Max(1, listVideo.Sum(static v => v.Weight)) + 1);
        return listVideo.Find(v => (drawn -= v.Weight) <= 0);
    }

    private void Init()
    {
        string path = Path.Combine(_folder, "metadata.json");
        if (!File.Exists(path))
        {
            Log.Info($"{path} is not exist");
            return;
        }

        string content = File.ReadAllText(path, Encoding.UTF8);
        if (content.Length == 0)
        {
            Log.Error($"{path}: content is null or empty");
            return;
        }

        try
        {
            using var json = JsonDocument.Parse(content);
            if (json.RootElement.ValueKind != JsonValueKind.Object)
                Log.Error($"{path}: content is not json");
            else if (!json.RootElement.TryGetProperty("videos", out var videos) || videos.ValueKind != JsonValueKind.Object)
                Log.Error($"{path}: json not has videos or is error");
            else
                Add(videos);
        }
        catch (JsonException)
        {
            Log.Error($"{path}: content is not json");
        }
    }

    /// <summary>Leaves out those that lack something.</summary>
    private void Add(JsonElement videos)
    {
        // The names of the entries under "videos" aren't used, only their values.
        foreach (var video in videos.EnumerateObject().Select(static v => v.Value))
        {
            if (video.ValueKind != JsonValueKind.Object || Value(video, "location") is not { } location || Value(video, "tags") is not { ValueKind: JsonValueKind.Array } tags)
                continue;

            int weight = 1;
            // A missing or null weight counts as 1. Both 3 and "3" are accepted, as the value is
            // parsed from its text; 2.5 or -1 leaves the film out.
            if (Value(video, "weight") is { } given && !(int.TryParse(given.ToString(), out weight) && weight >= 0))
                continue;

            // A film is listed once for each of its tags. A tag that it repeats enters it twice
            // and so doubles its chance there.
            foreach (var tag in tags.EnumerateArray().Where(static t => t.ValueKind != JsonValueKind.Null).Select(static t => t.ToString()))
            {
                if (!m_lVoideMap.TryGetValue(tag, out var list))
                    m_lVoideMap[tag] = list = [];
                list.Add(new(location.ToString(), weight, tag));
            }
        }
    }

    /// <summary>
    /// Treats a property that is null like one that is absent.
    /// </summary>
    private static JsonElement? Value(JsonElement of, string name) =>
        of.TryGetProperty(name, out var value) && value.ValueKind != JsonValueKind.Null ? value : null;
}
