using System.Text;

namespace Client.Ui;

/// <summary>
/// Writes times by a pattern such as "%dd #%hh#%0mm": "%" and a letter stand for days, hours, minutes or seconds, a 0
/// between them for two digits, "#" around a unit hides it while it is 0, and all other characters follow their unit.
/// </summary>
public sealed class TimeFormat
{
    private const string Letters = "dhms";

    /// <summary>By the place of the unit's letter.</summary>
    private readonly TimeFormatStruct?[] _units = new TimeFormatStruct?[Letters.Length];

    public TimeFormat(string pattern)
    {
        var text = new StringBuilder();
        var (open, hides, unit, digits) = (false, false, -1, 1);
        // How many characters since the "%" belong to the unit itself.
        int at = 0;
        foreach (char c in pattern)
        {
            if (c is '%' or '#')
            {
                Close();
                hides ^= c == '#';
                (open, at) = (c == '%', 0);
            }
            else if (open && c == '0' && at < 2 && unit < 0)
            {
                (digits, at) = (digits + 1, at + 1);
            }
            else if (open && at < 2 && unit < 0 && Letters.Contains(c))
            {
                unit = Letters.IndexOf(c);
            }
            else
            {
                text.Append(c);
                at = 2;
            }
        }

        Close();

        void Close()
        {
            if (!open)
                return;

            if (unit >= 0)
                _units[unit] = new(hides, digits, text.ToString());
            text.Clear();
            (unit, digits) = (-1, 1);
        }
    }

    public string Write(int seconds)
    {
        ReadOnlySpan<int> values = [seconds / 86400, seconds / 3600 % 24, seconds / 60 % 60, seconds % 60];
        var text = new StringBuilder();
        for (int i = 0; i < values.Length; i++)
        {
            if (_units[i] is { } unit && (values[i] > 0 || !unit.HideWhenZero))
                text.Append(values[i].AsText().PadLeft(unit.DigitLength, '0')).Append(unit.DescStringAfterTime);
        }

        return text.ToString();
    }
}
