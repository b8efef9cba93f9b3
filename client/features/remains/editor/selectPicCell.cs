/*
 * Draws one entry of the palette and paints with it. The table hands DrawCell a picture's name,
 * which stays in picNameStr until a click. Kind then turns the name's second word into the type
 * number that CreatMapRect.Paint stores together with the name.
 */
namespace Client.Features;

/// <summary>A picture of the palette. A click lays it on the cells that are chosen.</summary>
public sealed class selectPicCell : NTableCell
{
    private static readonly Dictionary<string, TerrainType> Grounds = new()
    {
        ["grass"] = TerrainType.Grass, ["Stone"] = TerrainType.Stone, ["StoneRoad"] = TerrainType.StoneRoad,
        ["Desert"] = TerrainType.Desert, ["water"] = TerrainType.Water, ["highland"] = TerrainType.Highland,
    };

    private static readonly Dictionary<string, InteractionType> Things = new()
    {
        ["start"] = InteractionType.StartPoint, ["end"] = InteractionType.EndPoint, ["Plant"] = InteractionType.Plant,
        ["Prop"] = InteractionType.Prop, ["equip"] = InteractionType.Equipment, ["Monster"] = InteractionType.Enemy,
        ["NPC"] = InteractionType.NPC, ["Businessman"] = InteractionType.Businessman, ["building"] = InteractionType.Building,
    };

    private string picNameStr = "";

    [Authored] public Picture m_picIcon { get; set; } = null!;
    [Authored] public Label m_nameLabel { get; set; } = null!;
    [Authored] public selectPicData palette { get; set; } = null!;
    [Authored] public CreatMapRect cmr { get; set; } = null!;

    /// <summary>The kind that a picture's name tells, as "cub_grass_1"; 0 for an unknown word.</summary>
    public static int Kind(EMapLayer layer, string picture)
    {
        // Case counts: "cub_grass_1" splits into cub, grass and 1 and gives Grass, whereas
        // "cub_Grass_1" finds nothing and gives 0. A thing painted with 0 can't be given a number,
        // as SingleCubeEvent asks for one only when itemType is above 0.
        var word = picture.Split('_').ElementAtOrDefault(1) ?? "";
        return layer == EMapLayer.Ground ? (int)Grounds.GetValueOrDefault(word) : (int)Things.GetValueOrDefault(word);
    }

    public override void DrawCell(int index, object? data)
    {
        m_nameLabel.Text = picNameStr = data as string ?? "";
        selectPicData.Show(m_picIcon, palette.Layer, picNameStr);
    }

    internal void OnClick() => cmr.Paint(Kind(palette.Layer, picNameStr), picNameStr);
}
