using System.Numerics;

namespace Desktop;

/// <summary>Figures that turn on a table, until the game has scenes of its own.</summary>
internal static class FirstScene
{
    private static readonly string[] Figures = ["corin", "garrick", "linnet", "tamsin", "quill", "sable", "wren", "tinker", "toad"];

    public static void Open()
    {
        var eye = new Node("camera") { LocalPosition = new(0, 28, -15) };
        eye.LookAt(Double3.Zero);
        eye.Add(new Camera { FieldOfView = 20, Background = Color.Parse("2A1D3A") });
        ModelAsset.Load("Table/quarry").Create().SetParent(null);

        for (int i = 0; i < Figures.Length; i++)
        {
            var figure = ModelAsset.Load("Figure/" + Figures[i]).Create();
            figure.SetParent(null);
            figure.LocalPosition = new Vector3((i % 3 - 1) * 2.2f, 0, (1 - i / 3) * 2.6f);
            figure.LocalEuler = new(0, 180, 0);
            figure.Add<Turning>();
        }
    }

    private sealed class Turning : Component
    {
        protected override void Update() => Node.Rotate(Vector3.UnitY, 40 * Time.Delta);
    }
}
