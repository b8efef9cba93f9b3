namespace Client.Scene;

/// <summary>What comes with the purchases of a day, in a panel that scripts fill.</summary>
public partial class NContainerLobby
{
    private const string PurchaseBox = "UI/Lobby/Lua/UILuaDayPurchaseBoxShow";

    public NViewBase? DayPurchaseBoxShow { get; private set; }

    public void OpenDayPurchaseBoxShow(NIntent intent) => CallPanel(DayPurchaseBoxShow, "OnOpen", intent);

    public void CloseDayPurchaseBoxShow() => CallPanel(DayPurchaseBoxShow, "OnClose");

    private async Task LoadPurchaseBox() => DayPurchaseBoxShow = await LoadPanel(PurchaseBox);
}
