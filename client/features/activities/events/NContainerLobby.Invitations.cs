using System.Text.Json;
using System.Text.Json.Nodes;

namespace Client.Scene;

/// <summary>Who has come because a friend has invited them.</summary>
public partial class NContainerLobby
{
    /// <summary>What the friends' service calls the player.</summary>
    public string FBName { get; set; } = "";

    /// <summary>Tells the server who has invited the player, so that both get something for it. Once for each login, unless the service fails.</summary>
    public void SaveInvitation()
    {
        if (!NGlobal.isFirstSendFBInvite || NGlobal.GuestLogin || !NGlobal.SysConfig.GetBoolValue("is_open_invite"))
            return;

        NFacebook.Service.Read("me", answer => FBName = Text(Read(answer)?["name"]) ?? FBName);
        NFacebook.Service.Read("me/apprequests", answer =>
        {
            if (answer.Error.Length > 0)
                return;

            TakeInvitations(Read(answer)?["data"] as JsonArray ?? []);
            NGlobal.isFirstSendFBInvite = false;
        });
    }

    /// <summary>The latest one counts, and none comes again.</summary>
    private static void TakeInvitations(JsonArray invitations)
    {
        bool told = false;
        foreach (var invitation in invitations.OfType<JsonObject>().Reverse())
        {
            if (!told && NumberOf(invitation["to"]) is { } guest && NumberOf(invitation["from"]) is { } host)
            {
                NRequest.SaveInvitation(guest, host, static _ => { });
                told = true;
            }

            if (NumberOf(invitation) is { } id)
                NFacebook.Service.Delete(id);
        }
    }

    private static JsonObject? Read(FacebookResult answer)
    {
        try
        {
            return answer.Error.Length > 0 ? null : JsonNode.Parse(answer.RawResult) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static string? NumberOf(JsonNode? record) => Text((record as JsonObject)?["id"]);

    private static string? Text(JsonNode? value) => value?.GetValueKind() == JsonValueKind.String ? value.GetValue<string>() : null;
}
