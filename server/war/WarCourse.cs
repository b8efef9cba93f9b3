/*
 * Plays out a war as a chain of events: DecideUntil jumps from one due moment to the next, sets
 * war.Now to it and either pays for held forts or lets the fighter with the earliest Next arrive
 * or think. Villagers' thoughts come back from WarMind as the same orders that players give.
 * Orders act at war.Now, so the war has to be decided up to the present first. Results go into the
 * War that was passed in, where an army's Fort and the fort's Garrison must change together.
 */
using static Protocol.ErrorCode;

namespace Server;

/// <summary>Lets a war go on, and carries out orders. An order that can't be met is refused before it changes anything.</summary>
internal sealed class WarCourse(War war, WarMap map, WarRules rules, Random dice)
{
    /// <summary>
    /// The war's clock, its start and end, and marches count milliseconds; Seconds, Recovery,
    /// protection and an army's Back count seconds.
    /// </summary>
    private const int Second = 1000;

    /// <summary>How much of a fight is luck.</summary>
    private const double Luck = 0.15;

    public War War => war;
    public WarMap Map => map;
    public WarRules Rules => rules;
    public Random Dice => dice;
    public long Seconds => war.Now / Second;

    /// <summary>Decides everything until then, in the order in which it happens.</summary>
    public void DecideUntil(long until)
    {
        while (!war.IsOver)
        {
            var next = Next();
            // Without fighters, or with none waiting for anything, the next gain sets the time.
            // What falls due exactly at the war's end is no longer decided.
            long time = Math.Min(next?.Next ?? long.MaxValue, war.NextGain);
            if (time > until || time >= war.Ends)
                break;

            war.Now = Math.Max(war.Now, time);
            // If both fall on the same moment the gain goes first, and the fighter is met in the
            // next round, as its Next hasn't changed.
            if (time == war.NextGain)
                Gain();
            else
                Meet(next!);
        }

        // A war that a gain has just finished keeps the time of that gain.
        if (!war.IsOver)
            war.Now = Math.Max(war.Now, Math.Min(until, war.Ends));
        if (!war.IsOver && until >= war.Ends)
            Finish();
        // Meet wakes only the armies of the fighter whose turn it is, so the rest are woken here.
        foreach (var army in war.Fighters.SelectMany(fighter => fighter.Armies))
            army.Wake(Seconds);
    }

    /// <summary>Leads on the armies of a player who has left the guild.</summary>
    public void TakeOver(long player)
    {
        if (war.Fighter(War.Own, player) is not { IsVillager: false } fighter)
            return;

        fighter.IsVillager = true;
        // On a march Next already holds the arrival, and Arrive then sets the first thought. A
        // player at rest has long.MaxValue there, and would do nothing as a villager without this.
        if (fighter.March == null)
            fighter.Next = Math.Max(war.Now, war.Begins) + WarMind.Pause(dice);
    }

    /// <summary>
    /// The orders below don't ask this themselves, so it is for the caller to ask before giving
    /// one.
    /// </summary>
    public void CheckNotOver()
    {
        if (war.IsOver)
            throw new RefusedException(GUILD_BATTLE_USER_CANNOT_ENTER_BATTLE_YOUR_GUILD_FINISH);
    }

    /// <summary>Until the war begins the armies wait at home. Players, who count in whole seconds, may be up to one ahead.</summary>
    public void CheckOn()
    {
        CheckNotOver();
        if (war.Now < war.Begins - Second)
            throw new RefusedException(GUILD_BATTLE_USER_CANNOT_ENTER_BATTLE_NOT_IN_TIME);
    }

    public GuildBattleEventMove March(Fighter fighter, int to)
    {
        int from = Standing(fighter);
        var road = map.Road(from, to) ?? throw new RefusedException(GUILD_BATTLE_CANNOT_MOVE_TWO_POINT_NOT_CONNECT);
        if (!fighter.Armies.Exists(army => army.Fort == 0))
            throw new RefusedException(GUILD_BATTLE_CANNOT_MOVE_ALL_ARMY_GARRISON);
        if (to == map.Homes[1 - fighter.Side])
            throw new RefusedException(GUILD_BATTLE_CANNOT_MOVE_TO_ENEMY_BORN_POINT);
        if (!IsOpen(fighter, from, to))
            throw new RefusedException(GUILD_BATTLE_CANNOT_MOVE_ENEMY_POINT_TO_ANAMY_POINT);

        // A road of length 3 at a pace of 10 takes 3 * 10 * 1000 = 30000 milliseconds; the cast
        // makes the whole product a long. Place keeps naming the fort that was left until Arrive
        // runs.
        fighter.March = new March(to, war.Now, war.Now + (long)road.Length * fighter.Pace * Second);
        fighter.Next = fighter.March.End;
        var move = WarRecords.Move(war, fighter);
        war.Tell(GuildBattleEventType.GuildBattleEventType_Move, news => news.MoveParam = move);
        return move;
    }

