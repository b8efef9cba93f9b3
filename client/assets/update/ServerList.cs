using System.Text.Json;

namespace Client.Assets;

/// <summary>What the list of servers says besides the servers, which the login's scripts read themselves.</summary>
internal sealed record ServerList(string Code, string? Version, string? ResourceUrl, string NoticeUrl, string? UpdateUrl)
{
    private const string NothingForThisClient = "99";
    private const string NewerClientNeeded = "98";

    public bool WantsNewerClient => Code == NewerClientNeeded;

    /// <summary>Null if the text is no such list.</summary>
    public static ServerList? Read(string text)
    {
        try
        {
            using var reply = JsonDocument.Parse(text);
            if (reply.RootElement.ValueKind != JsonValueKind.Object)
                throw new JsonException($"{text} error");

            var data = reply.RootElement.GetProperty("data");
            return new(reply.RootElement.GetProperty("errorCode").ToString(), Word(reply.RootElement, "version"), Word(data, "resourceUrl"),
                data.GetProperty("noticeUrl").GetString() ?? throw new JsonException("noticeUrl is empty"), Word(data, "updateUrl"));
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            Log.Error($"parse response : {e.Message}");
            return null;
        }
    }

    /// <exception cref="UpdateException">There is no server for this client, or it is an older one.</exception>
    public void Use()
    {
        NGameConfig.BundleServerPath = ResourceUrl ?? "";
        NGameConfig.kNoticeUrl = NoticeUrl;
        NGameConfig.UpdateUrl = UpdateUrl ?? "";
        if (Code == NothingForThisClient)
            throw UpdateException.Of("serverlist_not_config");
        if (GameVersion.Of(Version) < GameVersion.Of(NGameConfig.Version))
            throw UpdateException.Of("server_older");
    }

    private static string? Word(JsonElement from, string name) => from.TryGetProperty(name, out var word) && word.ValueKind == JsonValueKind.String ? word.GetString() : null;
}
