namespace Client.Features;

/// <summary>A cell of the map that is drawn. A click chooses it, a double click asks for the number of what stands on it.</summary>
public sealed class SingleCubeEvent : Component
{
    /// <summary>How many depths its widgets take.</summary>
    public const int Depths = 5;

    private const float Faint = 0.4f;
    private const string Water = "Cub_water_0";

    private CreatMapRect cmr = null!;

    [Authored] public Picture m_icon { get; set; } = null!;
    [Authored] public Picture m_icon2 { get; set; } = null!;
    [Authored] public Node m_selectPic { get; set; } = null!;
    [Authored] public Label eventLabel { get; set; } = null!;

    /// <summary>Counted from 1.</summary>
    public int myIndex { get; private set; } = 1;

    public AllCubeData Ground { get; private set; } = new();

    /// <summary>Null until the layer of things was seen for the first time.</summary>
    public AllCubeEventData? Thing { get; private set; }

    public bool IsSelected
    {
        get => cmr.Layer == EMapLayer.Ground ? Ground.isSelect : Thing?.isSelect ?? false;
        private set
        {
            if (cmr.Layer == EMapLayer.Ground)
                Ground.isSelect = value;
            else
                Thing?.isSelect = value;
            ShowThisData();
        }
    }

    public void Place(CreatMapRect map, int index)
    {
        (cmr, myIndex) = (map, index);
        Ground = NGlobal.DataRemainsTerrainList.GetCubeDataByLevelId(map.CurLeveId, index) ?? new();
        Ground.index = index;
    }

    /// <summary>Shows a layer; things are read when they are first seen.</summary>
    public void SetDataByLayer(EMapLayer layer)
    {
        if (layer == EMapLayer.Things)
            Thing ??= NGlobal.DataRemainsElementList.GetCubeDataByLevelId(cmr.CurLeveId, myIndex) ?? new() { index = myIndex };
        ShowThisData();
    }

    public void Paint(int type, string picture)
    {
        if (cmr.Layer == EMapLayer.Ground)
            (Ground.terrainType, Ground.terrainName) = (type, picture);
        else if (Thing is { } thing)
            (thing.itemType, thing.elementName, thing.eventId) = (type, picture, "");
        IsSelected = false;
    }

    public void SetEventLabel(string eventStr)
    {
        Thing?.eventId = eventStr;
        ShowThisData();
    }

    internal void OnClick() => IsSelected = !IsSelected;

    internal void OnDoubleClick()
    {
        if (cmr.Layer == EMapLayer.Things && Thing is { itemType: > 0 })
            cmr.AskEventId(myIndex);
    }

    private void ShowThisData()
    {
        m_selectPic.SetActive(IsSelected);
        selectPicData.Show(m_icon, EMapLayer.Ground, Ground.terrainType == (int)TerrainType.Water ? Water : Ground.terrainName);
        selectPicData.Show(m_icon2, EMapLayer.Things, Thing?.elementName ?? "");
        m_icon2.Alpha = cmr.Layer == EMapLayer.Things ? 1 : Faint;
        eventLabel.Text = Thing?.eventId ?? "";
    }
}
