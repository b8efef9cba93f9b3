namespace Client.Scene;

/// <summary>A notice of several pages, each with a picture. The player swipes them or presses an arrow.</summary>
public abstract class NoticePages : NViewBase
{
    private const string ThisPage = "c1bg33";
    private const string OtherPage = "c1bg32";
    private const float DotStep = 30;

    private int count;
    private int index;

    /// <summary>There is room for so many pages.</summary>
    [Authored] public Picture[] m_textrueList { get; set; } = [];
    [Authored] public Sprite[] m_groupIndex { get; set; } = [];

    [Authored] public Node m_leftButton { get; set; } = null!;
    [Authored] public Node m_rightButton { get; set; } = null!;
    [Authored] public Label m_title { get; set; } = null!;
    [Authored] public ScrollView m_labelView { get; set; } = null!;

    public void OnLeft() => Turn(index - 1);

    public void OnRight() => Turn(index + 1);

    /// <summary>The strip has come to another page by itself.</summary>
    public void ChangeIndex(int ind)
    {
        if (ind >= 0 && ind < count)
            Show(ind);
    }

    /// <summary>Leads to the page of the newest game.</summary>
    public void OnEnter()
    {
        if (!Browser.Open(NGameConfig.UpdateUrl))
            Views.Tip("update_page");
    }

    protected abstract string PictureOf(int page);

    protected abstract void ShowText(int page);

    /// <summary>Puts the pictures of as many pages as there is room for, up to the first that is missing. Returns how many there are.</summary>
    protected int ShowPictures(int pages)
    {
        int found = 0;
        while (found < Math.Min(pages, m_textrueList.Length) && Load(PictureOf(found)) is { } picture)
            m_textrueList[found++].Texture = picture;

        for (int i = 0; i < m_textrueList.Length; i++)
        {
            m_textrueList[i].Node.SetActive(i < found);
            m_groupIndex[i].Node.SetActive(i < found);
            m_groupIndex[i].Node.LocalPosition = m_groupIndex[i].Node.LocalPosition with { X = DotStep * (i - (found - 1) / 2f) };
        }

        return found;
    }

    /// <summary>Without a single page the player is only asked to get the newest game.</summary>
    protected void Open(int pages, int first)
    {
        count = pages;
        if (count == 0)
        {
            Views.Back();
            Views.Ask(NManagerLanguage.TextByKeyAndValue("version_update"), EMessageType.EMT_ONEBTN, OnEnter);
            return;
        }

        Show(first);
        Push("spring_panel", first);
        Push("init_count", count);
    }

    private static Texture? Load(string address)
    {
        Texture? found = null;
        NManagerAssets.LoadAsset<Texture>(address, picture => found = picture);
        return found;
    }

    private void Turn(int page)
    {
        if (page < 0 || page >= count)
            return;

        Show(page);
        Push("spring_panel", page);
    }

    private void Show(int page)
    {
        index = page;
        ShowText(page);
        for (int i = 0; i < m_groupIndex.Length; i++)
            m_groupIndex[i].SpriteName = i == page ? ThisPage : OtherPage;
        m_leftButton.SetActive(page > 0);
        m_rightButton.SetActive(page < count - 1);
        m_labelView.ResetPosition();
    }
}
