using static Protocol.ActivityType;

namespace Server;

/// <summary>What a player has done to the end. Tasks and goals that ask for more of it count as done.</summary>
internal static class Mastery
{
    /// <summary>What counted as done at any time of the day still does when there is more to do: for a new hero, or since a rival has climbed past.</summary>
    public static bool HasMastered(this Call call, ActivityType what) =>
        call.Player.Today.Mastered.Contains(what) || NothingIsLeft(call, what) && call.Player.Today.Mastered.Add(what);

    private static bool NothingIsLeft(Call call, ActivityType what) => what switch
    {
        // Nobody stands above the champion, who could be challenged.
        SELF_COMPETITION_COUNT => Arena.Duel.RankOf(call) == 1,
        CLOISTER_COUNT => CloisterRequests.IsThrough(call),
        ANY_CARD_LEVEL_UP_TIME => call.Player.Heroes.TrueForAll(hero => IsGrown(call, hero)),
        SKILL_CONSUME_COUNT => call.Player.Heroes.TrueForAll(hero => IsGrown(call, hero) && Array.TrueForAll(hero.Skills, skill => skill >= hero.Level)),
        _ => false,
    };

    /// <summary>Before the player's last level there is always one more to come for the heroes.</summary>
    private static bool IsGrown(Call call, Hero hero) => call.Player.Level == call.Rules.PlayerLevels.Last().Id && hero.Experience >= call.MostExperience();
}
