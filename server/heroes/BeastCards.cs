/*
 * Turns a stored beast into the card that clients see, with its level, strengths and fighting
 * power. `Guardian` finds the beast whose kind a team names and hands it to `Card`, which reads
 * the rows for its stars, steps and quality and fills the float fields through their protobuf
 * descriptors. Nothing is stored: level and power are worked out again from the tables on each
 * call, so a beast that changes needs a new card.
 */
using Google.Protobuf.Reflection;

namespace Server;

/// <summary>Works out what a guardian beast is and what it gives to each hero of its team.</summary>
internal static class BeastCards
{
    /// <summary>
    /// Pairs each float field of the message with its table column, so a float field added to the
    /// message also needs columns that `Card` can read.
    /// </summary>
    private static readonly (string Column, FieldDescriptor Field)[] Strengths =
        [.. from field in OwnedShenShouInfo.Descriptor.Fields.InFieldNumberOrder() where field.FieldType == FieldType.Float select (HeroCards.Column(field.Name), field)];

    /// <summary>The beast that goes with one of the player's teams.</summary>
    public static OwnedShenShouInfo? Guardian(this Call call, PlayerTeamIndex team) => call.Guardian(call.Player, TeamRequests.TeamOf(call.Player, team));

    public static OwnedShenShouInfo? Guardian(this Call call, Player owner, Team team) =>
        owner.Beasts.Find(beast => beast.Kind == team.Beast) is { } beast ? call.Card(owner, beast) : null;

    /// <summary>What others are told of the beast that goes with a team.</summary>
    public static CompetitorShenShou? GuardianOutline(this Call call, Player owner, Team team) => owner.Beasts.Find(beast => beast.Kind == team.Beast) is { } beast
        ? new() { PlayerActorId = beast.Kind, ShenshouId = beast.Kind, Quality = beast.Quality, Star = beast.Star, Level = call.Rules.BeastLevel(beast) }
        : null;

    public static OwnedShenShouInfo Card(this Call call, Beast beast) => call.Card(call.Player, beast);

    public static OwnedShenShouInfo Card(this Call call, Player owner, Beast beast)
    {
        var rules = call.Rules;
        var kind = rules.Beasts[beast.Kind];
        var card = new OwnedShenShouInfo
        {
            Id = beast.Kind,
            UserId = owner.Id,
            ShenshouId = beast.Kind,
            Level = rules.BeastLevel(beast),
            Exp = beast.Experience,
            Skill1Level = 1,
            Skill2Level = 1,
            Star = beast.Star,
            BrokenStar = beast.Steps,
            Quality = beast.Quality,
        };

        AddLeft(LevelType.ELTYPE_DEMON, owner.Today.Tower.Beasts);
        AddLeft(LevelType.ELTypeGodRoad, owner.Today.Road.Beasts);
        // Star and step are compared as a pair, star first: at star 2 with 3 steps, rows (1, 9)
        // and (2, 3) count, but (2, 4) doesn't. At least one row must match, and the rows must
        // stand in rising order, because the last one gives the growth below.
        var stars = rules.BeastStars.Of(kind, "STAR_PROPERTY_SOLUTION_ID")
            .Where(row => (row.Number("STAR"), row.Number("BROKEN_STAR")).CompareTo((beast.Star, beast.Steps)) <= 0).ToArray();
        // A quality's row counts only once the beast has risen above it, hence the strict
        // comparison.
        Row[] gains = [.. stars, .. rules.BeastQualities.Of(kind, "QUALITY_PROPERTY_SOLUTION_ID").Where(row => row.Number("QUALITY") < beast.Quality)];
        var growth = stars[^1].Fraction("GROWTH_ITEMS") * card.Level;
        var power = 0f;
        foreach (var (column, field) in Strengths)
        {
            var strength = kind.Fraction($"DEFAULT_{column}_GROWTH") * growth + gains.Sum(row => row.Fraction(column));
            field.Accessor.SetValue(card, strength);
            // A field without a weight in the economy adds nothing to the power, though the card
            // still shows it.
            power += call.Economy.Growth.Power.GetValueOrDefault(field.Name) * strength;
        }

        card.FightNum = (int)power;
        return card;

        void AddLeft(LevelType mode, Dictionary<int, float> left)
        {
            // A beast without an entry for today gets no rate at all, rather than a rate of zero.
            if (left.TryGetValue(beast.Kind, out float share))
                card.HpRate.Add(new ShenShouHpRate { LevelType = mode, HpRate = share });
        }
    }

    /// <summary>
    /// The highest rank whose experience is reached. Some row must ask for no more than the beast
    /// has, since `Max` throws when there is none.
    /// </summary>
    public static int BeastLevel(this Rules rules, Beast beast) => rules.BeastLevels.Of(rules.Beasts[beast.Kind], "RANK_COMSUME_SOLUTION_ID")
        .Where(row => row.Number("EXP") <= beast.Experience).Max(row => row.Number("RANK"));

    /// <summary>The rows that a beast shares with others: each table of beasts has its solutions.</summary>
    public static IEnumerable<Row> Of(this Table table, Row kind, string solution) =>
        table.Where(row => row.Number("SOLUTION_ID") == kind.Number(solution));
}
