namespace Server;

/// <summary>Tells a player what the team lacks: how far it has come in each way to grow, and how far teams of that level should be.</summary>
internal static class StrengthReport
{
    /// <summary>Clothes of a quality, all of which are worn before the next one.</summary>
    private const int Clothes = 6;

    /// <summary>Of heroes, the one who is furthest behind counts: others would hide what this one lacks.</summary>
    private static readonly (ModuleNameEnum Way, EFunctionType? Opens, Func<Player, Hero[], double> Reached)[] Ways =
    [
        (ModuleNameEnum.EQUIPMENT, null, static (_, team) => team.Min(static hero => Step(hero.Quality) * Clothes + hero.Worn.Count)),
        (ModuleNameEnum.RANK, null, static (_, team) => team.Min(static hero => hero.Level)),
        (ModuleNameEnum.SKILL, null, static (_, team) => team.Min(static hero => hero.Skills.Average())),
        (ModuleNameEnum.START, null, static (_, team) => team.Min(static hero => hero.Star)),
        (ModuleNameEnum.WEAPON, EFunctionType.Weapon,
            static (_, team) => team.Min(static hero => hero.Weapons.Values.Select(static weapon => weapon.Rank).DefaultIfEmpty().Average())),
        (ModuleNameEnum.RUNE, EFunctionType.Rune, static (_, team) => team.Min(static hero => hero.Runes.Count)),
        (ModuleNameEnum.TALENT, EFunctionType.Talent, static (player, _) => player.Talents.Values.Sum(static talent => Step(talent.Quality) + 1)),
        (ModuleNameEnum.TREASURE_TYPE, EFunctionType.Treasure, static (player, _) => player.Treasures.Values.Sum()),
        (ModuleNameEnum.SHEN_SHOU_TYPE, EFunctionType.ShenShou, static (player, _) => player.Beasts.Select(static beast => beast.Star).DefaultIfEmpty().Max()),
    ];

    public static WantFightNumberResponse Of(Call call)
    {
        var (player, team) = (call.Player, TeamRequests.Fighters(call.Player));
        // Heroes grow fast at first, and their highest level tells how far they can be.
        var share = (float)call.HighestHeroLevel() / call.Rules.PlayerLevels.Max(static level => level.Number("ACTOR_LEVEL_MAX"));
        var reply = new WantFightNumberResponse { GuildInfo = player.Guild == 0 ? null : call.Record(call.Guilds.Mine) };
        foreach (var (way, opens, reached) in Ways)
        {
            if (opens is { } feature && !call.Has(feature) || !call.Economy.Growth.Full.TryGetValue(way, out int full))
                continue;

            var (has, wanted) = ((float)reached(player, team), MathF.Max(1, MathF.Round(full * share)));
            // Whoever could put on more right now has still something to do there.
            if (way == ModuleNameEnum.EQUIPMENT)
                wanted = MathF.Max(wanted, has + team.Max(hero => DressingRequests.ThingsFor(call, hero).Slots.Length));
            // Heroes may be above their player's level, weapons not.
            if (way == ModuleNameEnum.WEAPON)
                wanted = MathF.Min(wanted, player.Level);
            reply.Progress.Add(new Progress { Module = (int)way, SingleProgress = has, RecommendCount = wanted });
        }

        return reply;
    }

    /// <summary>Qualities are 10, 20, 30 and 40.</summary>
    private static int Step(int quality) => quality / 10 - 1;
}
