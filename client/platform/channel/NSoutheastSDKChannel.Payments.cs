/*
 * Sells by two routes: the store, for a given product, and the outside account service, which
 * takes the order as JSON. Both pass through AskGuest first, then StartOrder keeps the order's id
 * and its callback in OrderId and m_paid. The outcome arrives later at HandlePay, either directly
 * or by IAPExternalCall, which translates the outside service's message first. There is room for
 * one open order only, so starting another replaces both values.
 */
using System.Globalization;
using System.Text.Json;

namespace Client.Platform;

public sealed partial class NSoutheastSDKChannel
{
    /// <summary>The outside account service's codes. It has others, which end nothing.</summary>
    private static readonly Dictionary<string, EProductResult> PayResults = new()
    {
        ["0"] = EProductResult.Success,
        ["1"] = EProductResult.Fail,
        ["2"] = EProductResult.Canel,
        ["3"] = EProductResult.TimeOut,
        ["4"] = EProductResult.InfoIncomplete,
        ["7"] = EProductResult.NowPaying,
    };

    /// <summary>
    /// Waits for the open order's result and is used once; null means that no order is waiting.
    /// </summary>
    private Callback<int>? m_paid;

    public string OrderId { get; private set; } = "";

    /// <summary>
    /// Refusals found here go straight to the given callback and leave m_paid alone, so an order
    /// that is already waiting keeps its own.
    /// </summary>
    public void Pay(string productId, Callback<int> paid) => AskGuest(() =>
    {
        if (NGlobal.ProductList.ProductInfoByProductId(productId) is not { } product)
        {
            paid((int)EProductResult.ProductNoFind);
            return;
        }

        if (NGlobal.MGame.playerInfo.UserId == 0)
        {
            paid((int)EProductResult.InfoIncomplete);
            return;
        }

        // This must come before the request, which sends OrderId. Describe reads OrderId too, but
        // only when the request's callback runs.
        StartOrder(NManagerChannel.Instance.CreateOrderId(), paid);
        var order = NGlobal.MGame.ProductPackage;
        NRequest.CreatePurchaseOrder(OrderId, productId, order.ToUserId, order.GiftId, () => NManagerPlatform.PlatformImpl.PurchaseProduct(productId, Describe(product)));
    });

    public void Pay(Callback<int> paid)
    {
        // Checked before AskGuest, so that nobody is asked about an account for a purchase that
        // can't happen here.
        if (NUtils.Java is null)
        {
            paid((int)EProductResult.NotSupport);
            return;
        }

        AskGuest(() =>
        {
            StartOrder(CreateOrderId(), paid);
            var game = NGlobal.MGame;
            NManagerThirdLogin.Instance.Pay(JsonSerializer.Serialize(new Dictionary<string, string>
            {
                ["Server_Id"] = game.ZoneID.AsText(),
                ["Server_Name"] = game.GamePackage.ZoneName,
                ["Role_Id"] = game.playerInfo.UserId.AsText(),
                ["Role_Name"] = game.NickName,
                ["Server_Ip"] = NGameConfig.GetServerIP(),
                ["Device_Type"] = ((int)NManagerGame.DeviceType).AsText(),
                ["Channel_Number"] = NManagerChannel.ChannelId(),
                ["User_Id"] = UserId,
                ["Order_Id"] = OrderId,
            }));
        });
    }

    /// <summary>A name for an order at the outside account service, which sells for one channel only.</summary>
    public static string CreateOrderId() => $"{NGlobal.MGame.ZoneID}-{NGlobal.MGame.playerInfo.UserId}-{Guid.NewGuid()}";

    /// <summary>
    /// The field is emptied before the call, so the callback may start a new order without losing
    /// it. A second result for the same order finds null and does nothing.
    /// </summary>
    public void HandlePay(int result)
    {
        var paid = m_paid;
        m_paid = null;
        paid?.Invoke(result);
    }

    public void IAPExternalCall(string msg)
    {
        var answer = StringToDictionary(msg);
        // A code outside the table, as in "code=5&msg=x", returns here and leaves the callback
        // waiting for a later message.
        if (!PayResults.TryGetValue(answer.GetValueOrDefault("code", ""), out var result))
            return;

        HandlePay((int)result);
        // The key "msg" exists whenever a code was found, since each pattern of StringToDictionary
        // captures both.
        if (result == EProductResult.Success)
            Preferences.Set("thirdPayProductInfo", answer["msg"]);
    }

    /// <summary>What guests buy is lost with the device, so they may take an account first, where there are any. Then they begin the purchase anew.</summary>
    private static void AskGuest(Action pay)
    {
        // Any one of the three conditions lets the purchase run at once. Otherwise the second
        // button runs it, while the first only binds the account.
        if (!NGlobal.GuestLogin || !NFacebook.Service.IsInitialized || NGlobal.MGame.ClientConfigState((int)ClientConfigType.APP_REVIEW))
        {
            pay();
            return;
        }

        NViewContainerBase.Instance?.CreateInfo(
            NManagerLanguage.TextByKeyAndValue("guest_pay"), "guest_pay_enter", "guest_pay_cancel", EMessageType.EMT_TWOBTN,
            static () => NToLuaInterface.BindingAcount(static bound =>
                Views.Tip(bound ? "binding_ok" : "binding_failed")),
            () => pay());
    }

    private void StartOrder(string id, Callback<int> paid) => (OrderId, m_paid) = (id, paid);

    /// <summary>What the publisher's books need to know of an order. The store keeps it with the receipt.</summary>
    private string Describe(NProductInfo product)
    {
        // Position gives each of the eleven values its meaning, so their order must stay. The
        // invariant culture keeps a decimal point in the price whatever the device's language.
        var (player, order) = (NGlobal.MGame.playerInfo.UserId, NGlobal.MGame.ProductPackage);
        return string.Create(CultureInfo.InvariantCulture,
            $"{NManagerChannel.ChannelId()}@{UserId}@{product.RMB}@{OrderId}@{product.ProductName}@{NGameConfig.GetServerIP()}@"
            + $"{NGlobal.MGame.ZoneID}@{product.ProductId}@{player}@{order.ToUserId}@{order.GiftId}");
    }
}
