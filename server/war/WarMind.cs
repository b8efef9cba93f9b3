namespace Server;

/// <summary>
/// What villagers do in a war: take what is free, attack where they are likely to win, hold what matters, and look after
/// whoever calls for help. All of it through the same orders as players give.
/// </summary>
internal static class WarMind
{
    private const int ShortestPause = 1500, LongestPause = 6000;

    /// <summary>A bit of courage makes fights; too much only loses armies.</summary>
    private const double Courage = 0.85;
    private const double Help = 8;
    private const int RarelyLeft = 10;

    /// <returns>How long until the next thought, in milliseconds.</returns>
    public static long Act(WarCourse course, Fighter fighter)
    {
        var army = fighter.Armies.Where(army => army.IsReady).MaxBy(army => army.Strength);
        if (army == null)
            Regroup(course, fighter);
        else if (!UseHere(course, fighter, army))
            MarchOn(course, fighter);
        return fighter.March is { } march ? march.End - course.War.Now : Pause(course.Dice);
    }

    public static long Pause(Random dice) => dice.Next(ShortestPause, LongestPause);

    private static bool UseHere(WarCourse course, Fighter fighter, Army army)
    {
        int place = fighter.Place;
        var fort = course.War.Fort(place);
        var here = course.Map[place];
        if (here.Kind == FortKind.Home)
            return false;
        if (fort.Side == 1 - fighter.Side)
            return Attack(course, fighter, army, fort, here);
        if (fort.Side == fighter.Side && fort.Garrison.Count >= Wanted(course, fighter, here))
            return false;
        if (fort.Side == War.Nobody && IsForPlayer(course.War, fighter.Side, place))
            return false;

        course.Station(fighter, army.Number, place);
        return true;
    }

    /// <summary>A player who has come to take a free fort, or is on the way to it, isn't beaten to it by friends.</summary>
    private static bool IsForPlayer(War war, int side, int place) =>
        war.Fighters.Exists(other => !other.IsVillager && other.Side == side && (other.March?.To ?? other.Place) == place);

    private static bool Attack(WarCourse course, Fighter fighter, Army army, Fort fort, FortPlace here)
    {
        if (fort.ProtectedUntil > course.Seconds)
            return course.Dice.Next(2) == 0;

        var (weakest, owner) = fort.Garrison
            .Select(post => (Army: course.War.Fighters[post.Fighter].Army(post.Army)!, Owner: course.War.Fighters[post.Fighter]))
            .MinBy(post => post.Army.Strength);
        if (army.Strength < weakest.Strength * (1 + here.Defence) * Courage)
            return false;

        course.Attack(fighter, army.Number, fort.Id, owner, weakest.Number);
        return true;
    }

    /// <summary>Forts next to the enemy's are held by more.</summary>
    private static int Wanted(WarCourse course, Fighter fighter, FortPlace fort)
    {
        bool isFront = Array.Exists(course.Map.RoadsFrom(fort.Id), road => course.IsEnemy(fighter, road.To));
        return Math.Min(fort.Room, (isFront ? 2 : 1) + (course.Helped(fighter.Side) == fort.Id ? 2 : 0));
    }

    /// <summary>Marches towards what is worth most and isn't far.</summary>
    private static void MarchOn(WarCourse course, Fighter fighter)
    {
        int from = fighter.Place;
        int helped = course.Helped(fighter.Side);
        var others = course.War.Fighters.Where(other => other.Side == fighter.Side && other != fighter).CountBy(other => other.Goal).ToDictionary();
        int goal = fighter.Goal = course.War.Forts.Where(fort => fort.Id != from && course.Map[fort.Id].Kind != FortKind.Home)
            .MaxBy(fort => Worth(fort) * (0.4 + course.Dice.NextDouble()))?.Id ?? from;
        var road = course.Map.RoadsFrom(from)
            .Where(road => road.To != course.Map.Homes[1 - fighter.Side] && course.IsOpen(fighter, from, road.To))
            .MinBy(road => course.Map.Steps(road.To, goal) + course.Dice.NextDouble() / 2);
        if (road != null)
            course.March(fighter, road.To);

        double Worth(Fort fort)
        {
            double wish = fort.Id == helped ? Help : fort.Side == fighter.Side ? 0.1 : fort.Side == War.Nobody ? 2 : 1.5;
            int steps = course.Map.Steps(from, fort.Id);

            // Not everybody runs to the same place.
            return wish * course.Map[fort.Id].Worth / (1 + steps * steps) / (1 + others.GetValueOrDefault(fort.Id));
        }
    }

    /// <summary>With nobody left to lead, the army that was left here comes along again if others hold the fort.</summary>
    private static void Regroup(WarCourse course, Fighter fighter)
    {
        if (!fighter.Armies.TrueForAll(army => army.Fort != 0) || fighter.Armies.Find(army => army.Fort == fighter.Place) is not { } here)
            return;

        if (course.War.Fort(here.Fort).Garrison.Count > Wanted(course, fighter, course.Map[here.Fort]) || course.Dice.Next(RarelyLeft) == 0)
            course.Recall(fighter, here.Number);
    }
}
