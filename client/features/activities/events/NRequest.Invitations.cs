namespace Client.Net;

/// <summary>Friends whom players tell of the game, and whom they bring.</summary>
public static partial class NRequest
{
    public static void CallServerDoFacebookShareRequest(Callback callback) => Send(Rpcs.NoticeServerDoFacebookShare, new(), reply =>
    {
        var package = NGlobal.MGame.ActivityPackage;
        if (reply.IsSuccess)
            package.ReviseFacebookResponseValue(true, package.IsGainThisWeek);
        callback();
    });

    public static void GetRewardsByFacebookShareRequest(Callback<GetFacebookShareRewardResponse> callback) => Send(Rpcs.GetFacebookShareReward, new(), reply =>
    {
        NGlobal.MGame.ActivityPackage.ReviseFacebookResponseValue(true, true);
        callback(reply);
    });

    public static void OpenInvitationPage(Callback<OpenInvitationPageResponse> callback) =>
        Send(Rpcs.OpenInvitationPage, new(), reply => callback(reply));

    /// <summary>Tells who has brought a player.</summary>
    public static void SaveInvitation(string Invitee, string InviteeFrom, Callback<SaveInvitationResponse> callback) =>
        Send(Rpcs.SaveInvitation, new() { Invitee = Invitee, InviteeFrom = InviteeFrom }, reply => callback(reply));

    /// <summary>Takes what so many friends bring. The caller takes it over.</summary>
    public static void GetInvitation(int AwardsId, Callback<GetInvitationResponse> callback) =>
        Send(Rpcs.GetInvitation, new() { SysInvitationId = AwardsId }, reply => callback(reply));
}
