/*
 * Registers the ways of drawing in one table and looks them up by name. The static constructor
 * fills the table before the first lookup: its local helpers fix the culling, blending and depth
 * rules of a family, and Make builds a Shader from source names and switches. Find writes to the
 * same table when it meets an unknown name.
 */
namespace Engine;

/// <summary>All ways of drawing, by the names that tables, templates and code use.</summary>
public static class Shaders
{
    /// <summary>
    /// These queues rise from what is drawn first to what is drawn last, so their order matters
    /// more than their size: marks on the ground at 1950 come after scenery at 1900 and before
    /// plain figures at 2000.
    /// </summary>
    private const int Scenery = 1900;
    private const int Ground = 1950;
    private const int Figures = 2000;
    private const int Hidden = 2005;
    private const int OverHidden = 2010;
    private const int OverFigures = 2100;
    private const int SeeThrough = 3000;

    private static readonly Dictionary<string, Shader> All = [];

    static Shaders()
    {
        // Figures, by side and state, and models that stand still; those come before the marks on the ground.
        Figure("JQ/Character/Silhouette", OverHidden);
        Figure("JQ/Character/Blinn", Figures);
        Figure("JQ/Character/Anger", OverHidden, "ANGER");
        Figure("JQ/Character/Melt", OverHidden, "MELT");
        // Without a depth test this paints over figures of queue 2000 even where they are nearer;
        // those at 2010 follow and paint over it in turn.
        Add(Make("JQ/Character/Hidden", "outline", "hidden", Cull.Back, Blend.None, Hidden, testsDepth: false, writesDepth: false));
        OnGround("JQ/Character/Shadow", "shadow");
        OnGround("JQ/Character/SimpleMelt", "shadow");

        // Marks on the battle's ground lie below it by a little, so they don't ask for depth.
        OnGround("Ground/Hint", "hint");
        OnGround("Ground/Guide", "guide");

        // Health, and where an aim strikes first, can be seen even where somebody large stands before them.
        OnGround("Ground/Arc", "arc", OverFigures);
        OnGround("Ground/Corner", "guide", OverFigures);

        Figure("Scenery/Lit", Scenery, "SCENERY");
        Figure("Scenery/Highlight", Scenery, "SCENERY", "HIGHLIGHT");

        // Particles are tested against depth, so solid things hide them, but they don't write it,
        // so they don't cut pieces out of each other.
        Add(Make("Particle/Add", "flat", "particle", Cull.None, Blend.Add, SeeThrough, writesDepth: false));
        Add(Make("Particle/Blend", "flat", "particle", Cull.None, Blend.Alpha, SeeThrough, writesDepth: false));

        // Find falls back to this name, so it has to stay registered.
        Widget("Unlit/Transparent Colored");
        Widget("Unlit/Letters", "LETTERS");
        Widget("Unlit/Transparent Colored Gray", "GRAY");
        Widget("Unlit/Transparent Colored Gray_light", "GRAY_LIGHT");
        Widget("Unlit/Radiusbuce Circle", "CIRCLE");
        Widget("Unlit/Radiusbuce Circle Gray", "CIRCLE", "GRAY");
        Add(Make("Map/Fog", "fog", "fog", Cull.None, Blend.Alpha, SeeThrough, testsDepth: false, writesDepth: false));

        Add(Make("Image/Copy", "flat", "copy", Cull.None, Blend.Alpha, SeeThrough, testsDepth: false, writesDepth: false));
        Add(Make("Image/Focus", "flat", "focus", Cull.None, Blend.None, SeeThrough, testsDepth: false, writesDepth: false));

        foreach (var (name, step) in ((string, string)[])[("Image/Bright", "BRIGHT"), ("Image/Spread", "SPREAD"), ("Image/Glow", "GLOW")])
            Add(Make(name, "flat", "bloom", Cull.None, Blend.None, SeeThrough, testsDepth: false, writesDepth: false, switches: [step]));

        // The outline is reached only through the figure's Outline, as it isn't added to the
        // table. It takes the same switches, but Make's default queue of 2000.
        void Figure(string name, int queue, params string[] switches) =>
            Add(Make(name, "figure", "figure", Cull.Back, Blend.Alpha, queue, switches: switches,
                outline: Make(name + " outline", "outline", "outline", Cull.Front, Blend.Alpha, switches: switches)));

        void OnGround(string name, string fragment, int queue = Ground) =>
            Add(Make(name, "flat", fragment, Cull.None, Blend.Alpha, queue, testsDepth: false, writesDepth: false));

        void Widget(string name, params string[] switches) =>
            Add(Make(name, "flat", "widget", Cull.None, Blend.Alpha, SeeThrough, testsDepth: false, writesDepth: false, switches: switches));
    }

    /// <summary>The shader of this name; an unknown one is reported once and draws textures as they are.</summary>
    public static Shader Find(string name)
    {
        if (All.TryGetValue(name, out var shader))
            return shader;

        Log.Error($"There is no shader '{name}'.");
        // Storing the fallback under the unknown name lets the next lookup succeed, so the error
        // is logged once per name. The shader returned keeps its own Name.
        return All[name] = All["Unlit/Transparent Colored"];
    }

    private static void Add(Shader shader) => All[shader.Name] = shader;

    private static Shader Make(string name, string vertex, string fragment, Cull cull, Blend blend, int queue = 2000,
        bool testsDepth = true, bool writesDepth = true, Shader? outline = null, params string[] switches)
    {
        // Both codes have to be built first, because the properties are read from them.
        string vertexCode = ShaderSource.Vertex(vertex, switches), fragmentCode = ShaderSource.Fragment(fragment, switches);
        return new()
        {
            Name = name,
            VertexCode = vertexCode,
            FragmentCode = fragmentCode,
            Properties = ShaderSource.Properties(vertexCode, fragmentCode),
            Cull = cull,
            Blend = blend,
            RenderQueue = queue,
            TestsDepth = testsDepth,
            WritesDepth = writesDepth,
            Outline = outline,
        };
    }
}