    /// <summary>Cuts a march short.</summary>
    public GuildBattleEventUseSpeedUpItem Hurry(Fighter fighter, int seconds)
    {
        var march = fighter.March ?? throw new RefusedException(GUILD_BATTLE_CANNOT_USE_SPEEND_UP_ITEM_PLAYER_NOT_MOVE);
        // With 5 seconds left, a cut of 10 ends the march at once, and the end that is told is
        // then war.Now rather than a moment in the past.
        long end = march.End - (long)seconds * Second;
        if (end <= war.Now)
            Arrive(fighter);
        else
            (fighter.March, fighter.Next) = (march with { End = end }, end);

        var hurry = new GuildBattleEventUseSpeedUpItem
        {
            UserInfo = WarRecords.Identity(war, fighter), CutSecond = seconds, NewEndTimeStamp = Math.Max(end, war.Now), IsArrive = fighter.March == null,
        };
        war.Tell(GuildBattleEventType.GuildBattleEventType_UseSpeedUpItem, news => news.UseSpeedUpItemParam = hurry);
        return hurry;
    }

    public GuildBattleEventArrange Station(Fighter fighter, int number, int place)
    {
        var (army, fort) = Ready(fighter, number, place, GUILD_BATTLE_CANNOT_ARRANGE_NOT_LEGAL_POINT);
        if (map[place].Kind == FortKind.Home)
            throw new RefusedException(GUILD_BATTLE_CANNOT_ARRANGE_NOT_LEGAL_POINT);
        if (fort.Side == 1 - fighter.Side)
            throw new RefusedException(GUILD_BATTLE_CANNOT_ARRANGE_IS_ENEMY_POINT);
        if (fort.Garrison.Count >= map[place].Room)
            throw new RefusedException(GUILD_BATTLE_CANNOT_ARRANGE_OVER_MAX_ARMY_COUNT);

        bool takes = fort.Side == War.Nobody;
        if (takes)
            Take(fighter, fort);
        Post(fighter, army, fort);
        var arrange = new GuildBattleEventArrange { UserInfo = WarRecords.Identity(war, fighter), ArmyId = number, PointId = place, IsChangePointState = takes };
        war.Tell(GuildBattleEventType.GuildBattleEventType_Arrange, news => news.ArrangeParam = arrange);
        return arrange;
    }

    /// <summary>Takes an army along again. A fort that nobody holds any more is free for both sides.</summary>
    public GuildBattleEventRecallArmy Recall(Fighter fighter, int number)
    {
        if (fighter.Army(number) is not { Fort: not 0 } army)
            throw new RefusedException(GUILD_BATTLE_USER_CANNOT_RECALL_ARMY_NOT_EXIST);
        if (Standing(fighter) != army.Fort)
            throw new RefusedException(GUILD_BATTLE_USER_CANNOT_RECALL_USER_NOT_IN_POINT);

        var fort = war.Fort(army.Fort);
        // Post is a record, so a new one with the same numbers equals the one in the list. Its
        // first number is an index into war.Fighters, whose order must therefore stay the same.
        fort.Garrison.Remove(new Post(war.Fighters.IndexOf(fighter), number));
        army.Fort = 0;
        bool leaves = fort.Garrison.Count == 0;
        if (leaves)
            (fort.Side, fort.ProtectedUntil) = (War.Nobody, 0);

        var recall = new GuildBattleEventRecallArmy { UserInfo = WarRecords.Identity(war, fighter), ArmyId = number, PointId = fort.Id, IsChangePointState = leaves };
        war.Tell(GuildBattleEventType.GuildBattleEventType_Recall, news => news.RecallParam = recall);
        return recall;
    }

