namespace Client.Features;

/// <summary>Tells what a material is, and how it is made or where it can be had.</summary>
public sealed class UITalentPropDetail : NViewBase
{
    private NSysItemInfo? _itemInfo;

    /// <summary>The lower sheet is open; it opens once.</summary>
    private bool isClickBtm;

    [Authored] public Button m_ButtomRule { get; set; } = null!;
    [Authored] public Button m_ButtonGetToWay { get; set; } = null!;

    /// <summary>Holds the recipe and the places where a thing is found, of which one shows.</summary>
    [Authored] public Node m_ComposePanel { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Reset();
        _itemInfo = NGlobal.SysItemInfoList[data?.Value<int>("StuffID") ?? 0];
        UpdataEquipment();
    }

    /// <summary>Whoever comes back has been looking for it.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        NGlobal.MGame.ComposeItemId = 0;
        UpdataEquipment();
    }

    public void Reset() => ShowSheet(false);

    public void OnComposeRule()
    {
        if (!isClickBtm)
            ShowSheet(true);
    }

    public void OnGetToWay()
    {
        if (isClickBtm)
            return;

        ShowSheet(true);
        Push("_openViewAnimation", 0.5f);
    }

    public void OnOK() => Views.Back();

    private void UpdataEquipment()
    {
        if (_itemInfo != null)
            TreeRoot!.Follow([_itemInfo.ID]);
        ShowButtonType();
    }

    private void ShowSheet(bool shown)
    {
        isClickBtm = shown;
        m_ComposePanel.SetActive(shown);
        m_ButtomRule.IsEnabled = m_ButtonGetToWay.IsEnabled = !shown;
        Push("_changePosition", shown ? 1 : 0);
    }

    private void ShowButtonType()
    {
        bool isMade = _itemInfo is { ConsumeType: not (int)EConsumeType.ECT_Weapon_Hung } item && NGlobal.SysItemConfigList[item.ID] != null;
        m_ButtomRule.Node.SetActive(isMade);
        m_ButtonGetToWay.Node.SetActive(!isMade);
    }
}
