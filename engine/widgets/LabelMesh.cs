using System.Numerics;

namespace Engine;

/// <summary>Quads of four corners each: a label's letters, kept until the text changes, or what is laid over them.</summary>
public sealed class LabelMesh
{
    public List<Vector3> Places { get; } = [];
    public List<Vector2> Uvs { get; } = [];
    public List<Color> Colors { get; } = [];

    /// <summary>So many corners at the front belong to the letters' effect, which the label's colour doesn't tint.</summary>
    internal int EffectEnd { get; set; }

    /// <summary>The state of the glyph texture that the quads fit.</summary>
    internal int GlyphVersion { get; set; }

    public void Clear()
    {
        Places.Clear();
        Uvs.Clear();
        Colors.Clear();
        EffectEnd = 0;
        GlyphVersion = 0;
    }

    /// <summary>Repeats the corners from a place on, moved.</summary>
    internal void Repeat(int first, Vector2 offset)
    {
        int end = Places.Count;
        for (int i = first; i < end; i++)
        {
            Places.Add(Places[i] + new Vector3(offset, 0));
            Uvs.Add(Uvs[i]);
            Colors.Add(Colors[i]);
        }
    }
}
