using System.Numerics;

namespace Engine;

/// <summary>Where a node stands in the world, whatever its parents do.</summary>
public readonly record struct WorldPlace(Double3 Position, Quaternion Rotation, Vector3 Scale);
