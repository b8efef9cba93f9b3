using System.Text.Json;

namespace Client.Lua;

/// <summary>The player's friends at an outside service, and what they are told of the game.</summary>
public static partial class NToLuaInterface
{
    private const string Invitation = "Come play this great game!";
    private const int MostInvited = 50;

    /// <summary>The callback learns whether the player has posted the link.</summary>
    public static void ShareFBLink(string url, string title, string desc, Callback<bool> callback) =>
        NFacebook.Service.ShareLink(url, title, desc, post => callback(post.Length > 0));

    /// <summary>Shows the friends. Calls back only if the service doesn't tell them.</summary>
    public static void GetFBFriendList(Callback callback)
    {
        var friends = NGlobal.MGame.FriendsPackage;
        if (friends.OutsideFriends != null)
        {
            Show();
            return;
        }

        NFacebook.Service.Read("me/friends?fields=id,name,picture", answer =>
        {
            if (answer.Error.Length > 0)
            {
                callback();
                return;
            }

            friends.OutsideFriends = answer.RawResult;
            Show();
        });

        void Show() => NContainerLobby.Instance?.OverLayerView("UIFBFriendList", NIntent.With(("_FBFriendListData", friends.OutsideFriends)));
    }

    /// <summary>Tells which pages the player likes, as the service writes it; nothing if it doesn't say.</summary>
    public static void GetFBUserLike(Callback<NIntent> callback) => NFacebook.Service.Read(
        "me?fields=likes", answer => callback(answer.Error.Length > 0 ? new() : NIntent.With(("FacebookUserLike", answer.RawResult))));

    /// <summary>Lets the player invite friends.</summary>
    public static void SendFBInviteFriend() => NFacebook.Service.Invite(Invitation, MostInvited, answer =>
    {
        if (answer.Error.Length == 0 && HasInvited(answer.RawResult))
            Views.Tip("invite_SendSuccessMessage");
    });

    public static void CallServerDoFacebookShareRequest(Callback callback) => NRequest.CallServerDoFacebookShareRequest(callback);

    public static void GetRewardsByFacebookShareRequest(Callback callback) => NRequest.GetRewardsByFacebookShareRequest(reply =>
    {
        NRequest.Take(reply.CommonRes);
        callback();
    });

    /// <summary>Tells which page the player opens.</summary>
    public static void LogEvent(string? eventId)
    {
        if (!string.IsNullOrEmpty(eventId))
            NManagerAnalytics.Instance.OpenEvent(eventId);
    }

    private static bool HasInvited(string answer)
    {
        try
        {
            using var read = JsonDocument.Parse(answer);
            var told = read.RootElement;
            return told.ValueKind == JsonValueKind.Object && told.TryGetProperty("to", out var to) && (to.ValueKind != JsonValueKind.String || to.GetString() != "");
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
