namespace Client.Features;

/// <summary>What stands on one cell, as the map and its editor take it.</summary>
public sealed class AllCubeEventData
{
    /// <summary>Its row in the table of things.</summary>
    public int ID { get; set; }
    public int levelId { get; set; }

    /// <summary>Chosen in the editor.</summary>
    public bool isSelect { get; set; }

    /// <summary>The cell, counted from 1.</summary>
    public int index { get; set; }

    /// <summary>Its number within its kind; empty for none.</summary>
    public string eventId { get; set; } = "";
    public int itemType { get; set; }
    public string elementName { get; set; } = "";
}
