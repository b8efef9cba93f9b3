using System.Text.Json;

namespace Client.Platform;

/// <summary>An account service on a phone's Java side that sells by itself. What comes of it goes to <see cref="NManagerChannel.IAPExternalCall"/>.</summary>
public sealed class NManagerThirdLogin
{
    private const string Service = "com.vop.game.NThirdLogin";
    private const int Texts = 13;

    private bool _isInit;

    public static NManagerThirdLogin Instance { get; } = new();

    /// <summary>The service speaks in the game's words, which it gets before the first payment.</summary>
    public void Pay(string jsonData)
    {
        if (!_isInit)
        {
            var texts = Enumerable.Range(1, Texts).Select(static number => $"third_pay_desc{number}").ToDictionary(static key => key, static key => NManagerLanguage.TextByKeyAndValue(key));
            NUtils.CallAndroidInstanceFunc(Service, "Init", JsonSerializer.Serialize(texts));
            _isInit = true;
        }

        NUtils.CallAndroidInstanceFunc(Service, "Pay", jsonData);
    }
}
