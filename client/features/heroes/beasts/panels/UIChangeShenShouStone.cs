namespace Client.Features;

/// <summary>Turns the stones of a guardian beast that has all its stars into food for the others.</summary>
public sealed class UIChangeShenShouStone : NViewBase
{
    private int _beast;

    [Authored] public NUIWidgetStuff stone { get; set; } = null!;
    [Authored] public NUIWidgetStuff food { get; set; } = null!;

    /// <summary>How many, chosen by the player.</summary>
    [Authored] public NEventControlNumberRange range { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _beast = data?.Value<int>("_shenshouId") ?? 0;
        stone.SetItemId(NGlobal.SysItemInfoList.GetShenShouStoneItemID(_beast), isLittle: false);
        food.SetItemId(NGlobal.SysConfig.GetIntConfigValue("shenshouStoneFood"), isLittle: false);
        Push("_minNumber", 1);
        Push("_maxNumber", NGlobal.MGame.GetShenShouStoneByActorID(_beast));
        range.SetData();
    }

    public void Exchange() => NRequest.RequestShenShouExchangeSoulStone(_beast, range.Number, static food =>
    {
        Views.Back();
        NContainerLobby.Instance?.OpenRewardInfo([food], ERewardTip.GetRewards);
    });
}