    /// <summary>An army attacks one that holds a fort. Whoever beats the last one has the fort.</summary>
    public GuildBattleEventFight Attack(Fighter fighter, int number, int place, Fighter? defender, int defending)
    {
        if (!IsEnemy(fighter, place))
            throw new RefusedException(GUILD_BATTLE_CANNOT_FIGHT_POINT_ILLEGAL);
        var (army, fort) = Ready(fighter, number, place, GUILD_BATTLE_CANNOT_FIGHT_NOT_IN_POINT);
        if (fort.ProtectedUntil > Seconds)
            throw new RefusedException(GUILD_BATTLE_POINT_PROTECT);
        // A null defender matches no post and is refused here, so it can be taken as present
        // below.
        var post = fort.Garrison.Find(post => war.Fighters[post.Fighter] == defender && post.Army == defending)
            ?? throw new RefusedException(GUILD_BATTLE_CANNOT_FIGHT_ENEMY_ARMY_NOT_EXIST);

        var target = defender!.Army(defending)!;
        bool wins = Fight(army, target, map[place].Defence);
        // Sorting the two into winner and loser lets the same lines book either outcome. Fight has
        // set the beaten army's strength to 0, and it stays so until Wake finds Back reached.
        var (winner, loser, best, beaten) = wins ? (fighter, defender, army, target) : (defender, fighter, target, army);
        (beaten.Fort, beaten.Beaten, beaten.Back) = (0, Seconds, Seconds + loser.Recovery);
        winner.Wins++;
        // Points for fights go to the fighters alone, not to their sides.
        winner.Score += rules.ScoreForWinning;
        loser.Losses++;
        loser.Score += rules.ScoreForLosing;

        if (wins)
            fort.Garrison.Remove(post);
        // While others still hold the fort, the winner stays outside with the strength it has left
        // and may attack again.
        bool takes = wins && fort.Garrison.Count == 0;
        if (takes)
        {
            Take(fighter, fort);
            Post(fighter, army, fort);
        }

        var fight = new GuildBattleEventFight
        {
            PointId = place,
            ChallengerInfo = WarRecords.Identity(war, fighter),
            ChallengerArmyId = number,
            DefenderInfo = WarRecords.Identity(war, defender),
            DefenderArmyId = defending,
            IsChallengerWin = wins,
            RemainFightNum = best.Strength,
            IsChangePointState = takes,
            DeadTime = beaten.Beaten,
            RecoverTime = beaten.Back,
            ProtectEnd = (int)fort.ProtectedUntil,
            WinerKillNum = winner.Wins,
            LoserDeadNum = loser.Losses,
        };
        war.Tell(GuildBattleEventType.GuildBattleEventType_Fight, news => news.FightParam = fight);
        return fight;
    }

    /// <summary>Lets the others of the side know that a fort needs them.</summary>
    public void CallForHelp(Fighter fighter, int place)
    {
        if (war.Fort(place).Side != fighter.Side)
            throw new RefusedException(GUILD_BATTLE_CANNOT_REQUEST_SUPPORT_NOT_IN_ARMY_POINT);
        var side = war.Sides[fighter.Side];
        // Called is 0 until the side's first call. The wait is as long as a call lasts in Helped,
        // so a new call can't cut off one that is still running.
        if (side.Called > 0 && war.Now < side.Called + rules.Help * Second)
            throw new RefusedException(GUILD_BATTLE_CANNOT_REQUEST_SUPPORT_INTERVAL_LIMIT);

        (side.Calling, side.Called) = (place, war.Now);
    }

    /// <summary>The fort that the side is asked to help now, or 0.</summary>
    public int Helped(int side) => war.Sides[side] is { Called: > 0 } one && war.Now < one.Called + rules.Help * Second ? one.Calling : 0;

    /// <summary>From an enemy's fort the way leads only back. Whoever is cut off there may fight on anywhere around it.</summary>
    public bool IsOpen(Fighter fighter, int from, int to) =>
        !IsEnemy(fighter, from) || !IsEnemy(fighter, to) || Array.TrueForAll(map.RoadsFrom(from), road => IsEnemy(fighter, road.To));

    /// <summary>
    /// 1 - Side turns 0 into 1 and 1 into 0. Nobody is -1 and equals neither, so a free fort isn't
    /// an enemy's.
    /// </summary>
    public bool IsEnemy(Fighter fighter, int place) => war.Fort(place).Side == 1 - fighter.Side;

    /// <summary>Asked before everything that happens, thus without the detours of a query.</summary>
    private Fighter? Next()
    {
        Fighter? next = null;
        foreach (var fighter in war.Fighters)
        {
            if (next == null || fighter.Next < next.Next)
                next = fighter;
        }

        return next;
    }

    private void Meet(Fighter fighter)
    {
        foreach (var army in fighter.Armies)
            army.Wake(Seconds);
        // Players at rest have Next at long.MaxValue, so it is villagers who get to think. If Act
        // starts a march it returns the time left of it, and Next stays the arrival.
        if (fighter.March != null)
            Arrive(fighter);
        else
            fighter.Next = war.Now + WarMind.Act(this, fighter);
    }

    /// <summary>
    /// The right side is read before anything is set, so To is still there when March becomes null.
    /// </summary>
    private void Arrive(Fighter fighter)
    {
        (fighter.Place, fighter.March) = (fighter.March!.To, null);
        fighter.Next = fighter.IsVillager ? war.Now + WarMind.Pause(dice) : long.MaxValue;
    }

