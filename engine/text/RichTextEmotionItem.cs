namespace Engine;

/// <summary>An emoticon: the characters that stand for it in a text, and its first sprite.</summary>
public sealed class RichTextEmotionItem
{
    [Authored] public string sequence = "";
    [Authored] public string spriteName = "";
}
