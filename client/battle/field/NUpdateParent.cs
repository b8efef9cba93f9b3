namespace Client.Battle;

/// <summary>
/// Base of everything that lives in a battle. The battle's clock ticks it, never the engine,
/// so that a battle runs alike at every frame rate.
/// </summary>
public abstract class NUpdateParent : Component
{
    /// <summary>Once per drawn frame: looks only, never anything that changes the battle.</summary>
    public virtual void GameUpdate() { }

    /// <summary>Once per fixed step of the battle.</summary>
    public virtual void GameFixedUpdate() { }
}
