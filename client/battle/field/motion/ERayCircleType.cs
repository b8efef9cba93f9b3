namespace Client.Battle;

/// <summary>How a ray meets a circle.</summary>
public enum ERayCircleType
{
    ERCT_None,
    ERCT_Tangent,
    ERCT_Intersect,

    /// <summary>It starts on the rim and leads away.</summary>
    ERCT_Out,
}
