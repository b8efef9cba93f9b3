/*
 * Sends the cloister's requests and carries the replies into NDataCloisterPackage. Several of them
 * work on NGlobal.MGame.SelectCloisterRank, which UILuaCloister.OpenLevel sets beforehand and
 * which is read again when replies arrive. A battle goes through CloisterStart and later
 * RequestCloisterClear, while RequestCloisterMopUp does without one; both ways end in EndCloister,
 * which records the level and the heroes who now rest.
 */
namespace Client.Net;

/// <summary>The cloister: its levels, and the heroes who rest there.</summary>
public static partial class NRequest
{
    private static NDataCloisterPackage Cloister => NGlobal.MGame.CloisterPackage;

    public static void RequestSyncRuneMessage() => Send(Rpcs.SyncCloister, new(), static reply => Cloister.SetData(reply));

    /// <summary>Lets the player choose a team that passes the chosen level without a battle.</summary>
    public static void RequestCloisterPlayerTeam(int needPower) =>
        WithSavedTeam(PlayerTeamIndex.PlayerTeam_Cloister, team => OpenTeamPicker(PlayerTeamIndex.PlayerTeam_Cloister, team, isRoomer: false, needPower));

    /// <summary>Begins the chosen level.</summary>
    public static void CloisterStart(string playerids, int teamid, PlayerTeamIndex index, int shenShouId) =>
        UpdatePlayerTeam((int)index, teamid, playerids, shenShouId, "", static () => Send(Rpcs.CloisterStart, new() { Ranking = NGlobal.MGame.SelectCloisterRank }, static reply =>
        {
            // A reply without LevelStart is treated as an empty one, so the reads below do not
            // meet null.
            var start = reply.LevelStart ?? new();
            Take(heroes: start.OwnedCardInfo);
            var game = NGlobal.MGame;
            game.SelectLevelID = NConstValue.CloisterID;
            // The player's heroes come from the reply, but the enemies come from the level in the
            // package; an unknown level gives an empty list.
            StartGame(new()
            {
                gameType = EGameType.EGT_Cloister,
                playerCardInfo = Fill([.. start.OwnedCardInfo]),
                enemyPlayerCardInfo = [.. Cloister.GetItemByRank(game.SelectCloisterRank)?.OwnedCardInfos ?? []],
                playerTreasureProperty = start.CardTreasureProperty,
            });
        }));

    /// <summary>
    /// Reports how the battle ended. The callback gets null when the server does not accept the
    /// report, otherwise the result, with player info only for a victory; UILuaCloister.Arrive
    /// looks for that info before it shows rewards.
    /// </summary>
    public static void RequestCloisterClear(EBattleRes eBR, string sMD5, string defenceHpMp, Callback<LevelEndData?> callback)
    {
        bool won = eBR == EBattleRes.EBR_Win;
        Report(Rpcs.CloisterClear, new() { Result = won, Enemyhpmp = defenceHpMp, UserData = sMD5 }, reply =>
        {
            // The level may have closed during the battle.
            if (!reply.Result)
            {
                callback(null);
                return;
            }

            Take(stacks: reply.StuffInfos);
            var game = NGlobal.MGame;
            // The heroes who fought are read from the saved cloister team, so this has to come
            // before SetPlayerTeam overwrites that team below.
            EndCloister(reply.RuneItem, won, game.GetPlayerTeamCards((int)PlayerTeamIndex.PlayerTeam_Cloister));
            if (game.GetPlayerTeam(PlayerTeamIndex.PlayerTeam_Cloister) is { } team)
                game.SetPlayerTeam(PlayerTeamIndex.PlayerTeam_Cloister, null, team.TeamId, null, 0);
            callback(new() { result = won, playerinfo = won ? reply.PlayerInfo : null });
        });
    }

