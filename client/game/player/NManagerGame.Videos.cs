namespace Client.Game;

/// <summary>Videos that bring a reward, a few each day.</summary>
public sealed partial class NManagerGame
{
    private const int VideoPause = 301;

    /// <summary>The time of the last one is in milliseconds of the server's clock.</summary>
    public long LastLookADTime { get; set; }
    public int HasLookCount { get; set; }
    public int TotalLookCount { get; set; }

    /// <summary>The next one can be watched.</summary>
    public bool IsActiveAD { get; set; }

    /// <summary>Asks for the day's count. The callback learns whether the player has got as far as to see videos.</summary>
    public void UpdateADInfoRequst(Callback<bool> callback) => NRequest.GetAdInfoRequest(() =>
    {
        bool open = NGlobal.FunctionList.IsOpenByFunctionType((int)EFunctionType.RewardedVideo);
        IsActiveAD = open && ServerTime() - LastLookADTime / Milliseconds >= VideoPause && HasLookCount < TotalLookCount;
        callback(open);
    });

    /// <summary>Gets the reward for a video that was watched. The player has it once the panel that shows it is closed.</summary>
    public void GetRewardsByClose() => NRequest.GetReciveAdRewardRequest(reply =>
    {
        var rewards = reply.BoxItems.Select(item => new NRewardItemData { AwardType = (int)item.Type, AwardId = item.Id, AwardCount = item.Count }).ToList();
        NContainerLobby.Instance?.OpenRewardInfo(rewards, ERewardTip.GetRewards, () =>
        {
            NRequest.Take(reply.PlayerInfo);
            HasLookCount++;
            LastLookADTime = ServerTime() * Milliseconds;
            IsActiveAD = false;
            NForestRoot.Broadcast("_videoBtnObj", false);
            if (HasLookCount < TotalLookCount)
                NContainerLobby.Instance?.SetADLastTimeRunning();
        });
    });
}
