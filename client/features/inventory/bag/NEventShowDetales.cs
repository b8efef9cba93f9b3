/*
 * Opens the details only if the chosen stack and its item are found and
 * NEventStuffButton.HasDetails accepts the item; otherwise shows a tip.
 */
namespace Client.Features;

public sealed class NEventShowDetales : BagButton
{
    public void ShowDetailsPanel()
    {
        if (NGlobal.MGame.StuffInfoPackage.GetStuffInfo(Chosen) is { } stack && NGlobal.SysItemInfoList[stack.ItemId] is { } item && NEventStuffButton.HasDetails(item))
            Open("UIDetailsinformation");
        else
            Views.Tip("bag_no_details");
    }
}
