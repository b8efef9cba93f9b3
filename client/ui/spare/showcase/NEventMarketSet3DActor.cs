/*
 * Fills or clears the stands of render3DPoint through ModelStands. Without "_isList" the bag sets
 * a single stand; with it, "_isShow" decides between filling the row from the list of ids and
 * emptying it.
 */
using System.Numerics;

namespace Client.Ui;

/// <summary>A row of figures on stands, which its bag sets one by one or all together.</summary>
public sealed class NEventMarketSet3DActor : NTreeLeafData
{
    private static readonly Vector3 ToTheViewer = new(0, -180, 0);

    [Authored] public Node[] render3DPoint { get; set; } = [];

    private ModelStands Stands => field ??= new(render3DPoint);

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (data is null)
            return;

        bool shown = data.Value<bool>("_isShow");
        if (!data.Value<bool>("_isList"))
        {
            // Counted from 1.
            int point = data.Value("_index").AsInt() - 1 ?? -1;
            // A missing index becomes -1, as does 0, and both end here; with four stands, 1 to 4
            // pass as 0 to 3.
            if (point < 0 || point >= render3DPoint.Length)
                return;

            Stands.Remove(point);
            if (shown)
                Place(point, data.Value("_actorId").AsInt() ?? 0);
        }
        else if (shown)
        {
            var ids = ActorIds.Read(data, render3DPoint.Length);
            for (int i = 0; i < ids.Length; i++)
            {
                // Ids missing at the end of the list read as 0; such a stand is skipped, not
                // emptied.
                if (ids[i] != 0)
                    Place(i, ids[i]);
            }
        }
        else
        {
            Stands.RemoveAll();
        }
    }

    private async void Place(int point, int actorId) => await Stands.Place(point, actorId, ToTheViewer);
}
