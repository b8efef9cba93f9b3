using System.Text.Json;
using System.Text.Json.Serialization;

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
    };

    /// <exception cref="IOException">The file isn't there, or something in it is wrong.</exception>
    public static T Read<T>(ContentPack content, string name)
    {
        try
        {
            return JsonSerializer.Deserialize<T>(content.ReadText(name), Style)!;
        }
        catch (JsonException fault)
        {
            throw new IOException($"{name}, line {fault.LineNumber + 1}: {Reason(fault)}", fault);
        }
    }

    /// <summary>Without the path and the line that the library adds.</summary>
    private static string Reason(JsonException fault) => fault.Message.Split(" Path: ")[0].Split(" LineNumber: ")[0];
}
