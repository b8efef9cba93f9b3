using System.Globalization;
using System.Numerics;

namespace Content;

/// <summary>The colours that have names at one place of a recipe.</summary>
public sealed class Colours
{
    private static readonly Vector3 _dark = Hex("3A1650");
    private static readonly Vector3 _light = Hex("FFF6DA");

    /// <summary>What stands under a hero shows the class.</summary>
    private static readonly Dictionary<string, Vector3> _classes = new()
    {
        ["Warrior"] = Hex("F0663B"), ["Tank"] = Hex("3F8BE0"), ["Shooter"] = Hex("59B848"), ["Sorceress"] = Hex("A35BE0"),
    };

    private readonly Dictionary<string, Vector3> _names = [];

    /// <summary>The same names and those of the values. Values that are only defaults leave existing names as they are.</summary>
    public Colours With(Line line, bool defaults = false)
    {
        var result = new Colours();
        foreach (var (name, colour) in _names)
            result._names[name] = colour;

        foreach (var (name, text) in line.Values)
        {
            if (name is not ("at" or "turn" or "size") && !(defaults && _names.ContainsKey(name)))
                result._names[name] = result.Find(text, line);
        }

        return result;
    }

    /// <summary>A colour by hex or name; <c>cloth-20</c> is a fifth darker, <c>cloth+20</c> a fifth lighter.</summary>
    public Vector3 Find(string text, Line line)
    {
        var sign = text.IndexOfAny(['-', '+']);
        if (sign > 0)
            return Vector3.Lerp(Find(text[..sign], line), text[sign] == '-' ? _dark : _light, line.ToNumber(text[(sign + 1)..]) / 100);

        if (!text.StartsWith('#'))
            return _names.TryGetValue(text, out var colour) || _classes.TryGetValue(text, out colour) ? colour : throw line.Fault($"unknown colour '{text}'");

        return text.Length == 7 && int.TryParse(text.AsSpan(1), NumberStyles.HexNumber, null, out _) ? Hex(text[1..]) : throw line.Fault($"'{text}' is no colour");
    }

    public static Vector3 Hex(string text)
    {
        var value = int.Parse(text, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Vector3(value >> 16, value >> 8 & 255, value & 255) / 255;
    }
}
