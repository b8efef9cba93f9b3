namespace Server;

/// <summary>How players go into battles and come out of them. Clients fight them, and tell who has won.</summary>
internal static class Battles
{
    /// <summary>In seconds, with the time that a battle takes to load.</summary>
    private const int ShortestVictory = 3;

    /// <summary>No team wins against foes who have so many times its strength.</summary>
    private const float Hopeless = 3;

    /// <param name="people">How many go in together; 0 for a battle alone.</param>
    public static void Begin(this Call call, int level, int hearts = 0, Dictionary<int, int>? loot = null, int people = 0)
    {
        call.Player.DropOut();
        call.Player.Battle = new(level, hearts, loot ?? []) { People = people, Began = call.Now };
    }

    /// <summary>Takes the battle that the player has entered; its end can be told only once.</summary>
    public static Battle Finish(this Call call, int level, bool won, params ReadOnlySpan<LevelType> kinds) => call.Finish(level, won, together: false, kinds);

    /// <param name="together">Battles of several players cost and pay something else.</param>
    public static Battle Finish(this Call call, int level, bool won, bool together, params ReadOnlySpan<LevelType> kinds)
    {
        if (call.Player.Battle is not { } battle || battle.Level != level || battle.People > 0 != together || !kinds.Contains(call.Rules.Levels[level].Kind()))
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, $"level {level} wasn't started");

        if (won)
            call.CheckVictory(battle.Began);
        call.Player.Battle = null;
        return battle;
    }

    /// <summary>Whoever has left a battle can't tell its end any more, and has lost it.</summary>
    public static void DropOut(this Player player)
    {
        player.Battle?.Lose(player);
        player.Battle = null;
    }

    /// <summary>A battle with others goes on for as long as their room does, which ends with the server.</summary>
    public static bool IsInRoomBattle(this Call call) => call.World.Rooms.Of(call.Player.Id) is { IsStarted: true };

    /// <summary>Refuses a victory from before the teams can have reached each other, and one that no skill can bring.</summary>
    /// <param name="odds">The foes' strength, as a multiple of the player's.</param>
    public static void CheckVictory(this Call call, long began, float odds = 0)
    {
        // The clock may have been set back since.
        if (call.Now - began is >= 0 and < ShortestVictory)
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, "nobody wins so fast");
        if (odds > Hopeless)
            throw new RefusedException(ErrorCode.ILLEGAL_REQUEST, "nobody so weak wins");
    }

    /// <summary>
    /// Whoever is the last one standing has all turns, and wins at times against foes who would take a whole team like him. So a team counts as if all were
    /// as strong as its strongest.
    /// </summary>
    /// <param name="foes">How strong they are together.</param>
    /// <param name="size">How many heroes may fight.</param>
    public static float OddsAgainst(this Call call, float foes, IEnumerable<Hero> fighters, int size = TeamRequests.TeamSize) =>
        foes / (size * fighters.Max(hero => call.Card(hero).FightNum));
}
