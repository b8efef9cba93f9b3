/*
 * Passes the platform's operations on to Java through NUtils, by three routes: static methods of
 * Device, methods of the running activity, and methods of the Store object for purchases. Java
 * functions are named by strings, which the compiler can't check, so a renamed function on either
 * side shows only when it is called. Texts go through Ask and AskActivity, which turn null into an
 * empty string.
 */
namespace Client.Platform;

/// <summary>A phone, by way of the game's own classes on its Java side.</summary>
public sealed class NAndroidPlatform : NPlatform
{
    private const string Device = "com.vop.util.NPlatform";
    private const string Store = "com.vop.game.NGooglePay";

    public string ChannelId() => Ask(Device, "getChannelId");

    public string ChannelName() => Ask(Device, "getChannelName");

    public string GetUUId() => AskActivity("getUUId");

    public void ClearUUId() => NUtils.CallAndroidActivityFunc("clearUUId");

    public void SetUUId(string uuid) => NUtils.CallAndroidActivityFunc("setUUId", uuid);

    public string GetDeviceId() => AskActivity("getDeviceId");

    public string GetLocalUserInfo() => AskActivity("GetLocalUserInfo");

    public void SetLocalUserInfo(string data) => NUtils.CallAndroidActivityFunc("SetLocalUserInfo", data);

    public string GetExt(string url) => Ask(Device, "GetExt", url);

    /// <summary>
    /// The number is cast as it is, so Java must count languages as ESystemLanguage does. Asking
    /// for a nullable number keeps a missing answer apart from 0 and makes it Unknown.
    /// </summary>
    public ESystemLanguage GetLocaleLanguage() =>
        NUtils.CallAndroidStaticFunc<int?>(Device, "GetLocaleLanguage") is { } code ? (ESystemLanguage)code : ESystemLanguage.Unknown;

    /// <summary>
    /// Decided on this side, without asking Java.
    /// </summary>
    public bool IsOnMobileData() => NetworkWays.AreCounted();

    public bool GetPushStatus() => false;

    public void KeyBack() => NUtils.CallAndroidActivityFunc("showExitDialog");

    public bool CopyTextToDevice(string text) => NUtils.CallAndroidStaticFunc<bool>(Device, "CopyTextToDevice", text);

    public bool SaveToDCIM(string dirName, string fileName, byte[] data) => NUtils.CallAndroidStaticFunc<bool>(Device, "SaveToDCIM", dirName, fileName, data);

    /// <summary>
    /// Unlike the texts, a missing result stays null here, and the caller has to check for it.
    /// </summary>
    public byte[]? LoadAssetBundle(string path) => NUtils.CallAndroidActivityFunc<byte[]>("LoadAssetBundle", path, false);

    /// <summary>
    /// Expects pixels of the real screen; NManagerPlatform.OpenWebView has scaled them before.
    /// </summary>
    public void OpenWebView(string url, int x, int y, int width, int height, int screenWidth, int screenHeight) =>
        NUtils.CallAndroidActivityFunc("openWebView", url, x, y, width, height, screenWidth, screenHeight);

    public void CloseWebView() => NUtils.CallAndroidActivityFunc("closeWebView");

    public void RatedGame(string content, string leftDes, string rightDes) => NUtils.CallAndroidStaticFunc(Device, "ratedGame", content, leftDes, rightDes);

    public string GetProductLocalePrice(string productId) => AskActivity("getProductLocalePrice", productId);

    /// <summary>
    /// Returns nothing, so the caller can't tell from this call how the purchase ended.
    /// </summary>
    public void PurchaseProduct(string productId, string ext) => NUtils.CallAndroidInstanceFunc(Store, "purchase", productId, ext);

    public void QueryPurchased() => NUtils.CallAndroidInstanceFunc(Store, "queryPurchased");

    public void ConsumePurchased(string productId) => NUtils.CallAndroidInstanceFunc(Store, "consumePurchased", productId);

    /// <summary>
    /// A byte array is no object array, so params wraps it and Java gets it as a single argument.
    /// </summary>
    public string MD5(byte[] inputBytes) => Ask(Device, "md5ByBytes", inputBytes);

    public string MD5(string inputString) => Ask(Device, "md5ByString", inputString);

    private static string AskActivity(string function, params object[] args) => NUtils.CallAndroidActivityFunc<string>(function, args) ?? "";

    private static string Ask(string javaClass, string function, params object[] args) => NUtils.CallAndroidStaticFunc<string>(javaClass, function, args) ?? "";
}
