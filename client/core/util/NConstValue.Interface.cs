namespace Client.Core;

/// <summary>Pictures that the interface asks for by itself.</summary>
public static partial class NConstValue
{
    /// <summary>Darkens what lies below a panel.</summary>
    public const string maskPath = "UITexture/panelmask.jpg";
}
