/*
 * Hands TalentPackage the server's talents, or an empty list when none came.
 */
namespace Client.Net;

/// <summary>Talents.</summary>
public static partial class NRequest
{
    public static void HandleSyncTalent(SyncPlayerTalentInfoResponse response) =>
        NGlobal.MGame.TalentPackage.SetData((response.TalentInfo ?? new()).Info.ToList());
}
