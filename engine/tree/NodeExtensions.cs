using System.Diagnostics.CodeAnalysis;

namespace Engine;

public static class NodeExtensions
{
    /// <summary>Neither null nor destroyed. Ask after every await and before using a node that somebody else owns.</summary>
    public static bool Alive([NotNullWhen(true)] this Node? node) => node is { Destroyed: false };

    public static bool Alive([NotNullWhen(true)] this Component? component) => component is { Gone: false };

    /// <summary>Shows one of several nodes, counted from 0, and hides all others.</summary>
    public static void ShowOnly(this IReadOnlyList<Node> nodes, int index)
    {
        for (int i = 0; i < nodes.Count; i++)
            nodes[i].SetActive(i == index);
    }
}
