using System.Text;

namespace Client.Platform;

/// <summary>A computer: what a phone would know is kept among the player's settings.</summary>
public sealed class NEditorPlatform : NPlatform
{
    /// <summary>By the codes that systems use.</summary>
    private static readonly Dictionary<string, ESystemLanguage> Languages = new()
    {
        ["zh"] = ESystemLanguage.Chinese,
        ["en"] = ESystemLanguage.English,
        ["de"] = ESystemLanguage.German,
        ["es"] = ESystemLanguage.Spanish,
        ["fr"] = ESystemLanguage.French,
        ["it"] = ESystemLanguage.Italian,
        ["pt"] = ESystemLanguage.Portuguese,
        ["ru"] = ESystemLanguage.Russian,
        ["tr"] = ESystemLanguage.Turkish,
        ["ja"] = ESystemLanguage.Japanese,
        ["th"] = ESystemLanguage.Thai,
        ["id"] = ESystemLanguage.Indonesian,
        ["ko"] = ESystemLanguage.Korean,
        ["vi"] = ESystemLanguage.Vietnamese,
    };

    private string _ext = "";
    private string _extUrl = "";

    public string Channel { get; set; } = "999999";

    /// <summary>Where the player keeps pictures.</summary>
    public string Pictures { get; init; } = Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.DoNotVerify);

    /// <summary>Downloads cost something even if the system knows of no such network.</summary>
    public bool PaysForData { get; init; }

    public string ChannelId() => Channel;

    public string ChannelName() => Channel;

    public string GetUUId() => Identity("uuid");

    public void ClearUUId() => Preferences.Delete("uuid");

    public void SetUUId(string uuid) => Preferences.Set("uuid", uuid);

    public string GetDeviceId() => Identity("deviceId");

    public string GetExt(string url)
    {
        // The service wraps the text around 32 characters of its own.
        const int Start = 20;
        const int Length = 32;
        if (url == _extUrl)
            return _ext;

        (_ext, _extUrl) = ("", url);
        NManagerPlatform.Instance.LoadWWW(url, (failed, text) =>
        {
            // By now it may be about another account.
            if (url != _extUrl)
                return;

            if (!failed && text.Length >= Start + Length)
                _ext = text.Remove(Start, Length);
            else
                _extUrl = "";
        });
        return _ext;
    }

    public string GetLocalUserInfo() => Preferences.GetText("lastlogin");

    public void SetLocalUserInfo(string data) => Preferences.Set("lastlogin", data);

    public ESystemLanguage GetLocaleLanguage()
    {
        // Such as "de_DE.UTF-8". The first one that says anything counts.
        var locale = new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable).FirstOrDefault(static set => !string.IsNullOrEmpty(set)) ?? "";
        return locale.StartsWith("zh_TW", StringComparison.Ordinal) || locale.StartsWith("zh_HK", StringComparison.Ordinal)
            ? ESystemLanguage.Zh_hant
            : Languages.GetValueOrDefault(locale.Split('_', '.')[0], ESystemLanguage.Unknown);
    }

    public bool IsOnMobileData() => PaysForData || NetworkWays.AreCounted();

    public bool GetPushStatus() => false;

    /// <summary>Asks whether to leave the game. Any other question is answered first, and a second press means to stay.</summary>
    public void KeyBack()
    {
        if (NViewContainerBase.Instance is not { } views)
            return;

        if (views.IsMessageOpen())
        {
            views.CloseMessage();
            return;
        }

        NContainerLogin.Instance?.StopEntering();
        views.CreateInfo(NManagerLanguage.TextByKeyAndValue("leave_game"), "leave_yes", "leave_no", EMessageType.EMT_TWOBTN, Application.Quit);
    }

    public bool CopyTextToDevice(string text) => Clipboard.Write(text);

    /// <summary>Only names count: a script can't choose another folder by them.</summary>
    public bool SaveToDCIM(string dirName, string fileName, byte[] data)
    {
        string folder = Path.Combine(Pictures, Path.GetFileName(dirName).TrimStart('.'));
        try
        {
            Directory.CreateDirectory(folder);
            File.WriteAllBytes(Path.Combine(folder, Path.GetFileName(fileName)), data);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The picture {fileName} can't be saved: {fault.Message}");
            return false;
        }
    }

    /// <summary>The assets lie open beside the program.</summary>
    public byte[]? LoadAssetBundle(string path) => null;

    /// <summary>A page has a window of its own here, which the player closes.</summary>
    public void OpenWebView(string url, int x, int y, int width, int height, int screenWidth, int screenHeight) => Browser.Open(url);

    public void CloseWebView()
    {
    }

    /// <summary>A computer's game comes from no store.</summary>
    public void RatedGame(string content, string leftDes, string rightDes)
    {
    }

    public string GetProductLocalePrice(string productId) => "";

    /// <summary>There is no store, so the payment is only pretended, and the player is told so.</summary>
    public void PurchaseProduct(string productId, string ext)
    {
        string product = NGlobal.ProductList.ProductInfoByProductId(productId)?.Desc1 ?? "";
        Views.Ask(
            NManagerLanguage.TextByKeyAndValue("pay_pretended", product, NDataProductPackage.GetFormatPriceByProductId(productId)),
            EMessageType.EMT_TWOBTN, () => End(EProductResult.Success), () => End(EProductResult.Canel));

        void End(EProductResult result) => NManagerPlatform.Instance.PurchaseHandle(
            $"productId={productId}&data={NManagerChannel.Instance.OrderId()}&code={(int)result}&ext={ext}");
    }

    public void QueryPurchased()
    {
    }

    public void ConsumePurchased(string productId)
    {
    }

    public string MD5(byte[] inputBytes) => Convert.ToHexString(System.Security.Cryptography.MD5.HashData(inputBytes));

    public string MD5(string inputString) => MD5(Encoding.ASCII.GetBytes(inputString));

    /// <summary>Guests sign in by it, so nobody may be able to guess it.</summary>
    private static string Identity(string name)
    {
        if (!Preferences.Has(name))
        {
            Preferences.Set(name, Guid.NewGuid().ToString("N"));
            Preferences.Save();
        }

        return Preferences.GetText(name);
    }
}
