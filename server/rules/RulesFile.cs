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
        Converters = { new JsonStringEnumConverter() },
        ReadCommentHandling = JsonCommentHandling.Skip,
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
            throw new IOException($"{name}:{fault.LineNumber + 1} {LastWord(text, fault)}: {Reason(fault)}", fault);
        }
    }

    /// <summary>What was read last. The library tells only where that ends.</summary>
    private static string LastWord(string text, JsonException fault)
    {
        var line = Encoding.UTF8.GetBytes(text.Split('\n')[(int)(fault.LineNumber ?? 0)]);
        return Regex.Match(Encoding.UTF8.GetString(line, 0, (int)(fault.BytePositionInLine ?? 0)), @"(""[^""]*""|[^\s""]+)\W*$").Groups[1].Value;
    }

    /// <summary>Without the path and the line that the library adds.</summary>
    private static string Reason(JsonException fault) => fault.Message.Split(" Path: ")[0].Split(" LineNumber: ")[0];
}
