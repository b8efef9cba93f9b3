using System.Globalization;

namespace Client.Core;

/// <summary>Reads values that may be numbers or texts, such as pushed ones and pieces of lists, as one needs them. Null stands for what can't be read so.</summary>
public static class ValueReading
{
    /// <summary>No value is 0.</summary>
    public static int? AsInt(this object? value) => value.AsNumber() is { } number && number is >= int.MinValue and <= int.MaxValue
        ? (int)Math.Round(number, MidpointRounding.ToEven)
        : null;

    public static double? AsNumber(this object? value) => value switch
    {
        null => 0,
        int number => number,
        string text => double.TryParse(text, CultureInfo.InvariantCulture, out double number) ? number : null,
        bool flag => flag ? 1 : 0,
        Enum name => Convert.ToDouble(name, CultureInfo.InvariantCulture),
        FP number => number.AsFloat(),
        IConvertible number => number.ToDouble(CultureInfo.InvariantCulture),
        _ => null,
    };

    /// <summary>"True" in any writing and all numbers but 0 are true; no value is false.</summary>
    public static bool? AsFlag(this object? value) => value switch
    {
        bool flag => flag,
        string text => bool.TryParse(text, out bool flag) ? flag : null,
        _ => value.AsNumber() is { } number ? number != 0 : null,
    };

    public static string AsText(this object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
