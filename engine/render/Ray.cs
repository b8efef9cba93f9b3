using System.Numerics;

namespace Engine;

public readonly record struct Ray(Double3 Origin, Vector3 Direction)
{
    public Double3 At(float distance) => Origin + (Double3)(Direction * distance);
}
