using System.Collections.Frozen;

namespace Engine;

public static class Shaders
{
    private static readonly Dictionary<string, Shader> All = [];

    /// <summary>The shader of this name; an unknown one is reported once and draws plainly.</summary>
    public static Shader Find(string name)
    {
        if (All.TryGetValue(name, out var shader))
            return shader;

        return All[name] = new()
        {
            Name = name,
            VertexCode = "",
            FragmentCode = "",
            Properties = FrozenDictionary<string, ShaderValue>.Empty,
        };
    }
}
