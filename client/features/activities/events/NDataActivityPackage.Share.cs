namespace Client.Features;

/// <summary>A reward each week for telling friends of the game.</summary>
public sealed partial class NDataActivityPackage
{
    /// <summary>Whether the game was shown to friends this week, and the reward for it taken, as scripts know.</summary>
    public bool IsSharedThisWeek { get; set; }

    /// <inheritdoc cref="IsSharedThisWeek"/>
    public bool IsGainThisWeek { get; set; }

    public void ReviseFacebookResponseValue(bool isSharedThisWeek, bool isGainThisWeek)
    {
        if (SyncEvents.FacebookShare is { } share)
            (share.IsSharedThisWeek, share.IsGainThisWeek) = (isSharedThisWeek, isGainThisWeek);
    }

    public List<NRewardItemData> GetFacebookRewardsList() => [.. (SyncEvents.FacebookShare?.Reward ?? []).Select(NRewardItemData.Of)];

    /// <summary>Asks the player to allow what "permission" lists.</summary>
    public void FBLoginInGame(NIntent data)
    {
        if (NFacebook.Permissions(data) is { Length: > 0 } permissions)
            NFacebook.FaceBookLogin(permissions);
    }

    /// <summary>Whether the player allows what "permission" names.</summary>
    public bool CheckPermession(NIntent data) => NFacebook.Permissions(data) is { Length: > 0 } permissions && permissions.All(NFacebook.Service.HasPermission);

    /// <summary>Lets the player share, and then takes what that brings. The callback comes only when all of it was done.</summary>
    public void ShareOnFacebook(Callback callback)
    {
        if (SyncEvents.FacebookShare is { IsSharedThisWeek: true })
            Gain();
        else
            NFacebook.Service.Share(shared =>
            {
                if (shared)
                    NRequest.CallServerDoFacebookShareRequest(Gain);
            });

        void Gain() => NRequest.GetRewardsByFacebookShareRequest(reply =>
        {
            NRequest.Take(reply.CommonRes);
            callback();
        });
    }
}
