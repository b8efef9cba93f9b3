using System.Numerics;

namespace Client.BattleView;

/// <summary>The element of a monster, on the ground beside its ring.</summary>
public sealed class NUIAttribute : Component
{
    [Authored] public MeshRenderer mesh { get; set; } = null!;

    /// <summary>They wear the looks of each element.</summary>
    [Authored] public MeshRenderer[] mat { get; set; } = [];

    public void Init(float fRadius)
    {
        float aside = -0.225f * fRadius - MathF.Sqrt(fRadius * fRadius * 0.5f);
        Node.LocalPosition = new Vector3(aside, 0, aside);
        Node.LocalScale = new(fRadius);
    }

    /// <param name="index">The element, from 1; anything else shows none.</param>
    public void ChangeMeshRenderer(int index)
    {
        bool shown = index >= 1 && index <= mat.Length;
        mesh.Node.SetActive(shown);
        if (shown)
            mesh.SharedMaterials = mat[index - 1].SharedMaterials;
    }
}
