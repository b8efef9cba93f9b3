using System.Globalization;

namespace Client.Core;

/// <summary>How things are written for the player.</summary>
public sealed partial class NManagerGame
{
    /// <summary>The short form of a number: 100.0K, 1.50M or 2.00B.</summary>
    public static string ChangeNumberByValue(int value) => value switch
    {
        >= 1_000_000_000 => Short(value / 1e9, "0.00B"),
        >= 1_000_000 => Short(value / 1e6, "0.00M"),
        >= 100_000 => Short(value / 1e3, "0.0K"),
        _ => value.ToString(CultureInfo.InvariantCulture),
    };

    private static string Short(double value, string format) => value.ToString(format, CultureInfo.InvariantCulture);
}
