using System.Text.Json;

namespace Client.Assets;

/// <summary>What the list of servers says besides the servers, which the login's scripts read themselves.</summary>
internal sealed record ServerList(string Text, string Code, string? ResourceUrl, string NoticeUrl, string? UpdateUrl)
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
            var data = reply.RootElement.GetProperty("data");
            return new(text, reply.RootElement.GetProperty("errorCode").ToString(), Address("resourceUrl"),
                data.GetProperty("noticeUrl").GetString() ?? throw new JsonException("noticeUrl is empty"), Address("updateUrl"));

            string? Address(string name) => data.TryGetProperty(name, out var url) && url.ValueKind == JsonValueKind.String ? url.GetString() : null;
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            Log.Error($"parse response : {e.Message}");
            return null;
        }
    }

    /// <exception cref="UpdateException">There is no server for this client.</exception>
    public void Use()
    {
        NDataGamePackage.ServerListData = Text;
        NGameConfig.BundleServerPath = ResourceUrl ?? "";
        NGameConfig.kNoticeUrl = NoticeUrl;
        NGameConfig.UpdateUrl = UpdateUrl ?? "";
        if (Code == NothingForThisClient)
            throw UpdateException.Of("serverlist_not_config");
    }
}
