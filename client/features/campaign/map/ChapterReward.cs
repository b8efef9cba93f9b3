/*
 * Asks the server for a level's one-time award, then marks the level's record as rewarded and
 * opens the list of items. The gains reach the game's state only when that window calls back;
 * after that a new hero or skin is shown and closed is called.
 */
namespace Client.Features;

/// <summary>Takes what a level gives once and shows it.</summary>
internal static class ChapterReward
{
    /// <param name="closed">The player has seen all.</param>
    /// <param name="taken">The server has agreed.</param>
    public static void Take(int level, ERewardTip tip, int box, bool showsHeroes, Callback closed, Callback? taken = null) =>
        NRequest.RequestRewardChapterAward(level, reply =>
        {
            // Without a record or a map row nothing is marked, but the award is still shown.
            if (NGlobal.MGame.LevelDataByLevelId(level) is { } record && NGlobal.MapInfoList[level] is { } map)
                NGlobal.MGame.ReplaceLevelData(map.type, record.With(r => r.RewardedChapter = true));
            taken?.Invoke();

            var gains = reply.Res ?? new();
            var items = NGlobal.SysChapterAward.GetAwardByLevelID(level)?.awardItemList ?? [];
            NContainerLobby.Instance?.OpenRewardInfo(items, tip, () =>
            {
                // Until this point the record already counts as rewarded while the gains are not
                // yet in the game's state.
                NRequest.Take(gains.PlayerInfo, gains.OwnedStuffInfo, gains.OwnedCardInfo);
                ShowNew(gains, showsHeroes);
                closed();
            }, box);
        });

    private static void ShowNew(CommonRewardRes gains, bool showsHeroes)
    {
        // Only the first new hero and the first new skin are shown, however many the reply holds.
        if (showsHeroes && gains.ShowNewCard.FirstOrDefault() is { } card)
            NContainerLobby.Instance?.ShowGetCard(card.ActorId, card.StoneValue);
        if (gains.PlayerGetActorSkinInfo.FirstOrDefault() is { } skin)
            NContainerLobby.Instance?.ShowGetNewSkin(skin);
    }
}
