using System.Numerics;

namespace Client.BattleView;

/// <summary>One number that rises from a unit, with a mark of what kind of damage it was.</summary>
public sealed class DamageLabel : Component
{
    private const float Gap = 16;

    [Authored] public Label number { get; set; } = null!;
    [Authored(Optional = true)] public Sprite? kind { get; set; }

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
