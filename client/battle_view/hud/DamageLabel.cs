using System.Numerics;

namespace Client.BattleView;

/// <summary>One number that rises from a unit, with a mark of what kind of damage it was.</summary>
public sealed class DamageLabel : Component
{
    private const float Gap = 16;

    [Authored] public Label number { get; set; } = null!;
    [Authored(Optional = true)] public Sprite? kind { get; set; }

    /// <summary>Says above the number what is special about it.</summary>
    [Authored(Optional = true)] public Label? word { get; set; }

    /// <summary>The room that it takes round its place.</summary>
    public Vector2 Size => number.PrintedSize + new Vector2(kind is null ? 0 : 2 * Gap, word?.PrintedSize.Y ?? 0);

    public string Text { set => number.Text = value; }

    /// <param name="mark">The picture beside the number; none hides it.</param>
    public void Mark(string? mark)
    {
        if (kind is null)
            return;

        kind.Node.SetActive(mark != null);
        if (mark is null)
            return;

        kind.SpriteName = mark;
        kind.Node.LocalPosition = new Vector3(-number.PrintedSize.X / 2 - Gap, 0, 0);
    }
}
