namespace Client.Features;

/// <summary>Shows what a chest holds, and opens as many as the player likes. Some let the player choose one of the things.</summary>
public sealed class UILuaChestPanel : NViewBase
{
    private NSysItemInfo? _chest;
    private List<NSysChestPool> _pool = [];
    private int _choice;

    [Authored] public NCommonObject[] contents { get; set; } = [];
    /// <summary>What a tap on each of them meets.</summary>
    [Authored] public Node[] picks { get; set; } = [];
    [Authored] public Node chosen { get; set; } = null!;
    [Authored] public NUIWidgetStuff chest { get; set; } = null!;

    /// <summary>How many, chosen by the player.</summary>
    [Authored] public NEventControlNumberRange range { get; set; } = null!;

    private bool LetsChoose => _chest?.ConsumeType == (int)EConsumeType.ECT_Optional_Chest;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _chest = NGlobal.SysItemInfoList[data?.Value<int>("ItemId") ?? 0];
        if (_chest is null)
            return;

        _pool = NGlobal.SysChestPoolList.GetChestPoolItemsByType(_chest.ConsumeValue) ?? [];
        int owned = NGlobal.MGame.StuffInfoPackage.ItemCount(_chest.ID);
        chest.SetItemId(_chest.ID, owned);
        Push("_name", _chest.Name);
        Push("_text", _chest.Introduce);
        NCommonObject.Show(contents, _pool.ConvertAll(static choice => choice.RewardsList[0]));
        Push("_minNumber", 1);
        Push("_maxNumber", owned);
        range.SetData();
        Choose(0);
    }

    public void OpenChest()
    {
        if (_chest is null || NGlobal.MGame.StuffInfoPackage.GetStuffInfoByItemId(_chest.ID) is not { } stack)
            return;

        NRequest.RequestOpenChestPool(stack.Id, range.Number, LetsChoose ? _pool[_choice].ID : 0, reply =>
        {
            Views.Back();
            NContainerLobby.Instance?.OpenRewardInfo(RewardGains.Of(reply), LetsChoose ? ERewardTip.Chest_Optional : ERewardTip.Chest_Random);
        });
    }

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < picks.Length; i++)
        {
            int choice = i;
            EventListener.Get(picks[i]).Click += _ => Choose(choice);
            // It lies over the thing, which tells what it is while it is held.
            EventListener.Get(picks[i]).Press += (_, pressed) => contents[choice].Node.GetBelow<NFormulaSelect>()?.OnPress(pressed);
        }
    }

    private void Choose(int choice)
    {
        _choice = choice;
        chosen.SetActive(LetsChoose);
        chosen.LocalPosition = contents[choice].Node.LocalPosition;
    }
}
