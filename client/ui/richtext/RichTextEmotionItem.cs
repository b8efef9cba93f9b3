namespace Client.Ui;

/// <summary>A picture in a rich text: the characters that stand for it, and its sprite.</summary>
public sealed class RichTextEmotionItem
{
    public string sequence { get; set; } = "";
    public string spriteName { get; set; } = "";
}
