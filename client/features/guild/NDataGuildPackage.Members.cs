/*
 * Holds the guild's roster, the applicants and the ids of users donated to as plain lists that
 * callers may replace whole. No index is kept beside them, so each lookup scans the list as it
 * stands and the first match wins. Lookups of a member by user id end in Member, apart from
 * GuildMemberIndexByUserId, which gives a place instead of a record so that a role change can
 * write back to it.
 */
namespace Client.Features;

/// <summary>Who is in the guild, who wants in, and to whom the player has given something today.</summary>
public sealed partial class NDataGuildPackage
{
    public List<GuildMember> GuildMemberList { get; set; } = [];
    public List<ApplyInfo> ApplyMemberList { get; set; } = [];
    public List<long> DonatedUserIdList { get; set; } = [];

    /// <summary>The player's <see cref="GuildRole"/>.</summary>
    public int MyGuildRole { get; set; }

    public int GuildMemberCount() => GuildMemberList.Count;

    public GuildMember? GetMyGuildMember() => Member(NGlobal.MGame.UserID);

    public GuildMember? GuildMemberSelf() => GetMyGuildMember();

    public int GuildMemberIndexByUserId(int userId) => GuildMemberList.FindIndex(member => member.UserId == userId);

    public GuildMember? GuildMemberByUserId(int userId) => Member(userId);

    public void AddGuildMember(GuildMember member) => GuildMemberList.Add(member);

    /// <summary>
    /// False when nobody has this id, and the roster then stays as it was; one call takes out at
    /// most one entry.
    /// </summary>
    public bool RemoveGuildMember(int userId) => GuildMemberByUserId(userId) is { } member && GuildMemberList.Remove(member);

    public void ModifyGuildMemberGuildRole(int userId, int guildRole)
    {
        int place = GuildMemberIndexByUserId(userId);
        // FindIndex gives -1 for an unknown id, which would throw as an index. Otherwise the
        // result of With is stored at the same index, so the member keeps its place in the list.
        if (place < 0)
            Log.Warning($"ModifyGuildMemeber guildRole faild! userId : {userId}");
        else
            GuildMemberList[place] = GuildMemberList[place].With(member => member.GuildRole = (GuildRole)guildRole);
    }

    public int GetElderNumberByGuildMember() => GuildMemberList.Count(member => member.GuildRole == GuildRole.Elder);

    /// <summary>
    /// Without a guild record level 0 is looked up, and a level that has no row allows 0 elders.
    /// </summary>
    public int GetMaxElderNumberByGuildRank() => NGlobal.SysGuildRankList.GetGuildMaxElderNumberByRank(MyGuildInfo?.GuildLv ?? 0);

    public GuildMember? GetLearderByGuildMember() => GuildMemberList.Find(member => member.GuildRole == GuildRole.Leader);

    /// <summary>Those who were among yesterday's most active.</summary>
    public List<GuildMember> GetThreeMemberByEnlivensRanking() => GuildMemberList.FindAll(member => member.HasYesterdayRanking);

    public void RemoveApplyList(int userId)
    {
        if (ApplyMemberList.Find(applicant => applicant.UserId == userId) is { } applicant)
            ApplyMemberList.Remove(applicant);
    }

    public int DonatedUserCount() => DonatedUserIdList.Count;

    /// <summary>
    /// Appends without looking for the id, so a user entered twice counts as 2 in DonatedUserCount.
    /// </summary>
    public void AddDonateUserId(int userId) => DonatedUserIdList.Add(userId);

    private GuildMember? Member(long userId) => GuildMemberList.Find(member => member.UserId == userId);
}
