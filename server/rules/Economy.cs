using System.Text.Json;
using System.Text.Json.Serialization;

namespace Server;

/// <summary>The numbers of content/server.json, which says what each of them means.</summary>
internal sealed record Economy(
    Start Start,
    Growth Growth,
    Rebirth Rebirth,
    Drops Drops,
    FlightRules Flights,
    Wheels Wheels,
    Shop Shop,
    Purchases Purchases,
    PackRules Packs,
    Fund[] Funds,
    Dictionary<CommonAwardType, Wish> Well,
    Friends Friends,
    Dictionary<LevelType, Dictionary<CommonAwardType, int>> Coins,
    Dictionary<int, int> Mails,
    GiftCodes Codes,
    PeopleNames People,
    Guilds Guilds,
    int[][] Trials,
    RoadRules Road,
    ArenaRules Arena,
    AbroadRules Abroad,
    FairRules Fair,
    Remains Remains);

/// <param name="Heroes">Whom a newcomer has, with their quality.</param>
internal sealed record Start(
    int Gold, int Diamonds, int Hearts, int SkillPoints, Dictionary<int, int> Items, int Mail, Dictionary<int, int> Heroes, string Guide, string Icon, string Frame);

internal sealed record Growth(
    float PerLevel, float PerQuality, int HeroExperience, Dictionary<int, int> QualityReward, int[] StarReward, int[] RuneStars,
    Dictionary<string, float> Power, Dictionary<ModuleNameEnum, int> Full);

internal sealed record Rebirth(int Growth, int Stars, float Share);

internal sealed record RoadRules(int Resets, int[] Gold, Dictionary<int, Dictionary<int, int>> Items);

internal sealed record FairRules(int Level, int Star, int Quality, int PaidEachDay, int WinMail, int LossMail);

internal sealed record Drops(double Odds, Dictionary<int, Dictionary<int, int>> Extra);

internal sealed record FlightRules(int Levels, int FromLevel, int Seconds, int Gold, int GoldPerLevel, int Diamonds);

internal sealed record Shop(int Rows, int Refreshes, int RefreshPrice);

internal sealed record Purchases(int Hearts, int SkillPoints, GoldPurchase Gold);

internal sealed record Wish(int Amount, int PerLevel);

/// <param name="Entries">Rows of the table of funds.</param>
internal sealed record Fund(string Product, int[] Entries);

/// <summary>The mail that each code brings. Players may write small letters for capitals, and so may whoever makes the codes.</summary>
internal sealed class GiftCodes() : Dictionary<string, int>(StringComparer.OrdinalIgnoreCase), IJsonOnDeserialized
{
    /// <summary>The game takes no others.</summary>
    public void OnDeserialized()
    {
        if (Keys.FirstOrDefault(static code => code.Length != 10 || !code.All(char.IsAsciiLetterOrDigit)) is { } wrong)
            throw new JsonException($"the code '{wrong}' needs ten letters and digits");
    }
}

/// <summary>Somebody has the same place in every language.</summary>
internal sealed class PeopleNames : Dictionary<SystemLanguage, string[]>, IJsonOnDeserialized
{
    /// <summary>Whoever reads the shorter list would ask for people who aren't in it.</summary>
    public void OnDeserialized()
    {
        if (Values.DistinctBy(static names => names.Length).Count() > 1)
            throw new JsonException("people need as many names in each language");
    }
}

internal sealed record Friends(int Heart, int HeartsEachDay);

internal sealed record GoldPurchase(int Price, Dictionary<int, double> Luck);

internal sealed record ArenaRules(int Places, int WeakestLevel, int Rivals, int Rest);

internal sealed record AbroadRules(
    int[] Servers, RivalKind[] Rivals, int LossScore, int WinCoins, int LossCoins, int BestScore, int SweepUpTo,
    Award[] Cards, int[] CardPrices, Milestone[] WeekRewards, Milestone[] DayRewards, RankMail[] Mails);

/// <param name="Strength">In percent of the player's.</param>
internal sealed record RivalKind(int Strength, int Score);

/// <param name="Target">What has to be reached for the awards.</param>
internal sealed record Milestone(int Target, Award[] Awards);

/// <param name="To">The last place that gets the mail.</param>
internal sealed record RankMail(int To, int Mail);

internal sealed record Remains(int Energy, int Refill, int[] Prices);
