namespace Server;

/// <summary>Experience, of players and of heroes. Both are counted over all levels.</summary>
internal static class Growing
{
    public static void Learn(this Call call, int experience)
    {
        var player = call.Player;
        player.Experience += experience;
        while (call.Rules.PlayerLevels.FirstOrDefault(row => row.Id == player.Level + 1) is { } next && player.Experience >= next.Number("EXP"))
        {
            player.Level++;
            player.Hearts.Points += next.Number("HEART_ADD");
            call.CountForHost();
        }

        call.KeepOpen();
    }

    /// <summary>A level that was reached stays, with all that it has opened, also when a later table asks for more.</summary>
    public static void KeepLevels(this Call call)
    {
        call.KeepOpen();
        call.Player.Experience = Math.Max(call.Player.Experience, call.Rules.PlayerLevels[call.Player.Level].Number("EXP"));
        foreach (var hero in call.Player.Heroes)
            hero.Experience = Math.Max(hero.Experience, call.Rules.HeroLevels[hero.Level].Number("EXP"));
    }

    /// <summary>A hero is never more than a few levels ahead of the player, and stops one point before the next level.</summary>
    public static void Learn(this Call call, Hero hero, int experience)
    {
        hero.Experience = Math.Max(hero.Experience, Math.Min(hero.Experience + experience, call.MostExperience()));
        hero.Level = call.Rules.HeroLevels.Where(row => row.Number("EXP") <= hero.Experience).Max(row => row.Number("ACTOR_LEVEL"));
    }

    public static int MostExperience(this Call call) => call.Rules.HeroLevels[call.HighestHeroLevel() + 1].Number("EXP") - 1;

    public static int HighestHeroLevel(this Call call) => call.Rules.PlayerLevels[call.Player.Level].Number("ACTOR_LEVEL_MAX");

    public static Hero AddHero(this Call call, int kind, int quality = 10)
    {
        var hero = new Hero { Id = call.Player.Heroes.Count + call.Player.Aside.Heroes.Count + 1, Kind = kind, Quality = quality };
        call.Player.Heroes.Add(hero);
        call.Arm(hero);
        return hero;
    }

    /// <summary>Gives a hero, or stones in place of one who is there already.</summary>
    public static void GiveHero(this Call call, int kind)
    {
        var news = new ShowNewCard { ActorId = kind };
        if (call.Player.Heroes.Exists(hero => hero.Kind == kind))
        {
            news.StoneValue = call.Economy.Wheels.Diamond.StonesForKnownHero;
            call.Player.Add(call.Rules.StoneOf(kind), news.StoneValue);
        }
        else
        {
            call.AddHero(kind);
        }

        call.Player.NewHeroes.Add(news);
    }
}
