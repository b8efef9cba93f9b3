namespace Client.Net;

/// <summary>Teams that go away for some time.</summary>
public static partial class NRequest
{
    public static void RequestSyncJunglingPlayerTeam(Callback<SyncJunglingPlayerTeamResponse> callback) => Send(Rpcs.SyncJunglingPlayerTeam, new(), reply =>
    {
        callback(reply);
        NGlobal.MGame.JunglingPackage.SetData(reply);
    });

    /// <summary>Saves all teams, then sends one of them out.</summary>
    public static void RequestStartJungling(int junglingid, Callback callback) =>
        Send(Rpcs.UpdatePlayerTeamList, new() { PlayerTeamList = { NGlobal.MGame.JunglingPackage.GetJunglingPackageDataList() } }, _ =>
            Send(Rpcs.StartJungling, new() { JunglingId = junglingid }, reply =>
            {
                NGlobal.MGame.JunglingPackage.SetJunglingPackageDataByID(junglingid, reply.JunglingStartTime, reply.JunglingEndTime, (int)JunglingStatus.JUNGLING);
                callback();
                NGlobal.MBehavior.StarJungling();
            }));

    /// <summary>Takes what a team has brought. The callback runs when the player has seen it.</summary>
    /// <param name="power">The strength of the team, by which its reward is shown.</param>
    public static void RequestRewardJunglingAward(int junglingid, int power, Callback callback) =>
        Send(Rpcs.RewardJunglingAward, new() { JunglingId = junglingid }, reply =>
        {
            NGlobal.MGame.JunglingPackage.SetJunglingPackageDataByID(junglingid, 0, 0, (int)JunglingStatus.READY);
            Take(reply.Res);
            if (NGlobal.SysAutoJunglingList.GetAutoJungling(junglingid, power) is { } band)
                NContainerLobby.Instance?.OpenRewardInfo(band.Award, ERewardTip.JungjingReward, callback);
        });
}
