namespace Client.Features;

public sealed class NEmoticonInfoList : NData<NEmoticonInfo>
{
    /// <summary>Each is a node of its own, and strangers may fill all lines of the chat with them.</summary>
    private const int MostInLine = 20;

    /// <summary>The first picture in a text that needs a higher VIP level.</summary>
    public NEmoticonInfo? GetConflict(string text, int vip) =>
        ElementList.Find(emoticon => emoticon.Condition > vip && text.Contains(emoticon.Sequence));

    public List<RichTextEmotionItem> GetEmotionList() =>
        [.. ElementList.Select(emoticon => new RichTextEmotionItem { sequence = emoticon.Sequence, spriteName = emoticon.Resource })];

    /// <summary>The same for a line of the chat; none for one that has too many, which shows its letters.</summary>
    public List<RichTextEmotionItem> GetEmotionList(string line) =>
        ElementList.Sum(emoticon => line.AsSpan().Count(emoticon.Sequence)) > MostInLine ? [] : GetEmotionList();

    public NEmoticonInfo GetOne(int index) => ElementList[index];
}
