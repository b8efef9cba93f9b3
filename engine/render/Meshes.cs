/*
 * Builds simple meshes in code and keeps those asked for by name. Find returns the same instance
 * for a name each time, so a change to it shows wherever it is used, while Diamond makes a new
 * mesh on each call.
 */
using System.Numerics;

namespace Engine;

/// <summary>Small meshes that need no file.</summary>
public static class Meshes
{
    private static readonly Dictionary<string, MeshData> Made = [];

    /// <summary>square: flat on the ground, one unit across; lane: the same, but starting at the node; diamond: eight faces.</summary>
    public static MeshData Find(string name)
    {
        if (Made.TryGetValue(name, out var mesh))
            return mesh;

        // An unknown name is stored too, so its error is logged only once.
        return Made[name] = name switch
        {
            "square" => Flat(name, -0.5f),
            "lane" => Flat(name, 0),
            "diamond" => Diamond(Color.White),
            _ => Unknown(name),
        };
    }

    /// <summary>Eight faces around the origin, one unit out on each axis.</summary>
    public static MeshData Diamond(Color color)
    {
        // Faces share no corners, 8 times 3 makes 24, so each corner can carry its own face's
        // normal.
        var mesh = new MeshData { Name = "diamond", Positions = new Vector3[24], Normals = new Vector3[24], Outwards = new Vector3[24] };
        for (int face = 0; face < 8; face++)
        {
            // The three bits of the number choose the signs: face 5 points to -x, +y, -z.
            var sides = new Vector3((face & 1) == 0 ? 1 : -1, (face & 2) == 0 ? 1 : -1, (face & 4) == 0 ? 1 : -1);
            // An odd number of negative signs turns the winding round; taking the axes in reverse
            // turns it back, so all faces wind alike from outside.
            bool mirrored = sides.X * sides.Y * sides.Z < 0;
            for (int corner = 0; corner < 3; corner++)
            {
                int axis = mirrored ? corner : 2 - corner;
                int at = face * 3 + corner;
                mesh.Positions[at][axis] = sides[axis];
                mesh.Outwards[at] = mesh.Positions[at];
                mesh.Normals[at] = Vector3.Normalize(sides);
            }
        }

        mesh.Colors = Enumerable.Repeat(color, 24).ToArray();
        mesh.Uv2 = Enumerable.Repeat(Vector2.UnitX, 24).ToArray();
        mesh.Triangles = [.. Enumerable.Range(0, 24).Select(i => (ushort)i)];
        return mesh.Changed();
    }

    /// <summary>
    /// The near edge is at z -0.5 for a centred square and at 0 for a lane.
    /// </summary>
    private static MeshData Flat(string name, float near) => new MeshData
    {
        Name = name,
        Positions = [new(-0.5f, 0, near), new(-0.5f, 0, near + 1), new(0.5f, 0, near + 1), new(0.5f, 0, near)],
        Normals = [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
        Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Triangles = [0, 1, 2, 0, 2, 3],
    }.Changed();

    private static MeshData Unknown(string name)
    {
        Log.Error($"There is no mesh '{name}'.");
        return Diamond(new(255, 0, 200));
    }
}
