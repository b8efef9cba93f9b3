using System.Numerics;

namespace Engine;

/// <summary>A model as its file holds it. All its instances share the meshes and clips.</summary>
public sealed class ModelAsset
{
    private Material? _material;

    private static FileCache<Task<ModelAsset>> Known => Loop.Current.Part<FileCache<Task<ModelAsset>>>();

    public required string Name { get; init; }

    /// <summary>Parents come before their children.</summary>
    public required ModelNode[] Nodes { get; init; }

    public required ModelPart[] Parts { get; init; }
    public Clip[] Clips { get; init; } = [];

    /// <summary>The pose without any clip.</summary>
    public Clip? Rest { get; init; }

    /// <summary>Finds a model by its address and reads it once; one that isn't there or is broken is reported and becomes a placeholder.</summary>
    public static ModelAsset Load(string address) => Known.Get(address, static a => Task.FromResult(Read(a))).GetAwaiter().GetResult();

    /// <summary>Begins to read a model beside the frames, so that it is there when it is asked for.</summary>
    public static void Prepare(string address) => Known.Get(address, static a => Task.Run(() => Read(a)));

    /// <summary>Makes the nodes of one instance: bones and parts by their names, and a player at the top when there are clips.</summary>
    public Node Create()
    {
        var top = Node.MakeDetached(Path.GetFileName(Name));
        var nodes = new Node[Nodes.Length];
        for (int i = 0; i < nodes.Length; i++)
        {
            var from = Nodes[i];
            nodes[i] = Node.MakeDetached(from.Name);
            nodes[i].SetParent(from.Parent < 0 ? top : nodes[from.Parent], keepWorld: false);
            nodes[i].LocalPosition = from.Position;
            nodes[i].LocalRotation = from.Rotation;
            nodes[i].LocalScale = from.Scale;
        }

        _material ??= MakeMaterial();
        foreach (var part in Parts)
        {
            var renderer = part.Joints.Length == 0
                ? new MeshRenderer()
                : new SkinnedRenderer { Bones = Array.ConvertAll(part.Joints, j => nodes[j]), Bind = part.Bind };
            renderer.Mesh = part.Mesh;
            renderer.SharedMaterials = [_material];
            nodes[part.Node].Add(renderer);
        }

        if (Clips.Length > 0)
            top.Add(new ClipPlayer { Clips = Clips, Rest = Rest });
        return top;
    }

    private static ModelAsset Read(string address)
    {
        try
        {
            using var stream = Files.Open(address + ".glb");
            if (stream != null)
                return ModelReader.Read(address, stream);

            Log.Error($"There is no model '{address}'.");
        }
        catch (Exception e) when (e is SharpGLTF.Validation.ModelException or InvalidDataException or IOException or ArgumentException)
        {
            Log.Error($"The model '{address}' can't be read: {e.Message}");
        }

        return Placeholder(address);
    }

    private static ModelAsset Placeholder(string name) => new()
    {
        Name = name,
        Nodes = [new("body", -1, new(0, 0.5f, 0), Quaternion.Identity, new(0.5f))],
        Parts = [new(0, Meshes.Diamond(new(255, 0, 200)))],
    };

    /// <summary>Figures have their colours in a picture of their own name, other things in their corners.</summary>
    private Material MakeMaterial()
    {
        var material = new Material(Clips.Length > 0 ? "JQ/Character/Silhouette" : "Scenery/Lit") { Name = Name };
        if (Parts.Any(p => p.Mesh.Colors.Length == 0))
            material.MainTexture = Texture.Load(Name + "_colours");
        return material;
    }
}
