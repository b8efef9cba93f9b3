/*
 * Shows the open rooms and asks for them again while the panel is active. BtnRefrush sends the
 * request, ResetPanel fills the rows from the answer and then sets a timer for Renew, which leads
 * back to BtnRefrush. The next wait thus starts only after an answer has been drawn. Closing the
 * panel or leaving by its buttons cancels the timer.
 */
namespace Client.Features;

/// <summary>The rooms that wait for more players. The list renews itself.</summary>
public sealed class UIOnLineSelectRoom : NViewBase
{
    private const float Renewal = 3;
    private const int FirstNumber = 100;

    /// <summary>They stay from one list to the next.</summary>
    private readonly List<NUIWidgetRoomItem> listItems = [];

    /// <summary>What rows are copied from, and where they hang.</summary>
    [Authored] public Node instanceObj { get; set; } = null!;
    [Authored] public Node parent { get; set; } = null!;
    [Authored] public Layout grid { get; set; } = null!;
    [Authored] public Node contentGroup { get; set; } = null!;
    [Authored] public Label tipLabel { get; set; } = null!;
    [Authored] public ScrollView m_dragScrollView { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        ShowRewards();
        BtnRefrush();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        ShowRewards();
        BtnRefrush();
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        StopRenewal();
    }

    public void BtnRefrush() => NRequest.RequestRoomGameList(ResetPanel);

    public void StopRenewal() => CancelInvoke();

    public void BtnCloseEvent()
    {
        StopRenewal();
        contentGroup.SetActive(false);
        tipLabel.Node.SetActive(false);
        Views.Back();
    }

    public void BtnGotoCreatRoomEvent()
    {
        // Goes back from this panel first, which also ends its timer, and then opens the choice of
        // levels.
        BtnCloseEvent();
        Views.Over("UIOnLineBecomeLevel");
    }

    public void BtnOpenAwardPanel() => UIBecomeOnlineAwards.Show();

    private void Renew() => NManagerNet.Instance.LookAgain(BtnRefrush);

    private void ShowRewards() => Push("_isBecomeRewardBtn", NGlobal.MGame.MPVEPackage.GetIsCanReward());

    private void ResetPanel(RoomGameListResponse response)
    {
        // An answer can arrive after the panel was hidden, since cancelling the timer doesn't
        // recall a request already sent. Returning here also keeps a new timer from starting.
        if (!Node.ActiveInHierarchy)
            return;

        var rooms = response.RoomGameInfo;
        // Rows are added but not removed: after 5 rooms, a list of 3 fills rows 0 to 2 and hides
        // rows 3 and 4 for later use.
        while (listItems.Count < rooms.Count)
            listItems.Add(CreateItem(listItems.Count));
        for (int i = 0; i < listItems.Count; i++)
        {
            listItems[i].Node.SetActive(i < rooms.Count);
            if (i < rooms.Count)
                listItems[i].SetData(rooms[i], this);
        }

        contentGroup.SetActive(rooms.Count > 0);
        tipLabel.Node.SetActive(rooms.Count == 0);
        grid.Reposition();
        // A refresh by hand may leave an earlier timer pending; without this, two would run side
        // by side.
        CancelInvoke();
        Invoke(Renew, Renewal);
    }

    private NUIWidgetRoomItem CreateItem(int index)
    {
        var item = instanceObj.Clone(parent);
        item.Name = $"SelectRoomItem{index + FirstNumber}";
        item.SetActive(true);
        return item.Get<NUIWidgetRoomItem>()!;
    }
}
