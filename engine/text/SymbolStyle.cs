namespace Engine;

public enum SymbolStyle
{
    /// <summary>Symbols of fonts are left as text.</summary>
    None = 0,

    /// <summary>Symbols keep their own colours.</summary>
    Normal = 1,

    /// <summary>Symbols take the colour of the text.</summary>
    Colored = 2,
}
