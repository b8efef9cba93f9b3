namespace Client.Features;

/// <summary>What stands on a cell.</summary>
public enum InteractionType
{
    None,
    StartPoint,
    EndPoint,
    Plant,
    Prop,
    Equipment,
    Enemy,
    NPC,
    Businessman,
    Building,
    ExploredBuilding,
}
