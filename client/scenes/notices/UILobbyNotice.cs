/*
 * Shows the activity package's common notices as pages, one notice to a page, with title and
 * content looked up by the keys in the notice.
 */
namespace Client.Scene;

/// <summary>What the server has to tell all players.</summary>
public sealed class UILobbyNotice : NoticePages
{
    [Authored] public Label m_label1 { get; set; } = null!;

    private static NDataActivityPackage Activities => NGlobal.MGame.ActivityPackage;

    private static IReadOnlyList<SyncEventItem> Notices => Activities.CommomNoticeData;

    public override void OpenPanel(NIntent? data)
    {
        // ShowPictures stops at the first missing picture, so that notice and those after it get
        // no page. Without data the first page opens.
        Open(ShowPictures(Notices.Count), data?.Value<int>("_Index") ?? 0);
        Activities.RememberNotices();
    }

    protected override string PictureOf(int page) => $"UITexture/Activity/{Notices[page].BackgroundResource}.png";

    protected override void ShowText(int page) => UpdateShow(page);

    public void UpdateShow(int n)
    {
        m_title.Text = NManagerLanguage.ActivityByKeyAndValue(Notices[n].Title);
        m_label1.Text = NManagerLanguage.ActivityByKeyAndValue(Notices[n].Content);
    }
}
