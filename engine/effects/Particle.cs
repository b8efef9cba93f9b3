/*
 * One particle's state, which ParticleSystem changes in place within its array.
 */
using System.Numerics;

namespace Engine;

internal struct Particle
{
    public Vector3 Place;
    public Vector3 Speed;
    public float Age;
    public float Life;
    public float Size;
    public float Turn;
    public float Spin;
}
