using System.Numerics;

namespace Engine;

/// <summary>A bone or another named place in a model; the parent is an index, -1 for the top.</summary>
public readonly record struct ModelNode(string Name, int Parent, Vector3 Position, Quaternion Rotation, Vector3 Scale);
