/*
 * Answers the account and payment calls of NChannel locally: Login reports success at once, while
 * IsLogined stays false and UserId empty. A purchase goes through the longer Pay, which makes an
 * order id, registers the order through NRequest and, once that calls back, sends the receipt and
 * hands over to the shorter Pay to report success.
 */
namespace Client.Platform;

/// <summary>For builds without an account service: whoever signs in is let in, and whoever buys has paid.</summary>
public sealed class NEditorChannel : NChannel
{
    public bool IsLogined => false;
    public string Ext => "";
    public string UserId => "";
    public string OrderId { get; private set; } = "";

    public void Login(Callback<bool>? callback) => callback?.Invoke(true);

    /// <summary>The order stands for its own receipt.</summary>
    public void Pay(string productId, Callback<int> paid)
    {
        // The callback below reads this property again when it runs, so it must still hold the
        // same order then.
        OrderId = NSoutheastSDKChannel.CreateOrderId();
        var order = NGlobal.MGame.ProductPackage;
        NRequest.CreatePurchaseOrder(OrderId, productId, order.ToUserId, order.GiftId, () =>
        {
            NRequest.ProductReceipt(productId, OrderId, "", static _ => { });
            // Reports success without waiting for the receipt's answer, which is ignored.
            Pay(paid);
        });
    }

    public void Pay(Callback<int> paid) => paid((int)EProductResult.Success);

    public void BindingAccount(Callback<bool, string> callback, params IReadOnlyList<string> permissions) => callback(false, "");

    public void Logout()
    {
    }

    public void AccountSwitch()
    {
    }

    public void SubmitLoginGameRole(int dataType)
    {
    }

    public void HandlePay(int result)
    {
    }

    public void IAPExternalCall(string msg)
    {
    }

    public void UserExternalCall(string msg)
    {
    }

    public void UserExternalCallInGame(string msg)
    {
    }
}
