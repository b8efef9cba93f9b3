namespace Engine;

/// <summary>How flat things of an effect stand.</summary>
public enum Facing
{
    Camera,
    /// <summary>On the ground.</summary>
    Flat,
    /// <summary>Towards the camera, drawn out along their flight.</summary>
    Stretched,
}
