namespace Server;

/// <summary>
/// Puts aside what a player has and the present tables don't know, and brings back what they know again. Authors try something and take it out, or mistype
/// an id, and most requests would fail for whoever has it.
/// </summary>
internal sealed class Sorter(Rules rules, Journal log)
{
    public void Sort(Player player)
    {
        var (aside, today) = (player.Aside, player.Today.Guild);
        Sort(player.Heroes, aside.Heroes, rules.Lack);
        Sort(player.Skins, aside.Skins, rules.HeroStyles.Lack);
        Sort(player.Beasts, aside.Beasts, beast => rules.Beasts.Lack(beast.Kind));
        Sort(player.Talents, aside.Talents, talent => rules.Talents.Lack(talent.Key));
        Sort(player.Items, aside.Items, item => rules.Items.Lack(item.Key));
        Sort(player.Stars, aside.Stars, won => rules.Levels.Lack(won.Key));
        Sort(player.Dungeon.Won, aside.AncientLevels, rules.AncientLevels.Lack);
        Sort(player.Letters, aside.Letters, letter => letter.Title == null ? rules.Mails.Lack(letter.Text) : null);
        Sort(today.Hired, today.HiredAside, hired => rules.Lack(hired.Value.Hero), hired => !today.Hired.ContainsKey(hired.Key));
        // The first of them fight for who hasn't chosen a team.
        player.Heroes.Sort(static (one, other) => one.Id.CompareTo(other.Id));

        foreach (var hero in player.Heroes.Concat(today.Hired.Values.Select(static hired => hired.Hero)))
        {
            Sort(hero.Runes, hero.RunesAside, rune => rules.Items.Lack(rune.Item),
                rune => !hero.Runes.Exists(worn => (worn.Line, worn.Place) == (rune.Line, rune.Place)));
            SortLook(hero);
        }
    }

    /// <param name="lack">Says which row a thing needs and hasn't.</param>
    /// <param name="fits">Nothing has taken its place meanwhile.</param>
    private void Sort<T>(ICollection<T> here, ICollection<T> aside, Func<T, string?> lack, Func<T, bool>? fits = null)
    {
        foreach (var thing in here.Where(thing => IsGone(lack(thing))).ToArray())
        {
            here.Remove(thing);
            aside.Add(thing);
        }

        foreach (var thing in aside.Where(thing => lack(thing) == null && fits?.Invoke(thing) != false).ToArray())
        {
            aside.Remove(thing);
            here.Add(thing);
        }
    }

    private void SortLook(Hero hero)
    {
        if (hero.Skin != 0 && IsGone(rules.HeroStyles.Lack(hero.Skin)))
            (hero.Skin, hero.SkinAside) = (0, hero.Skin);
        else if (hero.SkinAside != 0 && rules.HeroStyles.Lack(hero.SkinAside) == null)
            (hero.Skin, hero.SkinAside) = (hero.Skin == 0 ? hero.SkinAside : hero.Skin, 0);
    }

    private bool IsGone(string? lack)
    {
        if (lack != null)
            log.Write(lack, $"{lack}, but players have it. It is put aside for them until the row is back.");
        return lack != null;
    }
}
