namespace Engine;

/// <summary>What codes within a text have switched on so far.</summary>
public struct TextStyle
{
    public Script Script;
    public bool Bold;
    public bool Italic;
    public bool Underline;
    public bool Strike;
}
