/*
 * Builds complete shader texts from embedded resources and reads their uniforms to learn what
 * materials can set. Vertex and Fragment join a common part and the named file, with includes
 * filled in. Properties then searches such texts with regular expressions, so it sees only
 * declarations written in the exact form the pattern expects.
 */
using System.Collections.Frozen;
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Puts shader code together from the files in <c>shaders</c>, which are part of the program.</summary>
internal static partial class ShaderSource
{
    public static string Vertex(string file, string[] switches) => Code("vertex.glsl", file + ".vert", switches);

    public static string Fragment(string file, string[] switches) => Code("fragment.glsl", file + ".frag", switches);

    /// <summary>Finds what materials can set: all variables with an underscore in front. An array's parts get a number each.</summary>
    public static FrozenDictionary<string, ShaderProperty> Properties(params ReadOnlySpan<string> codes)
    {
        var found = new Dictionary<string, ShaderProperty>();
        foreach (var code in codes)
        {
            foreach (Match match in Variable().Matches(code))
            {
                string name = match.Groups["name"].Value;
                var value = Value(match.Groups["type"].Value, match.Groups["value"].Value);
                if (!match.Groups["count"].Success)
                {
                    // Vertex and fragment code may declare the same name; the last one found gives
                    // the default.
                    found[name] = new(name, value);
                    continue;
                }

                // An array _A[2] becomes the properties _A0 and _A1, for the variables _A[0] and
                // _A[1].
                for (int i = 0; i < int.Parse(match.Groups["count"].Value, CultureInfo.InvariantCulture); i++)
                    found[name + i] = new($"{name}[{i}]", value);
            }
        }

        return found.ToFrozenDictionary();
    }

    /// <summary>
    /// GLSL wants the version first, and the switches must be defined before the code that tests
    /// them.
    /// </summary>
    private static string Code(string common, string file, string[] switches) =>
        $"#version 330\n{string.Concat(switches.Select(s => $"#define {s}\n"))}{Read(common)}{Read(file)}";

    private static string Read(string file)
    {
        using var stream = typeof(ShaderSource).Assembly.GetManifestResourceStream(file)
            ?? throw new FileNotFoundException($"There is no shader file {file}.");
        // Included files go through Read as well, so their own includes are filled in too.
        return Include().Replace(new StreamReader(stream).ReadToEnd(), m => Read(m.Groups[1].Value));
    }

    private static ShaderValue Value(string type, string text)
    {
        if (type == "sampler2D")
            return new(Texture.White);

        float[] numbers = [.. Number().Matches(text).Select(m => float.Parse(m.Value, CultureInfo.InvariantCulture))];
        // A float without a value is 0. For vec4, a single number fills all four parts, and
        // otherwise at least four are needed.
        return type == "float"
            ? new(numbers.FirstOrDefault())
            : new(numbers.Length switch { 0 => Vector4.Zero, 1 => new(numbers[0]), _ => new(numbers) }, 4);
    }

    [GeneratedRegex("""^#include "(.+)"$""", RegexOptions.Multiline)]
    private static partial Regex Include();

    /// <summary>
    /// The type's name is matched outside the value, or the 4 in vec4 would be read as a number.
    /// </summary>
    [GeneratedRegex(@"^uniform (?<type>float|vec4|sampler2D) (?<name>_\w+)(\[(?<count>\d+)\])?( = (vec4)?(?<value>[^;]+))?;", RegexOptions.Multiline)]
    private static partial Regex Variable();

    [GeneratedRegex(@"-?\d+(\.\d+)?")]
    private static partial Regex Number();
}
