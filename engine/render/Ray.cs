/*
 * Pairs a Double3 origin with a float direction, which isn't normalized here.
 */
using System.Numerics;

namespace Engine;

public readonly record struct Ray(Double3 Origin, Vector3 Direction);
