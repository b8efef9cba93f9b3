using System.Globalization;
using System.Text.RegularExpressions;

namespace Client.Platform;

public sealed partial class NManagerPlatform
{
    /// <summary>What stores say themselves when they know no result.</summary>
    private const int Unknown = -1;

    /// <summary>
    /// Takes a purchase's result, such as "productId=P&amp;data=RECEIPT&amp;code=1&amp;ext=ORDER". The store keeps what was paid for until the
    /// server has accepted the receipt, and tells it again after the next login. What the order has brought, the server says.
    /// </summary>
    public void PurchaseHandle(string productData)
    {
        var answer = StoreAnswer().Match(productData);
        if (!int.TryParse(answer.Groups["code"].ValueSpan, NumberStyles.Integer, CultureInfo.InvariantCulture, out int code) || code == Unknown)
            code = (int)EProductResult.InfoIncomplete;
        if (code != (int)EProductResult.Success)
        {
            NManagerChannel.Instance.PayOver(code);
            return;
        }

        string product = answer.Groups["product"].Value, order = answer.Groups["ext"].Value;
        NRequest.ProductReceipt(product, answer.Groups["data"].Value, order, taken =>
        {
            if (taken)
                PlatformImpl.ConsumePurchased(product);
            NManagerChannel.Instance.PayOver(code);
        });
    }

    [GeneratedRegex("productId=(?<product>.*)&data=(?<data>.*)&code=(?<code>.*)&ext=(?<ext>.*)", RegexOptions.Singleline)]
    private static partial Regex StoreAnswer();
}
