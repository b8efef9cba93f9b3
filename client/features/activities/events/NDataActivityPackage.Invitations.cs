namespace Client.Features;

/// <summary>Rewards for friends whom the player has brought.</summary>
public sealed partial class NDataActivityPackage
{
    private readonly HashSet<int> m_completedFBAwards = [];

    /// <summary>How many have come.</summary>
    public int FBInviteNum { get; set; }

    /// <summary>The player may still name who has brought him.</summary>
    public bool AsksForHost { get; set; }

    public void InitInvitationInfo(InvitationInfo info)
    {
        m_completedFBAwards.Clear();
        m_completedFBAwards.UnionWith(info.CompletedIds);
        FBInviteNum = info.SuccessInvitedFbIds.Count;
    }

    public void AddFBAwardsCompleted(int id) => m_completedFBAwards.Add(id);

    public bool IsFBAwardsGeted(int id) => m_completedFBAwards.Contains(id);

    public bool IsFBAwardsCompleted(int id) => !IsFBAwardsGeted(id) && NGlobal.SysInviteAwardList[id] is { } award && FBInviteNum >= award.Target;

    /// <summary>The place of the first reward that waits; -1 for none.</summary>
    public int GetCanGetFBInviteIndex() => NGlobal.SysInviteAwardList.GetAllPlans().FindIndex(award => IsFBAwardsCompleted(award.ID));

    public bool CanGetFBInvite() => GetCanGetFBInviteIndex() >= 0;

    public void RequestOpenInvitationPage(Callback callback) => NRequest.OpenInvitationPage(reply =>
    {
        InitInvitationInfo(reply.InvitationInfo ?? new());
        AsksForHost = reply.AsksForHost;
        callback();
    });

    /// <summary>Takes a reward. The callback learns whether that could be asked for.</summary>
    public void RequestGetFBInvite(int id, Callback<bool> callback)
    {
        if (!IsFBAwardsCompleted(id))
        {
            callback(false);
            return;
        }

        NRequest.GetInvitation(id, reply =>
        {
            NRequest.Take(reply.CommonRes);
            AddFBAwardsCompleted(id);
            callback(true);
        });
    }
}
