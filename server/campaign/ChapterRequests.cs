/*
 * Pays out campaign rewards that can be had once: boxes opened by the stars summed over a chapter,
 * and awards tied to a level that was won. Both handlers check Player.Stars, then add the claim to
 * a set on the player, and only then give the goods. That Add also detects repeats, since it
 * returns false for an id already there. Boxes describes the claimed state that a refused opening
 * sends back.
 */
namespace Server;

/// <summary>The boxes that a chapter's stars open, and what its last level gives once.</summary>
internal static class ChapterRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.GetChapterStarAward, OpenBox);
        table.Add(Rpcs.RewardChapterAward, ClaimChapter);
    }

    public static SyncChapterStarAwardResponse Boxes(Call call) => new()
    {
        Datas =
        {
            from box in call.Rules.StarBoxes
            group box by (Chapter: box.Number("CHAPTER"), Type: box.Number("TYPE")) into chapter
            select new ChapterStarAwardData
            {
                Chapter = chapter.Key.Chapter,
                LevelType = (LevelType)chapter.Key.Type,
                Status =
                {
                    chapter.Select(box => new ChapterStarAwardStatus { Type = (ChapterStarAwardType)box.Number("GRADE"), IsGet = call.Player.StarBoxes.Contains(box.Id) }),
                },
            },
        },
    };

    /// <summary>
    /// Add has to stay the last test: it marks the box as taken, so it may run only once the box is
    /// found and the stars suffice. A refusal is an answer with the current boxes here, not an
    /// exception as in ClaimChapter.
    /// </summary>
    private static GetChapterStarAwardResponse OpenBox(Call call, GetChapterStarAwardRequest request)
    {
        var box = call.Rules.StarBoxes.FirstOrDefault(row =>
            row.Number("CHAPTER") == request.Chapter && row.Number("TYPE") == (int)request.LevelType && row.Number("GRADE") == (int)request.Type);
        if (box == null || StarsOf(call, request.Chapter, request.LevelType) < box.Number("STAR_REQ") || !call.Player.StarBoxes.Add(box.Id))
            return new GetChapterStarAwardResponse { Result = false, SyncData = Boxes(call) };

        call.Give(Awards.Of(box));
        return new GetChapterStarAwardResponse { Result = true, Res = call.Gains() };
    }

    private static RewardChapterAwardResponse ClaimChapter(Call call, RewardChapterAwardRequest request)
    {
        var award = call.Rules.ChapterAwards.FirstOrDefault(row => row.Number("LEVEL_ID") == request.LevelId)
            ?? throw new RefusedException(ErrorCode.AWARD_NOT_FIND);
        if (!call.Player.Stars.ContainsKey(request.LevelId))
            throw new RefusedException(ErrorCode.AWARD_NOT_CONDITIONS);
        if (!call.Player.ChapterAwards.Add(request.LevelId))
            throw new RefusedException(ErrorCode.AWARD_HAD_REWARD);

        call.Give(Awards.Of(award.Numbers("AWARD")));
        return new RewardChapterAwardResponse { Res = call.Gains() };
    }

    /// <summary>
    /// Ordinary and elite levels of one chapter are summed apart. Levels won with 3, 2 and 3 stars
    /// make 8, which leaves a box with STAR_REQ 9 shut.
    /// </summary>
    private static int StarsOf(Call call, int chapter, LevelType type) =>
        call.Player.Stars.Where(won => call.Rules.Levels[won.Key] is var level && level.Number("CHARPTER") == chapter && level.Kind() == type)
            .Sum(won => won.Value);
}