    /// <summary>Passes the chosen level without a battle and shows what it has brought.</summary>
    public static void RequestCloisterMopUp(string playerids, int teamid, int shenShouId) =>
        UpdatePlayerTeam((int)PlayerTeamIndex.PlayerTeam_Cloister, teamid, playerids, shenShouId, "", () =>
        {
            // Each foe is reported as "0,0;", so three foes give "0,0;0,0;0,0;". An unknown level
            // counts 0 foes and gives an empty text.
            int rank = NGlobal.MGame.SelectCloisterRank, foes = Cloister.GetItemByRank(rank)?.OwnedCardInfos.Count ?? 0;
            Send(Rpcs.CloisterMopUp, new() { Ranking = rank, Enemyhpmp = string.Concat(Enumerable.Repeat("0,0;", foes)) }, reply =>
            {
                // Here the heroes come from the team text that was just sent, not from the saved
                // team as after a battle.
                EndCloister(reply.RuneItem, won: true, NManagerGame.ParsePlayerTeam(playerids));
                NContainerLobby.Instance?.BackTwoView();
                // The gains are worked out from the reply first; Take runs only through the
                // callback handed to the reward box.
                NContainerLobby.Instance?.OpenRewardInfo(
                    RewardGains.Of(reply.PlayerInfo, reply.StuffInfos, CommonAwardType.GOLD, CommonAwardType.RMB),
                    ERewardTip.Box, () => Take(reply.PlayerInfo, reply.StuffInfos));
            });
        });

    /// <summary>Lets somebody new move into the chosen level.</summary>
    public static void RequestResetCloisterMessage(Callback callback, int cost) =>
        Send(Rpcs.ResetCloisterMessage, new() { Layer = NGlobal.MGame.SelectCloisterRank }, reply =>
        {
            // A reply without an item leaves the level as it was, and the callback still runs.
            Cloister.ReplaceCloisterItem(NGlobal.MGame.SelectCloisterRank, reply.Item);
            Take(reply.PlayerInfo);
            callback();
        });

    /// <summary>Calls back a hero who rests.</summary>
    public static void RequestCloisterFreezeActor(int cardid, Callback callback) =>
        Send(Rpcs.CloisterFreezeActor, new() { PlayerCardId = { cardid } }, reply =>
        {
            // On failure the package stays untouched and the callback is not called.
            if (reply.Result != CloisterErrorEnum.CloisterError_SUCCESS)
            {
                Views.Tip("cloister_no_call_actor");
                return;
            }

            // Only the number of calls used is taken from this reply, so Unchanged keeps the count
            // of purchases. Both changes to the package come before the callback, which may redraw
            // from it.
            Cloister.SetActorResetTime(reply.ResetTime, NDataCloisterPackage.Unchanged);
            Cloister.RemoveFreezeId(cardid);
            callback();
        });

    public static void RequestCloisterFreezeActorBuyTime(Callback callback) => Send(Rpcs.CloisterFreezeActorBuyTime, new(), reply =>
    {
        switch (reply.Result)
        {
            case CloisterErrorEnum.CloisterError_RMB_LESS: Views.Tip("cloister_rmb_less"); break;
            case CloisterErrorEnum.CloisterError_VIP_LESS: Views.Tip("cloister_no_reset_call"); break;
            case CloisterErrorEnum.CloisterError_SUCCESS:
                Take(reply.PlayerInfo);
                // With no calls counted as used, the full number is free again: at a limit of 5,
                // CloisterCalls.Left goes from 0 to 5.
                Cloister.SetActorResetTime(0, reply.BuyTime);
                callback();
                break;
        }
    });

    /// <summary>
    /// Records the end of a level, fought or swept, for the rank that is selected at this moment.
    /// </summary>
    private static void EndCloister(CloisterItemMessage? level, bool won, List<int> heroes)
    {
        int rank = NGlobal.MGame.SelectCloisterRank;
        // If the new record says passed, this also unlocks the next level, provided that one is
        // still locked.
        Cloister.ReplaceCloisterItem(rank, level);
        // Only positive ids count as heroes, so a team of 12, 0, 7 sends 12 and 7 to rest. They
        // rest after a defeat too; the rank joins the passed levels only after a victory.
        Cloister.AddBattle(rank, won, heroes.FindAll(static hero => hero > 0));
        NGlobal.MBehavior.CloisterOver();
        if (won)
            NGlobal.MBehavior.CloisterPassed(rank);
    }
}
