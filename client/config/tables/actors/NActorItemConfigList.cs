namespace Client.Config;

public sealed class NActorItemConfigList : NData<NActorItemConfig>
{
    private readonly Dictionary<string, NActorItemConfig> _rows = [];

    public static string Encode(int actorId, int quality) => $"{actorId};{quality}";

    public override void Load(string text)
    {
        base.Load(text);
        _rows.Clear();

        foreach (var row in ElementList)
        {
            string key = Encode(row.ActorID, row.Quality);
            if (_rows.ContainsKey(key))
                Log.Error($"There are same actorId, quality, seq.Id = {row.ID}");
            _rows[key] = row;
        }
    }

    public NActorItemConfig? ActorEquipConfig(int actorId, int quality) => _rows.GetValueOrDefault(Encode(actorId, quality));

    /// <summary>The item for one of the places, counted from 1, or -1.</summary>
    public int ActorEquipConfig(int actorId, int quality, int seq) => ActorEquipConfig(actorId, quality)?.ItemIDs[seq - 1] ?? -1;

    /// <summary>The stars that a hero needs to rise from a quality, or -1. They stand in the row that follows.</summary>
    public int GetPrmoteStarByID(int actorId, int quality)
    {
        var next = ActorEquipConfig(actorId, quality) is { } row ? ElementList.ElementAtOrDefault(ElementList.IndexOf(row) + 1) : null;
        return next?.ActorID == actorId ? next.PromoteStar : -1;
    }
}
