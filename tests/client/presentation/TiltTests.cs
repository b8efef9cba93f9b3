/*
 * Gives the gyroscope four readings, one for each step of the loop, and checks how far the panels
 * have moved. The reading is static, so Dispose clears it for the tests that follow.
 */
using System.Numerics;

namespace Client.Tests;

public sealed class TiltTests : IDisposable
{
    [Fact]
    public void Layers_shift_against_the_way_the_device_is_held_at_first()
    {
        var loop = new Loop();
        var root = new Node("background");
        var tilt = root.Add(new MobileScreenOrientation { panel2 = new("near", root), panel3 = new("middle", root), panel4 = new("far", root) });

        // Neither null nor zero may count as the first hold: if zero did, the last reading would
        // be no tilt at all.
        foreach (var held in (Vector3?[])[null, Vector3.Zero, new(30, 90, 0), new(0, 0, 0)])
        {
            Gyroscope.Attitude = held;
            loop.Step(0.1);
        }

        Assert.Equal(new(-10, 0, 0), (Vector3)tilt.panel2.LocalPosition);
        Assert.Equal(new(-10, 5, 0), (Vector3)tilt.panel4.LocalPosition);
    }

    public void Dispose() => Gyroscope.Attitude = null;
}
