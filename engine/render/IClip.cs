namespace Engine;

/// <summary>A component that limits what is drawn at and below its node.</summary>
public interface IClip
{
    /// <summary>The part of the camera's viewport (0 to 1) that stays visible; null for no limit.</summary>
    Rect? Area(Camera camera);
}
