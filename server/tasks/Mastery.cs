using static Protocol.ActivityType;

namespace Server;

/// <summary>What a player has done to the end. Tasks and goals that ask for more of it count as done.</summary>
internal static class Mastery
{
    private static readonly ActivityType[] Kinds = [SELF_COMPETITION_COUNT, CLOISTER_COUNT, ANY_CARD_LEVEL_UP_TIME, SKILL_CONSUME_COUNT];

    /// <summary>
    /// Notes the kinds of tasks that leave the player nothing more to do, before the game is told all tasks: it learns of it only then. It holds for the
    /// day, though a new hero or a rival who has climbed past may bring more to do.
    /// </summary>
    public static void NoteMastered(this Call call)
    {
        call.Player.Today.Mastered.UnionWith(Kinds.Where(what => NothingIsLeft(call, what)));

        // Until then the player's next level, which is never far, lets heroes learn more.
        if (!HasHighestLevel(call))
            return;

        var counted = call.Player.Today.Tasks.Counted;
        foreach (var task in call.Rules.Tasks.Where(static task => Tasks.SubTypeOf(task) == ActivitySubType.DAY_ACTIVITY))
        {
            int target = task.Number("TARGET");
            if (target - counted.GetValueOrDefault(task.Id) > call.TimesLeft(Tasks.TypeOf(task)))
                counted[task.Id] = target;
        }
    }

    /// <summary>Who becomes the arena's champion is seen by the game at once.</summary>
    public static bool HasMastered(this Call call, ActivityType what) =>
        call.Player.Today.Mastered.Contains(what) || what == SELF_COMPETITION_COUNT && NothingIsLeft(call, what);

    /// <summary>How often it can be done before the player's next level. Skills rise as far as their heroes.</summary>
    public static int TimesLeft(this Call call, ActivityType what)
    {
        int highest = call.HighestHeroLevel();
        return what switch
        {
            ANY_CARD_LEVEL_UP_TIME => call.Player.Heroes.Sum(hero => Math.Max(0, highest - hero.Level)),
            SKILL_CONSUME_COUNT => call.Player.Heroes.Sum(hero => hero.Skills.Take(hero.OpenSkills).Sum(skill => Math.Max(0, highest - skill))),
            _ => int.MaxValue,
        };
    }

    private static bool NothingIsLeft(Call call, ActivityType what) => what switch
    {
        // Nobody stands above the champion, who could be challenged.
        SELF_COMPETITION_COUNT => Arena.Solo.RankOf(call) == 1,
        CLOISTER_COUNT => CloisterRequests.IsThrough(call),
        ANY_CARD_LEVEL_UP_TIME => call.Player.Heroes.TrueForAll(hero => IsGrown(call, hero)),
        SKILL_CONSUME_COUNT => call.Player.Heroes.TrueForAll(hero => IsGrown(call, hero) && Array.TrueForAll(hero.Skills, skill => skill >= hero.Level)),
        _ => false,
    };

    private static bool HasHighestLevel(Call call) => call.Player.Level == call.Rules.PlayerLevels.Last().Id;

    /// <summary>Before the player's last level there is always one more to come for the heroes.</summary>
    private static bool IsGrown(Call call, Hero hero) => HasHighestLevel(call) && hero.Experience >= call.MostExperience();
}
