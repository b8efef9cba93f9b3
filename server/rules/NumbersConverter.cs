using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Server;

/// <summary>
/// Reads what is written as bare numbers, [230001, 3, 30], or as tables do, "10,230001,3;". What doesn't fit is refused at once:
/// it would only fail when somebody plays.
/// </summary>
/// <param name="needs">What the numbers should be.</param>
/// <param name="make">Gives null for numbers that don't fit. Each list within the list has to fit as well.</param>
internal sealed class NumbersConverter<T>(string needs, Func<int[], T?> make) : JsonConverter<T>
    where T : class
{
    public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => make(Numbers(ref reader))!;

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => throw new NotSupportedException();

    private int[] Numbers(ref Utf8JsonReader reader)
    {
        var numbers = new List<int>();
        if (reader.TokenType == JsonTokenType.String)
        {
            foreach (var number in reader.GetString()!.Split([',', ';'], StringSplitOptions.RemoveEmptyEntries))
                numbers.Add(int.TryParse(number, CultureInfo.InvariantCulture, out int read) ? read : throw Fault());
        }
        else if (reader.TokenType == JsonTokenType.StartArray)
        {
            while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            {
                if (reader.TokenType == JsonTokenType.Number && reader.TryGetInt32(out int number))
                    numbers.Add(number);
                else
                    numbers.AddRange(Numbers(ref reader));
            }
        }

        int[] all = [.. numbers];
        return make(all) == null ? throw Fault() : all;
    }

    private JsonException Fault() => new($"needs {needs}");
}
