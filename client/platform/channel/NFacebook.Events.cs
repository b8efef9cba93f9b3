/*
 * Passes player events and purchases on to Service, with their name and value pairs turned into a
 * dictionary. Until the service is initialized both are dropped, not kept for later.
 */
namespace Client.Platform;

/// <summary>What the service is told of the player, beside <see cref="NManagerAnalytics"/>.</summary>
public static partial class NFacebook
{
    public const string Login = "fb_mobile_login";
    public const string Level = "fb_mobile_level";
    public const string Chapter = "fb_mobile_chapter";

    public static void Event(string logEvent, float valueToSum, ReadOnlySpan<(string Name, object Value)> parameters)
    {
        if (Service.IsInitialized)
            Service.Event(logEvent, valueToSum, Named(parameters));
    }

    public static void Purchase(float logPurchase, string currency, ReadOnlySpan<(string Name, object Value)> parameters)
    {
        if (Service.IsInitialized)
            Service.Purchase(logPurchase, currency, Named(parameters));
    }

    private static Dictionary<string, object> Named(ReadOnlySpan<(string Name, object Value)> parameters)
    {
        var named = new Dictionary<string, object>();
        // The indexer lets a repeated name overwrite, where Add would throw: ("a", 1) and then
        // ("a", 2) leaves 2.
        foreach (var (name, value) in parameters)
            named[name] = value;
        return named;
    }
}
