namespace Engine;

/// <summary>An object within a text: the characters that stand for it, its size and what is copied for each occurrence.</summary>
public sealed class RichTextPrefabItem
{
    [Authored] public string sequence = "";
    [Authored] public float width;
    [Authored] public float height;
    [Authored] public Node? prefabObject;
}
