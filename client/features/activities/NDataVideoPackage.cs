namespace Client.Features;

/// <summary>Videos that bring a reward, a few each day.</summary>
public sealed class NDataVideoPackage : NDataPackage
{
    private const int Pause = 301;
    private const long Milliseconds = 1000;

    /// <summary>When the last one was watched, in milliseconds of the server's clock.</summary>
    public long Last { get; set; }
    public int Watched { get; set; }
    public int Most { get; set; }

    /// <summary>The next one can be watched.</summary>
    public bool IsReady { get; set; }

    /// <summary>Asks for the day's count. The callback learns whether the player has got as far as to see videos.</summary>
    public void Ask(Callback<bool> callback) => NRequest.GetAdInfoRequest(() =>
    {
        bool open = NGlobal.FunctionList.IsOpen(EFunctionType.RewardedVideo);
        IsReady = open && NGlobal.MGame.ServerTime() - Last / Milliseconds >= Pause && Watched < Most;
        callback(open);
    });

    /// <summary>Gets the reward for a video that was watched. The player has it once the panel that shows it is closed.</summary>
    public void TakeReward() => NRequest.GetReciveAdRewardRequest(reply =>
    {
        var rewards = reply.BoxItems.Select(item => new NRewardItemData { AwardType = (int)item.Type, AwardId = item.Id, AwardCount = item.Count }).ToList();
        NContainerLobby.Instance?.OpenRewardInfo(rewards, ERewardTip.GetRewards, () =>
        {
            NRequest.Take(reply.PlayerInfo);
            Watched++;
            Last = NGlobal.MGame.ServerTime() * Milliseconds;
            IsReady = false;
            NForestRoot.Broadcast("_videoBtnObj", false);
            if (Watched < Most)
                NContainerLobby.Instance?.SetADLastTimeRunning();
        });
    });
}
