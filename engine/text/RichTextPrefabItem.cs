namespace Engine;

/// <summary>An object within a text: the characters that stand for it, its size and what is copied for each occurrence.</summary>
public sealed class RichTextPrefabItem
{
    public string sequence = "";
    public float width;
    public float height;
    public Node? prefabObject;
}
