/*
 * Hands the fog's material the circles in which the own guild sees, anew on each LateUpdate.
 * Circles out of the camera's view are skipped, so that they don't use up the limited places.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>The fog over the guild war's map. It is open wherever the own guild sees.</summary>
public sealed class NUIRenderWarMist : Component
{
    /// <summary>As many places as the shader takes.</summary>
    private const int Most = 32;

    private static readonly string[] Places = [.. Enumerable.Range(0, Most).Select(static i => "_MistVector" + i.AsText())];

    [Authored] public GuildBusLight lights { get; set; } = null!;

    private Material? Fog => field ??= Get<Picture>()?.Material;

    protected override void LateUpdate()
    {
        if (Fog is not { } fog || Camera.Main is not { } camera)
            return;

        int count = 0;
        var viewers = lights.Viewers;
        float scale = Node.Scale.X;
        for (int i = 0; i < viewers.Count && count < Most; i++)
        {
            var place = viewers[i].Place.Position;
            // The place is in world units, so the radius is scaled from the map's to match.
            float radius = viewers[i].Radius * scale;
            if (IsNear(camera, place, radius))
                fog.Set(Places[count++], new Vector4((float)place.X, (float)place.Y, 0, radius));
        }

        // Places past the count keep older circles, so it must be set even when it is 0.
        fog.Set("_VectorLength", count);
    }

    private static bool IsNear(Camera camera, Double3 place, float radius)
    {
        var middle = camera.Node.Position;
        // Half the view plus the radius, so a circle counts while its edge reaches in: size 5 at
        // 1600 by 800 with radius 2 gives 7 and 12.
        float height = camera.OrthoSize + radius, width = camera.OrthoSize * camera.Width / camera.Height + radius;
        return Math.Abs(place.X - middle.X) < width && Math.Abs(place.Y - middle.Y) < height;
    }
}
