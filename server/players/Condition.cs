using System.Globalization;

namespace Server;

/// <summary>What a battle has left of a hero: shares of health and of the charge of a skill.</summary>
internal sealed record Condition(float Health, float Charge)
{
    private const int LongestText = 200;

    public OwnedCardInfoHpMp Record() => new() { Hp = Health, Mp = Charge };

    /// <summary>Whoever has nothing left can't fight on.</summary>
    public static void CheckStanding(Hero[] heroes, Dictionary<int, Condition> left, Beast? beast, Dictionary<int, float> beastsLeft)
    {
        if (Array.Exists(heroes, hero => left.GetValueOrDefault(hero.Id)?.Health == 0))
            throw new RefusedException(ErrorCode.TEAM_ACTOR_NULL, "a hero has fallen");
        if (beast != null && beastsLeft.GetValueOrDefault(beast.Kind, 1) == 0)
            throw new RefusedException(ErrorCode.TEAM_ACTOR_NULL, "the beast has fallen");
    }

    /// <summary>Reads "0.5,0;0.5,1;" as the client reports it, one for each hero in their order.</summary>
    public static void Read(string text, Hero[] heroes, Dictionary<int, Condition> into)
    {
        string[] entries = text.Within(LongestText).Split(';', StringSplitOptions.RemoveEmptyEntries);
        if (entries.Length != heroes.Length)
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"{entries.Length} entries for {heroes.Length} heroes");

        foreach (var (hero, entry) in heroes.Zip(entries))
        {
            if (entry.Split(',') is not [var health, var charge])
                throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, entry);

            into[hero.Id] = new Condition(Share(health), Share(charge));
        }
    }

    /// <summary>Reads "7,0.5" as the client reports it: a guardian beast, and the share of its strength that is left.</summary>
    public static void Read(string text, Beast? beast, Dictionary<int, float> into)
    {
        if (beast is null)
            return;
        if (text.Within(LongestText).Split(',') is not [var kind, var share] || kind != beast.Kind.ToString(CultureInfo.InvariantCulture))
            throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, text);

        into[beast.Kind] = Share(share);
    }

    /// <summary>What the first of a team has left, where all share their health.</summary>
    public static float First(string text) => Share(text.Within(LongestText).Split([',', ';'])[0]);

    private static float Share(string text) => float.TryParse(text, CultureInfo.InvariantCulture, out float share) && share >= 0
        ? Math.Min(share, 1)
        : throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, text);
}
