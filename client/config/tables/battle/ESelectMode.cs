namespace Client.Config;

/// <summary>Whom of those that it may reach a fight skill aims at.</summary>
public enum ESelectMode
{
    ESM_None,
    ESM_Nearest,
    ESM_Farthest,
    ESM_CollideSelect,
    ESM_HPLowest,
    ESM_RandomActor,
    ESM_PriorityTankActor,
    ESM_PriorityWarriorActor,
    ESM_PriorityShooterActor,
    ESM_PrioritySorceressActor,
    ESM_RandomScene,
    ESM_Self,
    ESM_FarthestWeakPoint,
}
