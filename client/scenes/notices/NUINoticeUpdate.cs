namespace Client.Scene;

/// <summary>Tells that the servers want a newer game, and what is new in it.</summary>
public sealed class NUINoticeUpdate : NoticePages
{
    private const string Count = "Text/NoticeCount";

    [Authored] public Label m_body { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        using var file = Files.Open(Count);
        using var text = new StreamReader(file ?? Stream.Null);
        int pages = Math.Clamp(text.ReadToEnd().AsInt() ?? 0, 0, m_textrueList.Length);
        // A page can do without a picture.
        ShowPictures(pages);
        Open(pages, first: 0);
    }

    protected override string PictureOf(int page) => $"UITexture/NoticeUpdate/update_{page}";

    protected override void ShowText(int page)
    {
        m_title.Text = NManagerLanguage.TextByKeyAndValue($"NoticeTitle{page + 1}");
        m_body.Text = NManagerLanguage.TextByKeyAndValue($"NoticeUpdate{page + 1}");
    }
}
