using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Server;

/// <summary>Keeps the keys of a dictionary as numbers, so that values of an enumeration can get better names. Older records have the names.</summary>
internal sealed class NumberedKey<T> : JsonConverter<T> where T : struct, Enum
{
    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => (T)(object)reader.GetInt32();

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteNumberValue((int)(object)value);

    public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        Enum.TryParse(reader.GetString(), out T value) ? value : throw new JsonException($"{typeof(T).Name} has no {reader.GetString()}");

    public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
        writer.WritePropertyName(((int)(object)value).ToString(CultureInfo.InvariantCulture));
}
