namespace Engine;

/// <summary>Whether a scene takes the place of the current one, or joins it and ends together with it.</summary>
public enum SceneMode
{
    Single,
    Additive,
}
