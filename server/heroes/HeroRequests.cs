/*
 * Handles the requests that raise a hero's quality, stars and skills, and the one that summons a
 * new hero. A handler checks the limits, takes the price, changes the hero and then builds the
 * answer, so that the card and the profile show the new state; RaiseSkills checks and pays anew
 * for each single level. Steps in quality and stars also give diamonds through Reward. RaiseStar
 * pays its stones through TakeStones, which may use general ones, while Summon takes only those of
 * the hero's kind.
 */
namespace Server;

internal static class HeroRequests
{
    private const int Slots = 6;
    private const int QualityStep = 10;

    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.QualityUp, RaiseQuality);
        table.Add(Rpcs.StarUp, RaiseStar);
        table.Add(Rpcs.SkillUp, RaiseSkills);
        table.Add(Rpcs.CallCard, Summon);
    }

    private static QualityUpResponse RaiseQuality(Call call, QualityUpRequest request)
    {
        var hero = call.Player.Hero(request.PlayerActorId);
        // No price for the current quality means that there is no higher one.
        if (call.Rules.QualityGold(hero.Quality) is not { } price)
            throw new RefusedException(ErrorCode.ACTOR_MAX_RANK);
        // The slots must be full, because the things worn are used up by the step: Worn is cleared
        // below and nothing is handed back.
        if (hero.Worn.Count < Slots)
            throw new RefusedException(ErrorCode.ITEM_NOT_ENOUGH);
        if (hero.Star < call.Rules.StarToRise(hero))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, "its stars come first");

        call.Player.PayGold(price);
        var reward = call.Economy.Growth.QualityReward;
        // The reward belongs to the quality that is left, so it is looked up before the step;
        // NextValue is read after it. From 20 to 30 the hero earns the entry for 20 and is shown
        // the one for 30. No entry means 0 diamonds.
        var gained = Reward(call, reward.GetValueOrDefault(hero.Quality));
        hero.Quality += QualityStep;
        hero.Worn.Clear();
        call.Count(ActivityType.ANY_CARD_QUALITY_UP_TIME);
        return new QualityUpResponse { OwnedCardInfo = call.Card(hero), PlayerInfo = call.Profile(), Reward = gained, NextValue = reward.GetValueOrDefault(hero.Quality) };
    }

    private static StarUpResponse RaiseStar(Call call, QualityUpRequest request)
    {
        var hero = call.Player.Hero(request.PlayerActorId);
        var (rewards, rules) = (call.Economy.Growth.StarReward, call.Rules);
        if (hero.Star >= rules.Heroes[hero.Kind].Number("STAR_LIMIT"))
            throw new RefusedException(ErrorCode.ACTOR_MAX_STAR);

        call.Player.PayGold(rules.GoldOfStar(hero.Star + 1));
        // StonesOfStar holds totals, so a step costs the difference: with totals of 30 and 80 it
        // takes 50. GoldOfStar is the price of the one star.
        TakeStones(call, hero.Kind, rules.StonesOfStar(hero.Star + 1) - rules.StonesOfStar(hero.Star));
        // The list is indexed by the star that is left, and past its end the reward is 0.
        var gained = Reward(call, rewards.ElementAtOrDefault(hero.Star));
        hero.Star++;
        return new StarUpResponse
        {
            Reward = gained,
            NextValue = rewards.ElementAtOrDefault(hero.Star),
            OwnedCardInfo = call.Card(hero),
            OwnedStuffInfo = call.Stack(call.Rules.StoneOf(hero.Kind)),
            PlayerInfo = call.Profile(),
            MasterGhostStone = call.Stack(call.Rules.AnyHerosStone),
        };
    }

    /// <summary>Diamonds for a step.</summary>
    private static CommonReward Reward(Call call, int diamonds)
    {
        call.Player.Diamonds += diamonds;
        return new() { Type = (int)CommonAwardType.RMB, Count = diamonds };
    }

    private static SkillUpResponse RaiseSkills(Call call, SkillUpRequest request)
    {
        var player = call.Player;
        var hero = player.Hero(request.PlayerActorId);
        if (request.SkillIndex.Count > hero.Skills.Length)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{request.SkillIndex.Count} skills");

        // Pairs end with the shorter list, so a skill without a count is passed over.
        foreach (var (skill, count) in request.SkillIndex.Zip(request.Count))
        {
            // Skills are numbered from 1. The points are those left after the earlier pairs, as
            // the loop below lowers them.
            if (skill < 1 || skill > hero.OpenSkills || count < 1 || count > player.SkillPoints.Points)
                throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"skill {skill}");

            for (var i = 0; i < count; i++)
            {
                if (hero.Skills[skill - 1] >= hero.Level)
                    throw new RefusedException(ErrorCode.MAX_LEVEL);

                // The price stands in the row of the level being left; a rebirth adds up the same
                // rows.
                player.PayGold(call.Rules.SkillLevels[hero.Skills[skill - 1]].Number("GOLD"));
                player.SkillPoints.Points--;
                hero.Skills[skill - 1]++;
            }

            call.Count(ActivityType.SKILL_CONSUME_COUNT, count);
        }

        return new SkillUpResponse { OwnedCardInfo = call.Card(hero), SyncSkillPoint = call.SkillPoints(), PlayerInfo = call.Profile() };
    }

    private static CallCardResponse Summon(Call call, CallCardRequest request)
    {
        var kind = request.Id;
        if (!call.Rules.HeroKinds.Contains(kind) || call.Player.Heroes.Exists(hero => hero.Kind == kind))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"no wanted hero {kind}");

        call.Player.PayGold(call.Rules.GoldOfStar(1));
        call.Player.Take(call.Rules.StoneOf(kind), call.Rules.StonesOfStar(1));
        var hero = call.AddHero(kind);
        return new CallCardResponse
        {
            OwnedStuffInfo = call.Stack(call.Rules.StoneOf(kind)),
            OwnedCardInfo = call.Card(hero),
            PlayerInfo = call.Profile(),
            WeaponInfos = call.WeaponsOf(hero),
        };
    }

    /// <summary>The hero's own stones first; those that stand in for any fill up. Only a hero whom the player has can use them.</summary>
    public static void TakeStones(Call call, int kind, int count)
    {
        var own = call.Rules.StoneOf(kind);
        // With 30 own stones and a price of 50, this takes 30 of them and 20 general ones.
        var some = Math.Min(count, call.Player.Count(own));
        call.Player.Take(own, some);
        call.Player.Take(call.Rules.AnyHerosStone, count - some);
    }
}
