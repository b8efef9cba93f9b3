using System.Numerics;

namespace Client.Presentation;

/// <summary>What holds a figure: it loads the model of its name and dresses it as the table of models says.</summary>
public sealed class NModel : Component
{
    /// <summary>Points that belong to no single part of a figure hang on this.</summary>
    private const string Whole = "whole";

    private Vector3 _origScale;

    /// <summary>The clip of each <see cref="EAnimState"/>, empty for one the figure lacks, and how it repeats.</summary>
    [Authored] public string[] m_pAnims { get; set; } = [];
    [Authored] public Wrap[] m_pAnimModes { get; set; } = [];

    /// <summary>Where names and numbers hang, and where skills leave from.</summary>
    [Authored(Optional = true)] public Node? m_pUIPos { get; set; }
    [Authored(Optional = true)] public Node[] m_pActionPoss { get; set; } = [];

    [Copied] public ClipPlayer? m_pAnim { get; private set; }
    public IReadOnlyList<Renderer> Renderers { get; private set; } = [];
    public string FBXName { get; private set; } = "";

    /// <summary>The address of every picture that it wears.</summary>
    public IReadOnlyList<string> Textures { get; private set; } = [];

    public bool Active
    {
        get => Node.ActiveSelf;
        set => Node.SetActive(value);
    }

    public bool Appear
    {
        set
        {
            foreach (var renderer in Renderers)
                renderer.Enabled = value;
        }
    }

    /// <summary>Gives each part of a figure materials of its own, with the shaders and pictures of a row.</summary>
    public static void Dress(Node figure, NModelInfo row)
    {
        foreach (var renderer in figure.GetAllBelow<Renderer>())
        {
            if (!row.ShaderDict.TryGetValue(renderer.Node.Name, out var shaders))
                continue;

            var textures = row.TexDict.GetValueOrDefault(renderer.Node.Name, []);
            var materials = new List<Material>();
            for (int i = 0; i < shaders.Length; i++)
            {
                if (NManagerUsefulObject.ShaderDict.TryGetValue(shaders[i], out var shader))
                    materials.Add(new(shader) { Name = row.ElementName, MainTexture = i < textures.Length ? Texture.Load(textures[i]) : null });
                else
                    Log.Error($"NGlobal.MUsefulObject.ShaderDict has no shader {shaders[i]}, model is {row.ElementName}");
            }

            renderer.Materials = [.. materials];
        }
    }

    public void Init()
    {
        if (NGlobal.ModelInfoList[Node.Name] is not { } row)
        {
            Log.Error($"There is no model '{Node.Name}' in the table of models.");
            return;
        }

        FBXName = row.FBX;
        var figure = ModelAsset.Load(row.FBX).Create();
        figure.Name = Whole;
        figure.SetParent(Node, keepWorld: false);
        Dress(figure, row);
        m_pAnim = figure.Get<ClipPlayer>();
        Renderers = Node.GetAllBelow<Renderer>();
        Textures = [.. row.TexDict.Values.SelectMany(static t => t).Distinct()];
    }

    /// <summary>Records its size at first, and brings it back later.</summary>
    public void Reset()
    {
        if (_origScale == Vector3.Zero)
            _origScale = Node.LocalScale;
        Node.LocalScale = _origScale;
    }

    public void RebuildAnimation()
    {
        m_pAnim?.Play();
        m_pAnim?.Stop();
    }

    public void DestroyAsset() => Renderers = [];
}
