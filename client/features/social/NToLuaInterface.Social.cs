namespace Client.Lua;

/// <summary>Playing with others, and accounts of other services.</summary>
public static partial class NToLuaInterface
{
    public static void RequestAllRankData(int rankingType, Callback callback) => NRequest.AllRankingRequest(rankingType, _ => callback());

    /// <summary>Opens the ways to play with others.</summary>
    /// <param name="IsOpenBecome">Shows the buttons for battles side by side at once.</param>
    public static void OpenOnLine(Callback callback, bool IsOpenBecome)
    {
        var room = NGlobal.MGame.MPVEPackage;
        NViewContainerBase.StartWait();
        room.GetMyIpEx(failed =>
        {
            NViewContainerBase.StopWait();
            if (failed)
            {
                NContainerLobby.Instance?.OpenCNFormatTips("online_error_myiperror");
                return;
            }

            NRequest.MBecomeDailyRewardsStatue(() =>
            {
                NContainerLobby.Instance?.ReplaceView("UIOnLine", IsOpenBecome ? NIntent.With(("OpenBecome", true)) : new());
                LogEvent("OnLine");
                callback();
            });
        });
    }
}
