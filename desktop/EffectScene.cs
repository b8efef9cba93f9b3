/*
 * Shows named effects on a table, either repeating or frozen at a chosen moment. Open sets up
 * table, camera and one Stand per name, and Update starts a stand's effect whenever its Next time
 * has come. If a name carries a moment, Open steps the loop itself up to the latest one and then
 * sets Time.Scale to 0, which also keeps Update from starting more.
 */
using System.Globalization;
using System.Numerics;
using Client.Presentation;

namespace Desktop;

/// <summary>Plays effects on figures that stand on a table, for whoever makes them: again and again, or held at a moment.</summary>
internal sealed class EffectScene : Component
{
    private const int Columns = 4;
    private const double Pause = 1.2;
    private const double Step = 1 / 60.0;

    private readonly List<Stand> _stands = [];
    private NManagerEffect _effects = null!;

    /// <param name="what">Names with commas between them; "hit_amber@0.1" is held at that moment, "Table/frost" changes the table.</param>
    public static void Open(Loop loop, string what)
    {
        TemplateScene.LoadTables();
        string[] words = what.Split(',');
        var table = words.FirstOrDefault(w => w.Contains('/')) ?? "Table/garden";
        ModelAsset.Load(table).Create().SetParent(null, keepWorld: false);
        var eye = new Node("eye") { LocalPosition = new(0, 28.6, -16.65), LocalEuler = new(60.8f, 0, 0) };
        eye.Add(new Camera { FieldOfView = 21.5f, Near = 5, Far = 80, Background = new(0x1B, 0x2E, 0x33) });

        var top = new Node("effects");
        var scene = new EffectScene { _effects = top.Add<NManagerEffect>() };
        foreach (var word in words.Where(w => !w.Contains('/')))
            scene.Place(word.Split('@'));
        top.Add(scene);

        // Max skips null moments and gives null if nothing is left, even without stands; then the
        // effects simply repeat.
        double latest = scene._stands.Max(s => s.Moment) ?? 0;
        if (latest <= 0)
            return;

        // The moment comes before the window's first picture, and then time stands still.
        var canvas = Screen.Canvas;
        Screen.Canvas = null;
        foreach (var stand in scene._stands)
            stand.Next = Time.Now + latest - (stand.Moment ?? latest);
        for (double t = 0; t <= latest; t += Step)
            loop.Step(Step);
        Screen.Canvas = canvas;
        Time.Scale = 0;
    }

    protected override void Update()
    {
        foreach (var stand in _stands)
        {
            if (stand.Runs)
                stand.Bearer.LocalPosition = stand.Middle + new Vector3(MathF.Sin(Angle()), 0, MathF.Cos(Angle())) * 0.8f;
            if (Time.Now < stand.Next || Time.Scale == 0)
                continue;

            // A Duration of 0 in the effect started before sets a time that never comes, so this
            // start is the last; otherwise the next follows after 1.2 seconds.
            stand.Next = stand.Effect is { Duration: 0 } ? double.MaxValue : Time.Now + Pause;
            stand.Effect = _effects.PlayEffect(stand.Bearer, stand.Name, ESizeType.EST_1, Quaternion.Identity);
        }

        static float Angle() => (float)(Time.Now * 7);
    }

    private void Place(string[] words)
    {
        int i = _stands.Count;
        // Rows of four, centred on x = 0: the sixth stand (i = 5) gets x = -0.85 and z = 1.4.
        var middle = new Vector3(-2.55f + i % Columns * 1.7f, 0, 3.4f - i / Columns * 2);
        var bearer = new Node(words[0]) { LocalPosition = middle };
        // These get no figure; Update leads their bearer in a circle.
        bool runs = words[0].StartsWith("trail", StringComparison.Ordinal) || words[0].StartsWith("bolt", StringComparison.Ordinal);
        if (!runs && Templates.Create("Model/corin", bearer)?.Get<NModel>() is { } model)
        {
            model.Node.Name = "corin";
            model.Init();
            model.m_pAnim?.Play("Idle");
        }

        _effects.BakeEffect([words[0]]);
        _stands.Add(new(words[0], bearer, middle, runs, words.Length > 1 ? double.Parse(words[1], CultureInfo.InvariantCulture) : null));
    }

    private sealed record Stand(string Name, Node Bearer, Vector3 Middle, bool Runs, double? Moment)
    {
        public double Next { get; set; }
        public NEffectAssemble? Effect { get; set; }
    }
}
