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

    public static T Read<T>(string file) => JsonSerializer.Deserialize<T>(File.ReadAllText(file), Style)!;
}
