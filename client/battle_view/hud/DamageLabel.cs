using System.Numerics;

namespace Client.BattleView;

/// <summary>One number that rises from a unit, with a mark of what kind of damage it was.</summary>
public sealed class DamageLabel : Component
{
    private const float Gap = 16;

    [Authored] public Label number { get; set; } = null!;
    [Authored(Optional = true)] public Sprite? kind { get; set; }

    /// <param name="mark">The picture beside the number; none hides it.</param>
    /// <param name="clip">How it rises and fades.</param>
    public void Show(string text, string? mark, string clip, Vector3 place)
    {
        Node.LocalPosition = place;
        Node.SetActive(true);
        number.Text = text;
        kind?.Node.SetActive(mark != null);
        if (mark != null)
        {
            kind?.SpriteName = mark;
            kind?.Node.LocalPosition = new Vector3(-number.PrintedSize.X / 2 - Gap, 0, 0);
        }

        if (Get<ClipPlayer>() is not { } player)
            return;

        player.Stop();
        player.Play(clip);
        // It may be drawn before the clips move on.
        player.Sample();
    }
}
