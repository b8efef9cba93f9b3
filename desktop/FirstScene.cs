/*
 * Sets up a camera, a table and the template First inside the interface's middle, then shows nine
 * turning figures. FirstPanel creates the figures in Awake and keeps them in one list, which
 * Update turns and Play switches to another clip, together with the label's text.
 */
using System.Numerics;

namespace Desktop;

/// <summary>Figures on a table and two buttons, until the game has scenes of its own.</summary>
internal static class FirstScene
{
    public static void Open()
    {
        Classes.Add(typeof(FirstScene).Assembly);
        var eye = new Node("camera") { LocalPosition = new(0, 28, -15) };
        eye.LookAt(Double3.Zero);
        eye.Add(new Camera { FieldOfView = 20, Mask = Layers.Mask("Default"), Background = Color.Parse("2A1D3A") });
        ModelAsset.Load("Table/quarry").Create().SetParent(null);
        Templates.Create("First", Templates.Create("Frame/Interface")!.Descendant("middle"));
    }
}

internal sealed class FirstPanel : Component
{
    private static readonly string[] Names = ["corin", "garrick", "linnet", "tamsin", "quill", "sable", "wren", "tinker", "toad"];

    private readonly List<Node> _figures = [];

    /// <summary>
    /// Must be set before Awake, which already writes to it through Rest.
    /// </summary>
    [Authored] public Label StateLabel { get; set; } = null!;

    public void Cheer() => Play("Win", "Nine heroes cheer");

    public void Rest() => Play("Idle", "Nine heroes at rest");

    protected override void Awake()
    {
        for (int i = 0; i < Names.Length; i++)
        {
            var figure = ModelAsset.Load("Figure/" + Names[i]).Create();
            figure.SetParent(null);
            // Three rows of three around the centre: i = 5 gives x = 2.2 and z = 0.
            figure.LocalPosition = new Vector3((i % 3 - 1) * 2.2f, 0, (1 - i / 3) * 2.6f);
            _figures.Add(figure);
        }

        // Comes after the loop, since Play reaches only figures already in the list.
        Rest();
    }

    protected override void Update()
    {
        foreach (var figure in _figures)
            figure.Rotate(Vector3.UnitY, 40 * Time.Delta);
    }

    private void Play(string clip, string state)
    {
        StateLabel.Text = state;
        foreach (var figure in _figures)
            figure.Get<ClipPlayer>()?.CrossFade(clip);
    }
}
