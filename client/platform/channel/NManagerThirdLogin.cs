using System.Text.Json;

namespace Client.Platform;

/// <summary>An account service on a phone's Java side that sells by itself. What comes of it goes to <see cref="NManagerChannel.IAPExternalCall"/>.</summary>
public sealed class NManagerThirdLogin
{
    private const string Service = "com.vop.game.NThirdLogin";
    private const int Texts = 13;

    private bool _isInit;

    public static NManagerThirdLogin Instance { get; } = new();

    public void Init(string jsonData) => Call("Init", jsonData);

    public void Login() => Call("Login");

    public void Logout() => Call("Logout");

    /// <summary>The service speaks in the game's words, which it gets before the first payment.</summary>
    public void Pay(string jsonData)
    {
        if (!_isInit)
        {
            Init(JsonSerializer.Serialize(Enumerable.Range(1, Texts).Select(static number => $"third_pay_desc{number}")
                .ToDictionary(static key => key, static key => NManagerLanguage.TextByKeyAndValue(key))));
            _isInit = true;
        }

        Call("Pay", jsonData);
    }

    public void EnterPlatform(string jsonData) => Call("UserCenter", jsonData);

    public void SubmitLoginGameRole(string jsonData) => Call("SubmitLoginGameRole", jsonData);

    public void Exit(string jsonData) => Call("Exit", jsonData);

    public void ShowToolBar() => Call("ShowToolBar");

    public void HideToolBar() => Call("HideToolBar");

    public void CreateRole(string jsonData) => Call("CreateRole", jsonData);

    public void UpgradeRole(string jsonData) => Call("UpgradeRole", jsonData);

    public void ReportOptData(string jsonData) => Call("ReportOptData", jsonData);

    private static void Call(string function, params object[] args) => NUtils.CallAndroidInstanceFunc(Service, function, args);
}
