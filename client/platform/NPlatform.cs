namespace Client.Platform;

/// <summary>The device that the client runs on.</summary>
public interface NPlatform
{
    string ChannelId();
    string ChannelName();

    /// <summary>Names this installation for good.</summary>
    string GetUUId();
    void ClearUUId();
    void SetUUId(string uuid);
    string GetDeviceId();

    /// <summary>Who played on this device lately, as one text.</summary>
    string GetLocalUserInfo();
    void SetLocalUserInfo(string data);

    /// <summary>What a login service's page says to add to the header of every request; empty until it has answered.</summary>
    string GetExt(string url);

    /// <summary>The language that the device speaks to its owner.</summary>
    ESystemLanguage GetLocaleLanguage();

    /// <summary>The only way to the network is one that counts what passes.</summary>
    bool IsOnMobileData();

    /// <summary>The player allows notifications.</summary>
    bool GetPushStatus();

    /// <summary>The player wants back from where there is nothing to go back to.</summary>
    void KeyBack();

    /// <summary>False if nobody will find the text.</summary>
    bool CopyTextToDevice(string text);

    /// <summary>Saves a picture where the player's other pictures are.</summary>
    bool SaveToDCIM(string dirName, string fileName, byte[] data);

    /// <summary>Null if there is no such file.</summary>
    byte[]? LoadAssetBundle(string path);

    /// <summary>Shows a page over a part of the screen, in its pixels.</summary>
    void OpenWebView(string url, int x, int y, int width, int height, int screenWidth, int screenHeight);
    void CloseWebView();

    /// <summary>Asks whether the player likes the game well enough to say so in its store.</summary>
    void RatedGame(string content, string leftDes, string rightDes);

    /// <summary>A product's price in the money of the player's country; empty if no store names one.</summary>
    string GetProductLocalePrice(string productId);

    /// <summary>Sells something. How that ends comes to <see cref="NManagerPlatform.PurchaseHandle"/>, with the order's number.</summary>
    void PurchaseProduct(string productId, string ext);

    /// <summary>Has it tell once more what was paid for but never taken.</summary>
    void QueryPurchased();

    /// <summary>The player has got it, so it can be bought again.</summary>
    void ConsumePurchased(string productId);

    /// <summary>The digest's digits, hexadecimal.</summary>
    string MD5(byte[] inputBytes);
    string MD5(string inputString);
}
