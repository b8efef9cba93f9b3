/*
 * Lists the pictures of the current layer and loads a picture by its name. CreatMapRect pushes a
 * layer under LayerKey, InitData reads that layer's folder anew, and the table takes its entries
 * from CellCount and CellData.
 */
namespace Client.Features;

/// <summary>The palette: a picture for each file in the layer's folder.</summary>
[FoundAbove]
public sealed class selectPicData : NTableData
{
    /// <summary>Under this key the palette learns the layer.</summary>
    public const string LayerKey = "_showCubrPic";

    private List<string> m_picNameList = [];

    [Authored] public NTableView m_tableView { get; set; } = null!;

    public EMapLayer Layer { get; private set; }

    public static void Show(Picture picture, EMapLayer layer, string name)
    {
        picture.Enabled = name.Length > 0;
        if (picture.Enabled)
            picture.Load($"MapEditor/{Folder(layer)}/{name}", overseas: false);
    }

    public override void InitData(object? data)
    {
        if (data is not EMapLayer layer)
            return;

        Layer = layer;
        var folder = Path.Combine(CreatMapRect.PictureFolder, Folder(layer));
        // A name ends at its first dot, so "cub_grass_1.png" becomes "cub_grass_1", the form that
        // Show and Kind take. Ordinal order puts capitals before small letters, and a missing
        // folder leaves the palette empty.
        m_picNameList = Directory.Exists(folder)
            ? [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetFileName(file).Split('.')[0]).Order(StringComparer.Ordinal)]
            : [];
        m_tableView.TableChange();
    }

    public override int CellCount() => m_picNameList.Count;

    public override object CellData(int index) => m_picNameList.ElementAtOrDefault(index) ?? "";

    private static string Folder(EMapLayer layer) => layer == EMapLayer.Ground ? "terrain" : "element";
}
