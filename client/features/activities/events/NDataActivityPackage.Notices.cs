namespace Client.Features;

/// <summary>The news that the server tells everybody.</summary>
public sealed partial class NDataActivityPackage
{
    private const string Read = "news";

    public List<SyncEventItem> CommomNoticeData { get; set; } = [];

    /// <summary>Whether there is a page that wasn't there when the news was last read on this device.</summary>
    public bool HasNewNotices => CommomNoticeData.Any(page => !NPersistence.GuideData(Read).Split('\n').Contains(page.Title));

    public int GetNoticeCount() => CommomNoticeData.Count;

    public void RememberNotices() => NPersistence.GuideData(Read, string.Join('\n', CommomNoticeData.Select(page => page.Title)));
}
