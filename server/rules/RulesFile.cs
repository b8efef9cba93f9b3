using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace Server;

/// <summary>How the server's own numbers are written: as JSON with remarks, from which nothing may be missing.</summary>
internal static class RulesFile
{
    private static readonly JsonSerializerOptions Style = new(JsonSerializerDefaults.Web)
    {
        Converters =
        {
            new JsonStringEnumConverter(),
            new NumbersConverter<Award[]>("a kind, an id and a count for each reward", Awards.Checked),
            new NumbersConverter<Milestone>("what has to be reached, then a kind, an id and a count for each reward",
                static numbers => numbers is [var target, .. var rest] && Awards.Checked(rest) is { } awards ? new(target, awards) : null),
            new NumbersConverter<Prize>("an item, a count and a weight",
                static numbers => numbers is [> 0 and var item, > 0 and var count, > 0 and var weight] ? new(item, count, weight) : null),
            new NumbersConverter<SurePrize>("an item and a count", static numbers => numbers is [> 0 and var item, > 0 and var count] ? new(item, count) : null),
            new NumbersConverter<VipOdds>("the weights of the hero, of stones and of each item",
                static numbers => numbers is [var hero, var stones, var item] ? new(hero, stones, item) : null),
            new NumbersConverter<RivalKind>("a strength and a score", static numbers => numbers is [var strength, var score] ? new(strength, score) : null),
            new NumbersConverter<RankMail>("a rank and a mail", static numbers => numbers is [var to, var mail] ? new(to, mail) : null),
        },
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
    };

    /// <exception cref="IOException">Something in it is wrong.</exception>
    public static T Read<T>(string name, string text)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, Style)!;
        }
        catch (JsonException fault)
        {
            throw new IOException($"{name}:{fault.LineNumber + 1} {Word(text, fault)}{Reason(fault)}", fault);
        }
    }

    /// <summary>
    /// What doesn't fit was read last, and what is no JSON comes next. The library only tells the place in between. Where that is the end of a whole
    /// object, no single word is wrong.
    /// </summary>
    private static string Word(string text, JsonException fault)
    {
        var line = Encoding.UTF8.GetBytes(text.Split('\n')[(int)(fault.LineNumber ?? 0)]);
        int place = (int)(fault.BytePositionInLine ?? 0);
        string word = fault.InnerException is JsonException
            ? Regex.Match(Encoding.UTF8.GetString(line[place..]), @"""[^""]*""|\S+").Value
            : Regex.Match(Encoding.UTF8.GetString(line[..place]), @"(""[^""]*""|\[[^\[\]]*\]|[^\s""\[\]{},]+)[^\w}]*$").Groups[1].Value;
        return word == "" ? "" : word + ": ";
    }

    /// <summary>Without the path and the line that the library adds.</summary>
    private static string Reason(JsonException fault) => fault.Message.Split(" Path: ")[0].Split(" LineNumber: ")[0];
}
