using System.Collections;

namespace Client.Ui;

/// <summary>Reads who shall stand where from a panel's bag: texts or numbers, 0 for nobody.</summary>
internal static class ActorIds
{
    public const string Key = "_actorIds";

    public static int[] Read(NIntent data, int count)
    {
        var ids = new int[count];
        int i = 0;
        foreach (var id in data.Value<IEnumerable>(Key) ?? Array.Empty<int>())
        {
            if (i < count)
                ids[i++] = id.AsInt() ?? 0;
        }

        return ids;
    }
}