    private void Gain()
    {
        // Moves on by one step, not to the present, so that a war decided after a long break gets
        // its missed gains one by one.
        war.NextGain += rules.GainEvery * Second;
        foreach (var fort in war.Forts)
        {
            if (fort.Side != War.Nobody)
                war.Sides[fort.Side].Score += map[fort.Id].Gain;
        }

        // Asked after all forts have paid, so their order doesn't matter. Score from Take isn't
        // weighed until the next gain.
        if (war.Sides.Any(side => side.Score >= rules.WinScore))
            Finish();
    }

    /// <summary>
    /// Rewarded names the side that was paid last: if Own takes a fort, loses it to Enemy and wins
    /// it back, all three takings are paid. Worth counts for both the fighter and the side.
    /// </summary>
    private void Take(Fighter fighter, Fort fort)
    {
        fort.Side = fighter.Side;
        if (fort.Rewarded == fighter.Side)
            return;

        // Who leaves a fort and takes it again gets nothing for that, neither score nor another rest from attacks.
        fort.Rewarded = fighter.Side;
        fort.ProtectedUntil = Seconds + rules.Protection;
        fighter.FortsTaken++;
        fighter.Score += map[fort.Id].Worth;
        war.Sides[fighter.Side].Score += map[fort.Id].Worth;
    }

    /// <summary>
    /// Sets both halves of the link between army and fort, so whoever removes a post must also set
    /// Fort back to 0. Taker becomes whoever posted last.
    /// </summary>
    private void Post(Fighter fighter, Army army, Fort fort)
    {
        army.Fort = fort.Id;
        fort.Taker = fighter.Name;
        fort.Garrison.Add(new Post(war.Fighters.IndexOf(fighter), army.Number));
    }

    private void Finish()
    {
        war.IsOver = true;
        int own = war.Sides[War.Own].Score, enemy = war.Sides[War.Enemy].Score;
        war.Winner = own == enemy ? War.Nobody : own > enemy ? War.Own : War.Enemy;
        war.Tell(GuildBattleEventType.GuildBattleEventType_Finish, news => news.FinishParam = WarRecords.Finish(war));
    }

    /// <summary>The stronger army wins, and loses the more the closer it was. Nothing is left of the other.</summary>
    /// <param name="advantage">By which part the fort makes its defender stronger.</param>
    /// <returns>Whether the attacker wins.</returns>
    private bool Fight(Army attacker, Army defender, double advantage)
    {
        // With even luck, 1000 against 800 behind walls of 0.1 is 1000 to 880. Closeness is 0.88,
        // the root of 1 - 0.7744 is about 0.475, and the attacker keeps 474. A tie goes to the
        // defender.
        double attack = attacker.Strength * Fortune(), defence = defender.Strength * (1 + advantage) * Fortune();
        var (winner, loser) = attack > defence ? (attacker, defender) : (defender, attacker);
        double closeness = Math.Min(attack, defence) / Math.Max(attack, defence);
        // Losses come off the bare strength, without walls or luck. At least 1 is left, because an
        // army with 0 counts as beaten and would be woken at full strength.
        winner.Strength = Math.Max(1, (int)(winner.Strength * Math.Sqrt(1 - Math.Pow(closeness, 2))));
        loser.Strength = 0;
        return attack > defence;
    }

    private (Army Army, Fort Fort) Ready(Fighter fighter, int number, int place, ErrorCode elsewhere)
    {
        if (Standing(fighter) != place)
            throw new RefusedException(elsewhere);

        var army = fighter.Army(number) ?? throw new RefusedException(GUILD_BATTLE_CANNOT_ARRANGE_ARMY_ILLEGAL);
        return army.IsReady ? (army, war.Fort(place)) : throw new RefusedException(GUILD_BATTLE_CANNOT_ARRANGE_ARMY_NOT_AVAILABLE);
    }

    /// <summary>
    /// During a march Place still names the fort that was left, so a marching fighter is refused
    /// rather than found there.
    /// </summary>
    private static int Standing(Fighter fighter)
    {
        if (!fighter.HasArmies)
            throw new RefusedException(GUILD_BATTLE_NOT_ARRANGE_ARMY_CANNOT_OPERATE);
        return fighter.March == null ? fighter.Place : throw new RefusedException(GUILD_BATTLE_CANNOT_MOVE_NOT_IN_POINT);
    }

    /// <summary>
    /// From 0.85 up to just under 1.15, as NextDouble gives at least 0 and less than 1.
    /// </summary>
    private double Fortune() => 1 - Luck + 2 * Luck * dice.NextDouble();
}
