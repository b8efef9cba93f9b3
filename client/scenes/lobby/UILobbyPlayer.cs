/*
 * Fills the upper bar and answers its three buttons for buying. SetPlayerInfo pushes the shared
 * values, then turns hearts on and storm coins off; it can be called again whenever the values
 * change.
 */
namespace Client.Scene;

/// <summary>The lobby's upper bar: who the player is, and what there is to spend.</summary>
public sealed class UILobbyPlayer : NViewBase
{
    private const int ChargeSource = 7;
    private const int FromLobby = 160;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        SetPlayerInfo();
    }

    public void SetPlayerInfo()
    {
        PlayerValues.Push(TreeRoot);
        Push("_setHeartObj", true);
        Push("_setStormCoinObj", false);
    }

    public void OnBuyHeart_Btn() => NContainerLobby.Instance?.OnBuyNoHeart();

    public void OnBuyGold_Btn() => Views.Over("UIRMBChangeGold");

    public void OnBuyRmb_Btn()
    {
        NManagerAnalytics.Instance.OpenEvent("UILobbyClickToPurchases");
        // The source is set before the charge panel opens, so that it is in place by then.
        NContainerLobby.Instance?.SetShopMallSourceTypeAndSubType(ChargeSource, FromLobby);
        NContainerLobby.Instance?.OpenChargePanel();
    }
}
