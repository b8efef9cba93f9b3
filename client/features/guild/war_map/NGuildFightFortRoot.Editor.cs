using System.Globalization;
using System.Text;

namespace Client.Features;

/// <summary>What helps to make a map: joining its forts, and the rows for the table of its roads.</summary>
public sealed partial class NGuildFightFortRoot
{
    /// <summary>Makes each fort a neighbour of its own neighbours.</summary>
    public void RelinkNeighbors()
    {
        foreach (var fort in GetAllFortItems())
        {
            fort.ClearMissingNeighbors();
            foreach (var neighbor in fort.neighbors.ToArray())
                neighbor.AddNeighbor(fort);
        }
    }

    /// <summary>Lays the roads that are missing between neighbours; they look like the others.</summary>
    public void BuildRoad()
    {
        foreach (var fort in GetAllFortItems())
        {
            foreach (var neighbor in fort.neighbors.Where(neighbor => neighbor.Alive() && !NGuildFightFortItem.IsSameFort(fort, neighbor)))
            {
                if (FindRoad(fort.Node, neighbor.Node)?.Get<NUIFortRoad>() is { } known)
                {
                    known.DrawRoad(fort.Node, neighbor.Node, 0);
                    continue;
                }

                var pattern = roadList.GetBelow<NUIRenderLine>(alsoInactive: true);
                var road = CreateRoad(fort.Node, neighbor.Node, roadList, 0);
                road.strip = pattern?.Node.Clone(road.Node).Get<NUIRenderLine>();
                road.UpdateRoadMesh();
            }
        }
    }

    /// <summary>Joins two forts. A road that already does so takes its name anew.</summary>
    public NUIFortRoad CreateRoad(Node a, Node b, Node parent, double depth)
    {
        var node = FindRoad(a, b) ?? new Node("", parent) { Layer = parent.Layer };
        node.Name = $"Road-{a.Name}-{b.Name}";
        Log.Info(node.Name);
        var road = node.GetOrAdd<NUIFortRoad>();
        road.DrawRoad(a, b, depth);
        return road;
    }

    /// <summary>Takes away roads to forts that don't exist.</summary>
    public void ClearUnlinkRoad()
    {
        var forts = GetAllFortItems().Select(static fort => fort.Node.Name).ToHashSet();
        foreach (var road in roadList.GetAllBelow<NUIFortRoad>())
        {
            if (road.Node.Name.Split('-') is not [_, var one, var other, ..] || !int.TryParse(other, CultureInfo.InvariantCulture, out _))
            {
                Log.Warning($"{road.Node.Name} is not a road");
                road.strip?.Node.Destroy();
                road.Destroy();
            }
            else if (!forts.Contains(one) || !forts.Contains(other))
            {
                road.Node.Destroy();
            }
        }
    }

    /// <summary>Writes the roads as the table has them. A file that is there stays.</summary>
    public void GuildMapExportToCSV()
    {
        string path = Path.Combine(NManagerPlatform.DataFolder, "GuildMap.csv");
        if (File.Exists(path))
        {
            Log.Warning($"{path} already exists.");
            return;
        }

        LinkForts();
        var text = new StringBuilder("ROAD_ID, POINT_ID_1, POINT_ID_2, DISTANCE\n");
        int id = 0;
        foreach (var road in roadList.GetAllBelow<NUIFortRoad>(alsoInactive: true))
            text.Append(CultureInfo.InvariantCulture, $"{++id}, {road.leftPoint?.Name}, {road.rightPoint?.Name}, {road.Length}\n");
        Directory.CreateDirectory(NManagerPlatform.DataFolder);
        File.WriteAllText(path, text.ToString());
    }
}
