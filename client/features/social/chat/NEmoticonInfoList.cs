namespace Client.Features;

public sealed class NEmoticonInfoList : NData<NEmoticonInfo>
{
    /// <summary>The first picture in a text that needs a higher VIP level.</summary>
    public NEmoticonInfo? GetConflict(string text, int vip) =>
        ElementList.Find(emoticon => emoticon.Condition > vip && text.Contains(emoticon.Sequence));

    public List<RichTextEmotionItem> GetEmotionList() =>
        [.. ElementList.Select(emoticon => new RichTextEmotionItem { sequence = emoticon.Sequence, spriteName = emoticon.Resource })];

    public NEmoticonInfo GetOne(int index) => ElementList[index];
}
