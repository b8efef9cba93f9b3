/*
 * Fights forty battles with made-up teams and checks after each that every actor in the group is
 * still within the field. One seed drives both the teams and the battle, so the number in a
 * failure message is enough to fight that battle again.
 */
using Protocol;

namespace Client.Tests;

public class SoakTests
{
    private static readonly int[] Heroes = [.. NGlobal.SysActorList.ElementList.Select(static hero => hero.ID)];
    private static readonly int[] Levels =
        [300000, 300101, 300102, 300103, 300104, 300105, 300201, 300202, 300203, 300204, 300205, 300301, 300302, 300303, 300304, 300305];

    [Fact]
    public void Made_up_teams_fight_to_the_end_and_stay_on_the_field()
    {
        for (int seed = 1; seed <= 40; seed++)
        {
            var random = new Random(seed);
            // Every fourth seed, ten in all, goes to the arena; the others draw a level first.
            var record = seed % 4 == 0 ? Battles.Arena() : Battles.Level(Levels[random.Next(Levels.Length)]);
            record.playerCardInfo = Team(random, firstCard: 1);
            // Only arena records bring rivals. Their cards count from 11, clear of the player's 1
            // to 4.
            if (record.enemyPlayerCardInfo != null)
                record.enemyPlayerCardInfo = Team(random, firstCard: 11);

            new Battles(record, seed).RunToEnd(frame: 0.1);

            foreach (var actor in NGlobal.MPhase.ActorGroup.ActorList)
            {
                Assert.True(
                    TSMath.Abs(actor.Place.x) < 5 && TSMath.Abs(actor.Place.z) < 8,
                    $"made-up team {seed}: {actor.Node.Name} stands at {actor.Place.x}, {actor.Place.z}");
            }
        }
    }

    /// <summary>Four heroes, weak or strong, now and then with an empty place.</summary>
    private static List<OwnedCardInfo> Team(Random random, int firstCard) =>
    [
        .. Enumerable.Range(firstCard, 4).Select(card =>
        {
            // From 1 to about 6, so blood lies between 600 and about 3600. Quality is 10 to 50, as
            // the upper bound of Next is left out.
            float grown = 1 + random.NextSingle() * 5;
            int hero = random.Next(8) == 0 ? NConstValue.EmptyActorID : Heroes[random.Next(Heroes.Length)];
            return Battles.Card(card, hero, 600 * grown, 150 * grown, 150 * grown, quality: 10 * random.Next(1, 6));
        }),
    ];
}
